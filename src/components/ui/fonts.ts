import { loadAsync } from 'expo-font';
import { CommonBugFender } from '@/platform/logging';
import { fontFaces } from './fontFaces';

/**
 * Makes the font families known. Phones do not redraw text for a face that comes late: keep the
 * packaged splash picture until this resolves, which takes milliseconds and never fails. Text
 * whose face cannot be had is drawn in the system's own.
 */
export async function registerFonts(): Promise<void> {
  try {
    await loadAsync(fontFaces);
  } catch (error) {
    void CommonBugFender('registerFonts', error);
  }
}
