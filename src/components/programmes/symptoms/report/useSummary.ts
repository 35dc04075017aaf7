/*
 * Fetches the report of a conversation, saves it as a PDF and opens it. The loading layer covers
 * the fetch only; saving and opening run after it has gone, with their own error handling.
 */
import { fetchSymptomSummary } from '@/api/symptoms';
import { inTime } from '@/common/inTime';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';
import { openFile, saveContent } from '@/platform/files';
import { CommonBugFender } from '@/platform/logging';

async function keepAndOpen(content: string) {
  try {
    // Opening waits for the saved file, so a failed save opens nothing. The time in milliseconds
    // keeps the names of successive downloads apart.
    await openFile(await saveContent(content, `VeloraSymptomReport${Date.now()}.pdf`, 'application/pdf'));
  } catch (error) {
    void CommonBugFender('DownloadSummaryErr', error);
    handleGraphQlError(error);
  }
}

/** Hands the user a report as a document. */
export function useSummary(setLoading: (isLoading: boolean) => void) {
  const loads = useNewestWins();
  return (chatId: string) => {
    setLoading(true);
    loads.run(() => inTime(fetchSymptomSummary(chatId), 'Fetching the report'), {
      onAnswer({ data }) {
        // Taken off before the file is written, so a failing save cannot leave the screen blocked.
        setLoading(false);
        void keepAndOpen(data);
      },
      onFailure(error) {
        setLoading(false);
        void CommonBugFender('GetSummaryErr', error);
        handleGraphQlError(error);
      },
    });
  };
}
