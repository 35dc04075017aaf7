import { setStringAsync } from 'expo-clipboard';
import { showAlert } from '@/platform/alerts';

async function copy(message: string) {
  await setStringAsync(message);
  showAlert('Copied', 'The text is copied. Paste it where you want to share it.');
  return true;
}

/** Few browsers of desktop computers have a share sheet: there the text is copied. */
export async function shareText(message: string) {
  if (!navigator.share) return copy(message);
  try {
    await navigator.share({ text: message });
    return true;
  } catch (error) {
    // Closing the sheet is a choice.
    return error instanceof DOMException && error.name === 'AbortError' ? false : copy(message);
  }
}
