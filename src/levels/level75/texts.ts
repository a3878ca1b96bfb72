// What somebody says who suddenly looks like a sheep.

export const BAA = '咩？';
