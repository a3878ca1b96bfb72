// The result window of an arithmetic quiz.

import { resultLayer, resultLine } from './OwnResult';

/** `penalty` is a caption that shows the cost of each press of the clear button, such as "x5s". */
export const arithmeticResult = (penalty: string) =>
  resultLayer(
    '全部答对',
    resultLine('答对', 'rightNum', 66),
    resultLine('所用时间', 'timedNum', 20),
    resultLine('失误', 'failure', -26),
    resultLine(penalty, 'failureNum', -66, { fontSize: 26 }),
    resultLine('最终成绩:', 'zuizhong', -118, { fontSize: 40, color: 0xff6b5c }),
  );
