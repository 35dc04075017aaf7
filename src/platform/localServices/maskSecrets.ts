/**
 * Secrets are told by their field's name or by their form: `authToken` becomes "***" whole, "sent
 * Bearer abc.def" becomes "sent ***".
 */
const secretName =
  /token|password|secret(?!ary)|authori[sz]ation|cookie|\b(otp|cvv|cvc|pin(?! code))\b|card.?number|api.?key/i;
const secretText = /\bBearer\s+\S+|\beyJ[\w-]+\.[\w-]+\.[\w-]*/g;

/** A replacer for `JSON.stringify` that masks secrets. */
export function maskSecrets(name: string, value: unknown) {
  if (typeof value !== 'string') return value;
  return secretName.test(name) ? '***' : value.replace(secretText, '***');
}
