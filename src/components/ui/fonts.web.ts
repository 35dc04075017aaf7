import { fontFaces } from './fontFaces.web';

const EXTENDED = 'U+0100-02AF,U+1E00-1EFF,U+20A0-20AB,U+20AD-20C0';
const BASIC =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02DC,U+2000-206F,U+20AC,U+2122,U+2190-2215,U+FEFF,U+FFFD';

/** By then a first screen and its answers have come over a slow line, too. */
const PATIENCE = 30_000;

const isKept = (address: string) =>
  fetch(address, { cache: 'only-if-cached', mode: 'same-origin' }).then(
    ({ ok }) => ok,
    () => false,
  );

/** The fonts weigh a third of home. On a slow line the first start shows the system's own before them. */
async function haveTheLine() {
  const { connection } = navigator as { connection?: { effectiveType?: string } };
  const isSlow = /[23]g/.test(connection?.effectiveType ?? '');
  if (isSlow && !(await isKept(fontFaces.IBMPlexSans!.basic)))
    await new Promise((resolve) => setTimeout(resolve, PATIENCE));
}

/** Names the families to the browser, which fetches a face when the first text needs it. */
export async function registerFonts(): Promise<void> {
  await haveTheLine();
  const rule = (family: string, address: string, range: string) =>
    `@font-face{font-family:"${family}";src:url("${address}") format("woff2");font-display:swap;unicode-range:${range}}`;
  const style = document.createElement('style');
  style.textContent = Object.entries(fontFaces)
    .map(([family, { basic, extended }]) => rule(family, extended, EXTENDED) + rule(family, basic, BASIC))
    .join('');
  document.head.append(style);
}
