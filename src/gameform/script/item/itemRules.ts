// All that a level can say of a thing. A thing's class tells what each rule means, and has the one that holds for most.

import type { BindRules } from './levelBindItem';
import type { BookRules } from './levelBookItem';
import type { DropRules } from './levelDropItem';
import type { HandRules } from './levelItem';
import type { PutRules } from './levelPutItem';

/** A class of a level's own declares its rules here by a `declare module` beside it, like events and node states. */
export interface ItemRules
  extends Partial<HandRules>,
    Partial<PutRules>,
    Partial<DropRules>,
    Partial<BindRules>,
    Partial<BookRules> {}
