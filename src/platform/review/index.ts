import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the user rate the application in the shop of their phone. Tells whether the phone could ask them. */
export async function askForReview() {
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
}
