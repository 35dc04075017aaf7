/*
 * Saves files side by side and leads the user through them with a chain of alerts. Each saved file
 * joins a shared list and renews the offer, and closing one alert opens its file before the next
 * is offered.
 */
import { useUIElements } from '@/components/ui/UIElementsContext';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { openFile, saveFile } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { CommonBugFender } from '@/platform/logging';
import { namedFiles } from './model';

/** Keeps the files of a record on the device, and offers to open those that are there one after the other. */
export function useDownloads() {
  const { showVelAlert, hideVelAlert } = useUIElements();
  const { isBusy, run } = useSaving(() => handleGraphQlError());

  function offer([file, ...others]: LocalFile[]) {
    // An empty list ends the chain.
    if (!file) return;
    showVelAlert({
      title: 'Alert!',
      description: `Downloaded : ${file.name}`,
      onPressOk() {
        hideVelAlert();
        // The rest is offered in finally, after the catch, so a file that cannot be opened does
        // not stop the others.
        void openFile(file)
          .catch((error: unknown) => {
            void CommonBugFender('MedicineConsultDetails_DOWNLOAD_try_PHR', error);
            handleGraphQlError(error);
          })
          .finally(() => offer(others));
      },
    });
  }

  async function download(addresses: readonly string[]) {
    const kept: LocalFile[] = [];
    // allSettled waits for every file, so one failed save does not cut off the rest.
    const results = await Promise.allSettled(
      namedFiles(addresses).map(async ({ address, name }) => {
        try {
          kept.push(await saveFile(address, name));
        } catch (error) {
          void CommonBugFender('MedicineConsultDetails_DOWNLOAD_PHR', error);
          throw error;
        }
        // With two files the offer is made first with one, then with both.
        offer([...kept]);
      }),
    );
    // The first failure in the order of the addresses is passed on to run, once all saves have
    // ended.
    const failure = results.find((result) => result.status === 'rejected');
    if (failure) throw failure.reason;
  }

  return {
    isBusy,
    download: (addresses: readonly string[]) => run('', () => download(addresses)),
  };
}
