import { fontFaces } from './fontFaces';

/** Names the families to the browser, which fetches a face when the first text needs it. */
export function registerFonts(): Promise<void> {
  const rules = Object.entries(fontFaces).map(
    // Here the bundler gives a file's address, and not a number as on phones.
    ([family, address]) => `@font-face{font-family:"${family}";src:url("${address}");font-display:swap}`,
  );
  const style = document.createElement('style');
  style.textContent = rules.join('');
  document.head.append(style);
  return Promise.resolve();
}
