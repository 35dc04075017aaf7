/** The first screens import only the types of these tables: names written out there are checked, not loaded. */
export { AppsFlyerEventName, type AppsFlyerEvent } from './appsFlyer';
export { AV_EVENTS } from './calls';
export { CleverTapEventName, type CleverTapEvent } from './cleverTap';
export { FirebaseEventName, type FirebaseEvent } from './firebase';
export * from './sources';
