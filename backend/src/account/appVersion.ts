/*
 * Compares the version that an app reports with the oldest supported one, and points outdated apps
 * to their store.
 */
import { ownPerson, type Context } from '../core/context.ts';

const OLDEST_SUPPORTED = '0.1.0';
const stores: Record<string, string> = {
  ANDROID: 'https://play.google.com/store/apps/details?id=com.velora.patientapp',
  IOS: 'https://apps.apple.com/in/search?term=velorahub',
};

/**
 * Numbers count as numbers, so '0.0.10' is newer than '0.0.9'. A version with anything but digits
 * and dots, such as '1.0-beta', is never older.
 */
const isOlder = (version: string, than: string) =>
  /^\d+(\.\d+)*$/.test(version) && version.localeCompare(than, 'en', { numeric: true }) < 0;

export function isAppVersionDeprecated(
  _: unknown,
  { isAppVersionDeprecatedInput: given }: { isAppVersionDeprecatedInput?: { os: string; version: string } },
) {
  // Without input the answer is 'Supported'.
  return given && isOlder(given.version, OLDEST_SUPPORTED)
    ? {
        statusCode: 426,
        message: 'This version is no longer supported. Please update to go on.',
        success: false,
        redirectURI: stores[given.os] ?? null,
      }
    : { statusCode: 200, message: 'Supported', success: true, redirectURI: null };
}

export function updatePatientAppVersion(_: unknown, { patientId }: { patientId: string }, context: Context) {
  ownPerson(context, patientId);
  return { status: true };
}
