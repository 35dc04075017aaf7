/** The banks that most people have come first. */
export const topOf = <Bank>(banks: readonly Bank[]) => banks.slice(0, 4);
