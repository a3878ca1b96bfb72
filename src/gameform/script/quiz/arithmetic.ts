// Builds an arithmetic quiz: the sheet with the sums, the writing board, the clock, the opening and the result.

import { DESIGN, Label, Mask, Node, type NodeProps, Sprite } from '../../../engine';
import { pic as ui } from '../../../resources/pictures';
import { button, panel, shade, stuck } from '../../../resources/ui';
import { pic } from '../../pictures';
import { arithmeticResult } from './arithmeticResult';
import { ROW } from './questions';
import type { view_main } from './view_main';

interface Look {
  /** Colour of the sums. */
  ink: number;
  /** The area in which the sheet is visible. */
  sheet: NodeProps & { width: number; height: number };
  /** Colour and opacity of the marker behind the current sum. */
  marker: NodeProps;
  numberBoard: Node;
  /** The position of the clear button. */
  clear: NodeProps;
  layer_panel: Node;
  /** The text above the first sum. */
  head: string;
  /** Caption in the result window that shows the cost of each press of the clear button, such as "x5s". */
  penalty: string;
}

/** Creates a clock that looks like the one of other levels. */
function clock() {
  const number = (name: string, x: number) => new Label(name, '', { x, y: 4, fontSize: 46, width: 60, height: 60 });
  return new Sprite('schedule', ui('clock-plate')).add(
    new Sprite('clock', ui('clock'), { x: -82, y: 5 }),
    number('min', -12),
    new Label('colon', ':', { x: 22, y: 7, fontSize: 42 }),
    number('sec', 56),
  );
}

function levelChoice() {
  const choice = (name: string, face: 'mint' | 'coral', text: string, x: number) =>
    button(name, { face, text, fontSize: 44, width: 230, height: 110, x, y: -20 });
  const buttons = [choice('easyBtn', 'mint', '简单', -140), choice('diffcultBtn', 'coral', '困难', 140)];
  return new Node('levelLayer', { active: false }).add(shade(), panel('panel', 640, 300, '选择难度', ...buttons));
}

/** Creates the quiz. `more` contains additional nodes for the quiz class; they are drawn in front of the sums. */
export function arithmetic<Quiz extends view_main>(
  type: new () => Quiz,
  look: Look,
  more: Record<string, Node> = {},
): Node {
  const { ink, sheet, marker, numberBoard, clear, layer_panel, head, penalty } = look;
  const examinNode = new Node('examinNode').add(
    new Label('head', head, { y: ROW.height, fontSize: 42, color: ink, width: sheet.width - 60, height: 60 }),
    new Node('examinLayout'),
  );
  const underLine = new Sprite('underLine', pic('quiz/marker'), { width: sheet.width - 16, height: 112, ...marker });
  const clockNode = clock();
  const btnClear = button('btnClear', { face: 'white', text: '擦掉', fontSize: 30, width: 132, height: 70, ...clear });
  const gameEndLayer = arithmeticResult(penalty);
  const levelLayer = levelChoice();
  return new Node('view_main', DESIGN)
    .add(
      new Mask('window', sheet).add(underLine, examinNode),
      numberBoard,
      btnClear,
      ...Object.values(more),
      stuck(clockNode, { top: 10 }),
      layer_panel,
      levelLayer,
      gameEndLayer,
    )
    .with(type as new () => view_main, {
      ...more,
      ink,
      layer_panel,
      levelLayer,
      examinNode,
      underLine,
      numberBoard,
      btnClear,
      clockNode,
      gameEndLayer,
    });
}
