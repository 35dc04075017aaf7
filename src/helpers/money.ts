/** Rupees and whole paisa. */
export const twoDecimals = (amount: number) => Number(amount.toFixed(2));
