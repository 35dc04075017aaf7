import type { AppCommonData } from '@/providers/AppCommonData';
import type { ConsultData } from '@/providers/ConsultData';
import { onSignOut } from '@/common/session';
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { appConfigKeyMapping } from '@/config/appConfigKeyMapping';
import { RemoteConfigKeys, type RemoteConfigKey } from '@/config/remoteConfigKeys';
import { CommonBugFender } from '@/platform/logging';
import { getKeyBasedOnEnv, remote } from '@/helpers/remoteConfig';
import { storage } from '@/platform/storage';
import { applyReferralConfig } from './remoteConfigReferral';
import { checkForUpdate, type Alerts } from './remoteConfigUpdate';
import { applyRemoteValues } from './remoteConfigValues';

const readers = {
  num: remote.number,
  str: remote.text,
  bol: remote.switch,
  json: remote.json,
  // Stored, since the next start needs the value before the network answers.
  'async-str': (name: string, setting: string) => {
    const text = remote.text(name);
    if (text !== undefined) void storage.set(setting, text).catch(() => {});
    return text;
  },
};

function applySettings() {
  const rows = Object.entries(appConfigKeyMapping) as [
    RemoteConfigKey,
    NonNullable<(typeof appConfigKeyMapping)[RemoteConfigKey]>,
  ][];
  for (const [key, { mapKey, type, condition }] of rows) {
    try {
      const name = getKeyBasedOnEnv(AppConfig.APP_ENV, RemoteConfigKeys, key);
      const value = condition ? false : readers[type](name, mapKey);
      // What the operator has not set keeps its present value.
      if (value !== undefined) updateAppConfig(mapKey, value);
    } catch (error) {
      void CommonBugFender('setAppConfig error', error);
    }
  }
  // Settings whose remote name is the same in every environment.
  const named = {
    PROD_FIREBASE_API_URL: remote.text('PROD_FIREBASE_API_URL'),
    GET_ALL_GROUP_BANNERS_OF_USER: remote.text('GET_ALL_GROUP_BANNERS_OF_USER'),
    REDIRECT_TO_REVIEW_CART_SCREEN: remote.switch('redirect_to_review'),
  };
  for (const [setting, value] of Object.entries(named))
    if (value !== undefined) updateAppConfig(setting, value);
}

type Destinations = { app: AppCommonData; consult: ConsultData; alerts: Alerts };

let stopPuttingBack = () => {};

/** Signing out empties the store, so the operator's settings are put back for the next user. */
function putBackAfterSignOut({ app, consult }: Omit<Destinations, 'alerts'>) {
  stopPuttingBack();
  stopPuttingBack = onSignOut(() => {
    applyRemoteValues(app, consult);
    applyReferralConfig();
  });
}

/** Puts the fetched values into force. Never fails. */
export function applyRemoteConfig({ app, consult, alerts }: Destinations) {
  putBackAfterSignOut({ app, consult });
  try {
    applySettings();
    applyRemoteValues(app, consult);
    applyReferralConfig();
    checkForUpdate(alerts);
  } catch (error) {
    void CommonBugFender('SplashScreen - Error processing remote config', error);
  }
}
