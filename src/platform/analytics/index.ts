/*
 * Turns calls for two analytics services into records for the one report function, which are told
 * apart by service and name. Beyond that, only the profile given at login is kept here, in memory,
 * so that profileProperty can answer without asking the service.
 */
import { uniqueId } from '@/platform/device/installation';
import { report } from '@/platform/localServices';

export type Attributes = Record<string, unknown>;

/**
 * Read by profileProperty, where an empty text, 0 or false comes back as null just like a missing
 * name.
 */
let profileOfUser: Attributes = {};

/** Engagement events and user profiles. */
export const cleverTap = {
  event: (name: string, attributes?: Attributes) => report({ service: 'cleverTap', name, data: attributes }),
  charged: (details: Attributes, items: Attributes[]) =>
    report({ service: 'cleverTap', name: 'Charged', data: { details, items } }),
  login: (profile: Attributes) => {
    // New values win by name, and names that this login leaves out keep theirs; the report carries
    // the new part alone.
    profileOfUser = { ...profileOfUser, ...profile };
    return report({ service: 'cleverTap', name: 'profile:login', data: profile });
  },
  /** Null where the user's profile does not have it. */
  profileProperty: async (name: string) => profileOfUser[name] || null,
  switchOn: (feature: 'deviceNetworkInfo' | 'personalisation') =>
    report({ service: 'cleverTap', name: 'switchOn', data: { feature } }),
  setProfile: (profile: Attributes) => report({ service: 'cleverTap', name: 'profile:set', data: profile }),
  setLocation: (latitude: number, longitude: number) =>
    report({ service: 'cleverTap', name: 'profile:location', data: { latitude, longitude } }),
  /** The service's own identifier of this installation. */
  userId: uniqueId,
};

export const firebaseAnalytics = {
  event: (name: string, parameters?: Attributes) =>
    report({ service: 'firebaseAnalytics', name, data: parameters }),
  setUserId: (id: string) => report({ service: 'firebaseAnalytics', name: 'user:id', data: { id } }),
  // The name becomes the key: ('plan', 'gold') is sent as { plan: 'gold' }.
  setUserProperty: (name: string, value: string) =>
    report({ service: 'firebaseAnalytics', name: 'user:property', data: { [name]: value } }),
};
