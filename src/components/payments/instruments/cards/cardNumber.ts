import creditCardType from 'credit-card-type';

// The library does not know the country's own network, and knows lengths that no bank here gives out.
creditCardType.addCard({
  niceType: 'RuPay',
  type: 'rupay',
  patterns: [60, 65, 81, 82, 508],
  gaps: [4, 8, 12],
  lengths: [16],
  code: { name: 'CVV', size: 3 },
});
creditCardType.changeOrder('rupay', 0);
creditCardType.updateCard('visa', { lengths: [16] });

const GROUP = 4;

export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** What the digits typed so far tell about the whole card. */
export function classify(digits: string) {
  const [card] = digits ? creditCardType(digits) : [];
  const lengths = card?.lengths ?? [16];
  return {
    lengths,
    longest: Math.max(...lengths),
    cvvLength: card?.code.size ?? 3,
    longestCvv: card?.code.size ?? 4,
  };
}

/** The length of the longest number that the card may have, counting the dashes between its groups. */
export const longestWritten = (digits: string) => {
  const { longest } = classify(digits);
  return longest + Math.ceil(longest / GROUP) - 1;
};

/** The digits in groups. The dash after a full group comes while typing, and can be deleted. */
export function writtenNumber(typed: string, before: string) {
  const all = digitsOf(typed);
  const { longest } = classify(all);
  const digits = all.slice(0, longest);
  const written = digits.match(/\d{1,4}/g)?.join('-') ?? '';
  const isGroupFull = digits.length > 0 && digits.length % GROUP === 0 && digits.length < longest;
  return isGroupFull && (typed.length > before.length || typed.endsWith('-')) ? `${written}-` : written;
}

/** The place in a written number that has so many digits behind it. */
export function placeBefore(digits: number, written: string) {
  let place = written.length;
  let left = digits;
  while (left > 0 && place > 0) {
    place--;
    if (/\d/.test(written.charAt(place))) left--;
  }
  return place;
}

export const isWhole = (digits: string) => classify(digits).lengths.includes(digits.length);
