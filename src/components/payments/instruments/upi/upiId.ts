/**
 * Lists handles to offer, checks a UPI id's form and swaps its handle.
 */
export const handles = [
  '@oksbi',
  '@okaxis',
  '@ybl',
  '@paytm',
  '@upi',
  '@okhdfcbank',
  '@okicici',
  '@apl',
] as const;

export const isUpiId = (text: string) => /^[a-z\d.-]{4,20}@[a-z]{3,}$/i.test(text);

export const withHandle = (text: string, handle: string) => text.split('@')[0] + handle;
