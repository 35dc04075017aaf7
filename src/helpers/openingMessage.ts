import { storage } from '@/platform/storage';

const LAST_OPENING = 'lastNotification';

/** Phones may hand the notification that opened the application out once more at a later start. */
export async function isRepeated(messageId = '') {
  if (messageId && (await storage.get(LAST_OPENING)) === messageId) return true;
  await storage.set(LAST_OPENING, messageId);
  return false;
}
