import dayjs from 'dayjs';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { CONSULT_GUIDELINES_URL } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { requestReadSmsPermission } from '@/helpers/permissions';
import { useSaving } from '@/helpers/useSaving';
import { openFile, saveFile } from '@/platform/files';

/** Fetches the leaflet about consultations, and opens it when the user wants. */
export function useGuidelinesDownload() {
  const { showVelAlert, hideVelAlert } = useUIElements();
  const { isBusy, run } = useSaving(() =>
    showVelAlert({ title: common.uhOh, description: common.tryAgainLater }),
  );

  async function download() {
    // Newer phones save files without this permission: a refusal is an answer, too, and the download goes on.
    if (!(await requestReadSmsPermission('AppointmentScreen_requestReadSmsPermission_try'))) return;
    const name = `Consult_Guidelines_${dayjs().format('MMM_D_YYYY_HH_mm')}.pdf`;
    const file = { ...(await saveFile(CONSULT_GUIDELINES_URL, name)), type: 'application/pdf' };
    showVelAlert({
      title: 'Alert!',
      description: 'Downloaded : Consultation guideline',
      onPressOk() {
        hideVelAlert();
        void run('AppointmentDetails_openPDF', () => openFile(file));
      },
    });
  }

  return { isBusy, download: () => void run('AppointmentDetails_downloadPDF', download) };
}
