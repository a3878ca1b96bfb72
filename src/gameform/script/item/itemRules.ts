// All that a level can say of a thing. A thing's class tells what each rule means, and has the one that holds for most.

/** Each class declares its rules here by a `declare module` beside it, like events and node states. */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the classes are
export interface ItemRules {}
