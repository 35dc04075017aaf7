/**
 * Reads system version and kind of device from the browser's user agent, and keeps a random
 * identifier in a cookie. `OS 17_5` gives `17.5`.
 */
export const systemVersion =
  /(?:Android|OS|NT) ([\d._]+)/.exec(navigator.userAgent)?.[1]?.replaceAll('_', '.') ?? '';
export const isTablet = /iPad|Tablet|Android(?!.*Mobile)/.test(navigator.userAgent);

const NAME = 'installation';
const YEAR = 365 * 24 * 60 * 60;

// A cookie, since signing out empties the site's storage.
export async function uniqueId() {
  const known = new RegExp(`(?:^|; )${NAME}=([^;]+)`).exec(document.cookie)?.[1];
  if (known) return known;
  const id = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  // The year runs from this write: a known identifier returns above without renewing it.
  document.cookie = `${NAME}=${id}; max-age=${YEAR}; path=/; samesite=strict`;
  return id;
}
