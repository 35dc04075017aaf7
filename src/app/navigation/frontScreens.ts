import { FirstRoutes } from '@/common/firstRoutes';

/** A route of the stack as the navigator holds it. The key tells one opening of a screen from the next. */
export type StackRoute = { name: string; key?: string; params?: object };

const front: string[] = [FirstRoutes.SplashScreen, FirstRoutes.Login];

/**
 * The start-up screen and login stand in front of the navigator and not in it, so that they show before
 * it has been fetched. Their routes are part of its stack all the same.
 */
export const isInFront = (route: StackRoute | undefined) => front.includes(route?.name ?? '');
