/*
 * Prompts for an update when the operator has published a newer version than the installed one.
 * checkForUpdate compares the two for the platform at hand and reads whether the update is
 * mandatory, which decides the buttons that showUpdatePrompt offers.
 */
import { Linking } from 'react-native';
import type { UIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { isIos } from '@/platform/logging';
import { getRemoteConfigValue, remote } from '@/helpers/remoteConfig';
import { storePage } from '@/helpers/storePage';
import { isOlderVersion } from '@/helpers/versions';

export type Alerts = Pick<UIElements, 'showVelAlert'>;

/** Asks the user to update. Only a mandatory update cannot be put off. */
function showUpdatePrompt(isMandatory: boolean, { showVelAlert }: Alerts) {
  const openStore = () => void Linking.openURL(storePage()).catch(() => {});
  // A mandatory update has UPDATE as its one button. Otherwise CANCEL stands before it, without an
  // action of its own.
  showVelAlert({
    title: 'Hi there :)',
    description: 'There is a new version available for this app. Please update it.',
    unDismissable: true,
    untilAnswered: true,
    isForEverybody: true,
    CTAs: [...(isMandatory ? [] : [{ text: 'CANCEL' }]), { text: 'UPDATE', onPress: openStore }],
    ctaContainerStyle: { marginTop: 18, marginBottom: 18, alignItems: 'flex-end' },
  });
}

/** Compares the installed version with the one that the operator published last. */
export function checkForUpdate(alerts: Alerts) {
  const { iOS_Version, Android_Version } = AppConfig.Configuration;
  const installed = isIos() ? iOS_Version : Android_Version;
  const latest = getRemoteConfigValue(isIos() ? 'ios_Latest_version' : 'android_latest_version', remote.text);
  // With 5.9.1 installed, a published 5.9.1 ends here and 5.10 goes on to the prompt.
  if (!isOlderVersion(installed, latest)) return;
  const isMandatory = getRemoteConfigValue(isIos() ? 'ios_mandatory' : 'Android_mandatory', remote.switch);
  // A switch that is not set counts as not mandatory.
  showUpdatePrompt(isMandatory ?? false, alerts);
}
