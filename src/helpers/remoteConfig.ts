import { AppConfig, AppEnv } from '@/config/AppConfig';
import { RemoteConfigKeys, type RemoteConfigKey } from '@/config/remoteConfigKeys';
import { CommonBugFender } from '@/platform/logging';
import { firebaseAnalytics } from '@/platform/analytics';
import { fetchAndActivate, remoteValue } from '@/platform/remoteSettings';

type RemoteNames = { PROD: string; QA?: string; DEV?: string };

const namedLikeQA: string[] = [
  AppEnv.QA,
  AppEnv.QA2,
  AppEnv.QA3,
  AppEnv.QA4,
  AppEnv.QA5,
  AppEnv.QA6,
  AppEnv.VAPT,
];

/** The operator's name of a setting in one environment. Fails for a key that the table lacks. */
export function getKeyBasedOnEnv<Key extends string>(
  environment: string,
  table: Readonly<Record<Key, RemoteNames>>,
  key: Key,
) {
  const names: RemoteNames = table[key];
  if (environment === AppEnv.PROD) return names.PROD;
  if (namedLikeQA.includes(environment)) return names.QA || names.PROD;
  return names.DEV || names.QA || names.PROD;
}

/**
 * Readers of one remote value, by the operator's name of it. Each gives undefined where the operator has set
 * nothing, so that a real 0, false or empty text can be told from none.
 */
export const remote = {
  text(name: string) {
    const value = remoteValue(name);
    if (value === undefined || value === null) return undefined;
    return typeof value === 'object' ? JSON.stringify(value) : String(value);
  },
  number(name: string) {
    const text = remote.text(name);
    if (!text?.trim()) return undefined;
    const value = Number(text);
    if (Number.isNaN(value)) throw new Error(`${name} is no number`);
    return value;
  },
  switch(name: string) {
    const text = remote.text(name);
    return text === undefined ? undefined : /^(1|true|t|yes|y|on)$/i.test(text);
  },
  /** Null, false, 0 and an empty text count as no value. */
  json(name: string): unknown {
    const text = remote.text(name);
    return (text && (JSON.parse(text) as unknown)) || undefined;
  },
};

/** Reads a value by the application's key for it. A failure is recorded and gives no value. */
export function getRemoteConfigValue<Value>(key: RemoteConfigKey, reader: (name: string) => Value) {
  try {
    return reader(getKeyBasedOnEnv(AppConfig.APP_ENV, RemoteConfigKeys, key));
  } catch (error) {
    void CommonBugFender('getRemoteConfigValue error:', error);
    return undefined;
  }
}

/** Tells the operator the user's segment, which decides the layout of the consultation home, and reads it. */
export async function setConsultUserPropertyInFirebase(segment: string) {
  await firebaseAnalytics.setUserProperty('consult_segment_name', segment);
  await fetchAndActivate();
  return getRemoteConfigValue('CONSULT_HOME_SCREEN_IDENTIFIER', remote.text);
}
