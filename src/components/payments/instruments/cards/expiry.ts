/** "MM/YY" as it is typed: 5 gives "05/", and no month begins with 13. */
export function writtenExpiry(typed: string, before: string) {
  let text = typed.replace(/[^\d/]/g, '');
  if (text && !/^[01]/.test(text)) text = `0${text.charAt(0)}/`;
  else if (/^1[3-9]/.test(text)) text = '12';
  if (text.length === 2 && text.length > before.length) text += '/';
  if (text.length > 2 && !text.includes('/')) text = `${text.slice(0, 2)}/${text.charAt(2)}`;
  return text;
}

/** Only years count here; what is left of this year is the bank's to judge. */
export function isPast(expiry: string, now = new Date()) {
  const year = expiry.slice(3);
  return year.length === 2 && Number(year) < now.getFullYear() % 100;
}
