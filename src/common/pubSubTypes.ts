/** Topics of the in-app bus, and the request type that opens a route on a cleared stack. */
export const PubSubTypes = {
  Home: 'Home',
  Navigation: 'Navigation',
  Back: 'Back',
  Clear: 'Clear',
} as const;

export type RouteEntry = { name: string; params?: object };

/** What a `Navigation` message carries: nothing (the tab bar), a whole new stack, or one route. */
export type NavigationRequest =
  | undefined
  | RouteEntry[]
  | {
      name?: string;
      params?: object;
      type?: string;
      isReset?: boolean;
      index?: number;
      /** Opens the tab bar below the screen, if it is not open yet; without a `name` nothing else is opened. */
      needsTabBar?: boolean;
    };
