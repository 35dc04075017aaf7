import { FirstRoutes } from '@/common/firstRoutes';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { target } from '@/platform/os';

/** A route of the stack as the navigator holds it. The key tells one opening of a screen from the next. */
export type StackRoute = { name: string; key?: string; params?: object };

const front: string[] = [FirstRoutes.SplashScreen, FirstRoutes.Login];
// Phones have the navigator at hand, and it slides the page in.
if (target === 'web') front.push(FirstRoutes.OTPVerification);

/**
 * The start-up screen, login and in a browser the page for the code stand in front of the navigator and not in it,
 * so that they show before it has been fetched. Their routes are part of its stack all the same.
 */
export const isInFront = (route: { name?: string } | undefined) => front.includes(route?.name ?? '');

let openings = 0;

/** The stack after a request that leads from one screen in front to another; for any other the navigator is needed. */
export function moveInFront(stack: StackRoute[], request: NavigationRequest): StackRoute[] | undefined {
  if (!request || Array.isArray(request)) return undefined;
  const { name, params, isReset } = request;
  if (name === FirstRoutes.Login && isReset) return [{ name, key: `login${(openings += 1)}`, params }];
  if (stack.at(-1)?.name === FirstRoutes.Login && name === FirstRoutes.OTPVerification && isInFront(request))
    return [...stack, { name, key: 'code', params }];
  if (name === PubSubTypes.Back && stack.length > 1) return stack.slice(0, -1);
  return undefined;
}
