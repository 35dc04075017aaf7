/*
 * Finds, downloads and reports script updates, and restarts the application. Each call of
 * `startUpdates` keeps its own busy flag and installed id, which its first check and those on
 * resume share; results and failures reach the caller through `onStatus`.
 */
import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { AppState } from 'react-native';
import { showAlert } from '@/platform/alerts';
import type { UpdateOptions } from './types';

export type { DownloadProgress, SyncStatus, UpdateOptions } from './types';

/**
 * Stays pending until a button is pressed; meanwhile `isBusy` holds, so a resume cannot bring up a
 * second question.
 */
const isWanted = () =>
  new Promise<boolean>((resolve) => {
    showAlert('Update available', 'An update is available. Would you like to install it?', [
      { text: 'Ignore', style: 'cancel', onPress: () => resolve(false) },
      { text: 'Install', onPress: () => resolve(true) },
    ]);
  });

/** Looks for a script update now and on every resume; an update is applied at the next restart. */
export function startUpdates({ deploymentKey, asksFirst = false, onStatus }: UpdateOptions) {
  if (!Updates.isEnabled) {
    onStatus('UP_TO_DATE');
    return () => {};
  }
  let isBusy = false;
  let installedId: string | undefined;

  async function sync() {
    onStatus('CHECKING');
    await Updates.setExtraParamAsync('deployment-key', deploymentKey || null);
    const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
    // An installed update counts as available until the restart.
    if (manifest && manifest.id === installedId) {
      onStatus('UPDATE_INSTALLED');
      return;
    }
    // The user is asked only if there is an update. A refusal is not remembered: the next resume
    // asks again.
    if (!isAvailable || (asksFirst && !(await isWanted()))) {
      onStatus('UP_TO_DATE');
      return;
    }
    onStatus('DOWNLOADING_PACKAGE');
    await Updates.fetchUpdateAsync();
    // Set only after the download has succeeded, so that a failed one is tried again on the next
    // resume.
    installedId = manifest.id;
    onStatus('UPDATE_INSTALLED');
  }
  function check() {
    // A resume during a running check is dropped, not queued.
    if (isBusy) return;
    isBusy = true;
    sync()
      .catch(() => onStatus('ERROR'))
      .finally(() => {
        isBusy = false;
      });
  }

  check();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') check();
  });
  // Ends the checks on resume only; one already running goes on and still calls `onStatus`.
  return () => subscription.remove();
}

/** The release name of the script update that runs; nothing while the installed one runs. */
export async function getUpdateLabel(): Promise<string | undefined> {
  if (!Updates.isEnabled || Updates.isEmbeddedLaunch) return undefined;
  const { metadata } = Updates.manifest as { metadata?: { label?: string } };
  return metadata?.label;
}

export const restartApp = () => (Updates.isEnabled ? Updates.reloadAsync() : reloadAppAsync());
