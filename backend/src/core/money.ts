/** To the paisa. */
export const round = (amount: number) => Math.round(amount * 100) / 100;

export const sumOf = <One>(list: readonly One[], amount: (one: One) => number) =>
  round(list.reduce((total, one) => total + amount(one), 0));
