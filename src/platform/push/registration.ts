import { unregisterForNotificationsAsync } from 'expo-notifications';
import { storage } from '@/platform/storage';

/** The phone could not tell the push service that its user has gone. */
const LEFT = 'pushRegistrationLeft';

/** No message for whoever has signed out may reach the phone, also when the back end could not be told. */
export async function endRegistration() {
  try {
    await unregisterForNotificationsAsync();
    await storage.remove(LEFT);
  } catch {
    // Without a network Android cannot. It is tried again when there may be one.
    await storage.set(LEFT, 'true');
  }
}

export async function endLeftRegistration() {
  if (await storage.get(LEFT)) await endRegistration();
}

/** The next user takes the registration over if it still stands: it must not end under them. */
export async function beginRegistration() {
  await endLeftRegistration();
  await storage.remove(LEFT);
}
