/** The account as the user types it. The number is typed twice, as a slip would pay somebody else. */
export type BankDetails = { account: string; confirmed: string; bank: string; ifsc: string };

export const isBankAccount = ({ account, ifsc }: BankDetails) =>
  /^\d{9,18}$/.test(account) && /^[A-Z]{4}0[A-Z\d]{6}$/.test(ifsc);

export const isUpiId = (text: string) => /^[a-z\d.-]{4,20}@[a-z]{3,}$/.test(text);
