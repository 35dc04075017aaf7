/** "MM/YY" as it is typed, with or without the slash: 5 gives "05/", and no month begins with 13. */
export function writtenExpiry(typed: string, before: string) {
  let digits = typed.replace(/\D/g, '');
  if (/^[2-9]/.test(digits) || /^1\//.test(typed)) digits = `0${digits}`;
  else if (/^1[3-9]/.test(digits)) digits = '12';
  const [month, year] = [digits.slice(0, 2), digits.slice(2, 4)];
  const isMonthDone = month.length === 2 && (typed.length > before.length || typed.endsWith('/'));
  return year || isMonthDone ? `${month}/${year}` : month;
}

/** Only years count here; what is left of this year is the bank's to judge. */
export function isPast(expiry: string, now = new Date()) {
  const year = expiry.slice(3);
  return year.length === 2 && Number(year) < now.getFullYear() % 100;
}
