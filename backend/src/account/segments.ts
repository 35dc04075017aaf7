/*
 * Tells new users from returning ones by two separate measures: one consulted person makes the
 * whole account a repeat user on each screen asked for, while the profile of a number depends on
 * medicine orders alone.
 */
import { ownMobile, signedIn, type Context } from '../core/context.ts';
import { ordersOf } from '../pharmacy/orders.ts';

export function getSegmentForScreens(_: unknown, { screens }: { screens: string[] }, context: Context) {
  const hasConsulted = signedIn(context).people.some((person) => person.isConsulted);
  const segment = hasConsulted ? 'repeat_user' : 'new_user';
  return { segmentForScreens: Object.fromEntries(screens.map((screen) => [screen, segment])) };
}

/** Whether the number has bought medicines before. */
export const getUserProfileType = (
  _: unknown,
  { mobileNumber }: { mobileNumber: string },
  context: Context,
) => ({ profile: ordersOf(ownMobile(context, mobileNumber)).length ? 'REPEAT' : 'NEW' });
