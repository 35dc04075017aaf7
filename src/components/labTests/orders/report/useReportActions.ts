/*
 * Gives the report screen its download and share actions, with loader, analytics, permission and
 * error alert. Sharing goes from shareReport, which asks for permission and limits the wait, to
 * fetchAndShare, which gets the file, and on to handOver. The promise in the sharing ref ties
 * repeated presses to one fetch.
 */
import { useRef } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { DiagnosticReportActions } from '@/graphql/enums/labTests';
import { DiagnosticViewReportClicked } from '@/helpers/analytics/labTests/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { downloadDiagnosticReport, fetchDocument } from '@/helpers/files';
import { requestReadSmsPermission, storagePermissionsToDownload } from '@/helpers/permissions';
import { removeWhiteSpaces } from '@/helpers/text';
import { openFile, shareFile } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { CommonBugFender, isIos } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';

/** Milliseconds. On a slow network the user can go on, and the share sheet follows when the report is there. */
const LONGEST_WAIT = 2000;

export type ReportOrder = {
  displayId?: string | number | null;
  labReportURL?: string | null;
  orderStatus?: string | null;
};

/** The preview of iPhones offers to share what it shows. Elsewhere a viewer opens where nothing can be shared. */
async function handOver(report: LocalFile) {
  if (isIos()) return openFile(report);
  // A failed share is logged and replaced by opening the file. If that fails too, the rejection
  // reaches the catch in fetchAndShare.
  return shareFile(report).catch((error: unknown) => {
    void CommonBugFender('TestPdfRender_shareFile', error);
    return openFile(report);
  });
}

/** Keeps the report of an order on the phone, or hands it to others. */
export function useReportActions(uri: string, order: ReportOrder | undefined) {
  const patient = useCurrentPatient();
  const { setLoading, showVelAlert } = useUIElements();
  // Set from the start of a fetch until the file is handed over or has failed. A ref fits, as
  // changing it must not render anything.
  const sharing = useRef<Promise<void>>(undefined);

  const tell = (action: keyof typeof DiagnosticReportActions) =>
    DiagnosticViewReportClicked({
      patient,
      isMember: false,
      source: 'Track Order',
      isGenerated: Boolean(order?.labReportURL),
      action: DiagnosticReportActions[action],
      orderId: order?.displayId,
    });

  function fail() {
    setLoading(false);
    showVelAlert({ title: common.uhOh, description: common.somethingWentWrong });
  }

  async function fetchAndShare() {
    try {
      const file = await fetchDocument(uri, order?.displayId, true);
      setLoading(false);
      // The type is set here whatever the fetch reported, so the receiving app is told that it
      // gets a PDF.
      await handOver({ ...file, type: 'application/pdf' });
    } catch (error) {
      void CommonBugFender('TestOrderDetails_ViewReport', error);
      handleGraphQlError(error);
    } finally {
      // Runs after success and failure alike. Without it, later presses would wait on a finished
      // promise and never fetch again.
      sharing.current = undefined;
    }
  }

  async function shareReport() {
    setLoading(true);
    const permission = await requestReadSmsPermission();
    if (permission === 'authorized') {
      // A second press waits for the same file.
      sharing.current ??= fetchAndShare();
      // Losing the race does not stop the fetch. A report that takes 5 seconds frees the screen
      // after 2, and is handed over at 5. Since fetchAndShare catches its own errors, a failed
      // fetch does not reject here.
      await Promise.race([
        sharing.current,
        new Promise((resolve) => {
          setTimeout(resolve, LONGEST_WAIT);
        }),
      ]);
    }
    setLoading(false);
    // Passes on a callback that runs the whole share again, permission check included.
    if (permission === 'restricted') void storagePermissionsToDownload(() => void shareReport());
  }

  return {
    download() {
      tell('DOWNLOAD');
      // Without an address there is nothing to fetch, so the alert comes at once. A download press
      // has been counted by then; a share press is counted after this check.
      if (!uri) return fail();
      void downloadDiagnosticReport({
        address: removeWhiteSpaces(uri) ?? '',
        orderStatus: order?.orderStatus,
        orderDisplayId: order?.displayId,
        isReport: true,
        showsToast: true,
        setLoading,
      }).catch((error: unknown) => {
        void CommonBugFender('TestPdfRender_downloadLabTest', error);
        fail();
      });
    },
    share() {
      if (!uri) return fail();
      tell('SHARE');
      shareReport().catch((error: unknown) => {
        void CommonBugFender('TestPdfRender_shareReport', error);
        fail();
      });
    },
  };
}
