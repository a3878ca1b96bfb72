// Written on the back of the blade: "made for the king of cats, for his own use".

export const INSCRIPTION = '喵王自作用剑';
