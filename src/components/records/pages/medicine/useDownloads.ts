import { useUIElements } from '@/components/ui/UIElementsContext';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { openFile, saveFile } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { CommonBugFender } from '@/platform/logging';
import { namedFiles } from './model';

/** Keeps the files of a record on the device, and offers to open one after the other. */
export function useDownloads() {
  const { showVelAlert, hideVelAlert } = useUIElements();
  const { isBusy, run } = useSaving(() => handleGraphQlError());

  function offer([file, ...others]: LocalFile[]) {
    if (!file) return;
    showVelAlert({
      title: 'Alert!',
      description: `Downloaded : ${file.name}`,
      onPressOk() {
        hideVelAlert();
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
    const results = await Promise.allSettled(
      namedFiles(addresses).map(({ address, name }) => saveFile(address, name)),
    );
    const failures = results.filter((result) => result.status === 'rejected');
    offer(results.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : [])));
    if (failures.length) throw failures[0]!.reason;
  }

  return {
    isBusy,
    download: (addresses: readonly string[]) =>
      run('MedicineConsultDetails_DOWNLOAD_PHR', () => download(addresses)),
  };
}
