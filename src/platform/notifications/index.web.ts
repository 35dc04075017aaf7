import { onSignOut } from '@/common/session';

/** Shows a notification where the user allows it; pressing it also brings the page to the front. */
export function showInBrowser(title: string, body: string, onPress = () => {}) {
  if (!('Notification' in window) || Notification.permission !== 'granted') return () => {};
  try {
    const notification = new Notification(title || document.title, { body });
    notification.onclick = () => {
      window.focus();
      notification.close();
      onPress();
    };
    notification.onclose = onSignOut(() => notification.close());
    return () => notification.close();
  } catch {
    // Some phone browsers show notifications only for installed pages.
    return () => {};
  }
}

export const notify = async (title: string, body: string) => showInBrowser(title, body);
