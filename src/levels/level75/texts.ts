// What the lion says when he looks like a sheep: "Baa?"

export const BAA = '咩？';
