import type { DiagnosticServiceability } from '@/providers/appCommonValues';

/** What the tab can be opened with. */
export type TestsParams = {
  /** Where the user comes from: "deeplink", a route name, or something else for a tab. */
  movedFrom?: unknown;
  homeScreenAttributes?: { Source?: string; [more: string]: unknown };
  /** Shows what the cart holds at once. */
  openWidget?: boolean;
  focusSearch?: boolean;
};

/** A city that is served, or the one whose offer shows where none is. */
export type City = Required<Pick<DiagnosticServiceability, 'cityId' | 'city' | 'state' | 'stateId'>>;

/** Where the samples would be collected, as far as is known. */
export type HomePlace =
  /** The location is being asked about. */
  | { kind: 'checking' }
  | { kind: 'served'; city: City }
  /** The offer of another city shows instead. */
  | { kind: 'notServed'; city: City }
  /** The user has chosen no location that is on the map: the offer of the default city shows. */
  | { kind: 'unplaced' }
  /** Whether the place is served could not be loaded. */
  | { kind: 'failed' };

/** "Repeat" for who has ordered lab tests before; empty until that is known. */
export type UserType = '' | 'New' | 'Repeat';

/** The answer to which subscriptions the user holds, by group of plans. */
export type Subscriptions = Record<string, readonly unknown[] | null | undefined>;

/** What the lab-test home knows, for all of its parts. It outlives the page, which is drawn in front only. */
export type TestsHome = {
  params: TestsParams;
  place: HomePlace;
  /** The city whose offer and prices show; undefined while nobody knows, and after a failure. */
  cityId: string | undefined;
  /** For events: the city that all lab-test pages take their prices from, "Not available" without one. */
  cityName: string;
  /** Asks again where the samples can be collected, after a failure. */
  checkPlaceAgain: () => void;
  /** The phone is finding out where it is. */
  isLocating: boolean;
  userType: UserType;
  /** Takes over what the back end says of the user's memberships. */
  applySubscriptions: (subscriptions: Subscriptions | null | undefined) => void;
  isSummaryOpen: boolean;
  showSummary: (isOpen: boolean) => void;
};
