import { unregisterForNotificationsAsync } from 'expo-notifications';
import { storage } from '@/platform/storage';

/** Set while the push service has yet to hear that the phone's user has signed out. */
const LEFT = 'pushRegistrationLeft';

/** No message for whoever has signed out may reach the phone, also when the back end could not be told. */
export async function endRegistration() {
  try {
    await unregisterForNotificationsAsync();
    await storage.remove(LEFT);
  } catch {
    // Android cannot end a registration without a network: `endLeftRegistration` tries again.
    await storage.set(LEFT, 'true');
  }
}

export async function endLeftRegistration() {
  if (await storage.get(LEFT)) await endRegistration();
}

/** A registration that cannot be ended now passes to the next user, for whom it must not be ended later. */
export async function beginRegistration() {
  await endLeftRegistration();
  await storage.remove(LEFT);
}
