import { Asset } from 'expo-asset';
import { fontFaces } from './fontFaces';

/** Names the families to the browser, which fetches a face when the first text needs it. */
export function registerFonts(): Promise<void> {
  const rules = Object.entries(fontFaces).map(
    ([family, file]) =>
      `@font-face{font-family:"${family}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`,
  );
  const style = document.createElement('style');
  style.textContent = rules.join('');
  document.head.append(style);
  return Promise.resolve();
}
