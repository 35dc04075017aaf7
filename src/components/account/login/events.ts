/*
 * Reports the steps of signing in to the analytics services: login viewed, number field focused,
 * code demanded and code sent. useLogin calls these except numberFocused, which Login calls
 * itself.
 */
import { firstScreenStands } from '@/common/firstScreen';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';

export async function screenViewed() {
  await firstScreenStands;
  // Both awaits come before the events, so if either fails none of the three is posted and the
  // caller gets the rejection.
  const { onCleverTapUserLogin } = await (await import('./later')).identities();
  await onCleverTapUserLogin();
  postCleverTapEvent('Login Screen Viewed', {});
  postFirebaseEvent('LoginClicked', {});
  postAppsFlyerEvent('LoginClicked', {});
}

export const numberFocused = () => postCleverTapEvent('Clicked On Mobile No Box', {});

/**
 * Called once number and consent have passed the check but before the connection is tested, so it
 * also counts demands made offline.
 */
export function codeDemanded(number: string) {
  postFirebaseEvent('OTPDemanded', { mobilenumber: number });
  postAppsFlyerEvent('OTPDemanded', { mobilenumber: number });
  postCleverTapEvent('Login Mobile Number Entered', {
    'Mobile Number': number,
    'Nav src': 'App login screen',
    'Page Name': 'Login Screen',
  });
}

export const codeSent = (number: string) => postFirebaseEvent('login', { mobilenumber: number });
