// The expressions of the cat that looks over the worktop.

import type { Keys, Motion } from '../../engine';
import { keys } from '../../resources/cat/motions';

const mood = (eyes: string, mouth: string, head: Keys, ears = 0): Motion => ({
  seconds: 1,
  parts: {
    head: { angle: head, y: keys([0, 0], [0.25, 5], [0.5, 0], [0.75, 5], [1, 0]) },
    earLeft: { angle: keys([0, ears]) },
    earRight: { angle: keys([0, -ears]) },
    eyes: { look: [[0, `eyes/${eyes}`]] },
    mouth: { look: [[0, `mouth/${mouth}`]] },
  },
});

export const MOODS = {
  嘴馋: mood('stars', 'open', keys([0, -4], [0.5, 4], [1, -4])),
  坏笑: mood('cheeky', 'cheeky', keys([0, 8])),
  好吃: mood('happy', 'open', keys([0, -8], [0.25, 8], [0.5, -8], [0.75, 8], [1, -8])),
  可惜: mood('sad', 'sad', keys([0, -4]), 26),
};
