import { within } from '@/common/within';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapPHR } from '@/helpers/analytics/recordEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import { keepDocument } from '../prescribed/keepDocument';
import { aboutOwner, ownerOf, type Whose } from '../whose';
import { keptName, type StoredDocument } from './model';

const LIMIT = 30_000;

/** Keeps the documents of a prescription on the device: one as it is, several in an archive. */
export function usePrescriptionDownload(whose: Whose, uhid: string | null | undefined) {
  const client = useClient();
  const { isBusy, run } = useSaving(() => handleGraphQlError());
  const owner = ownerOf(whose, { uhid });

  async function archiveOf(documents: readonly StoredDocument[]) {
    try {
      const { PHR_COVERT_TO_ZIP } = await import('@/graphql/documents/records/reading');
      const variables = { fileUrls: documents.map(({ url }) => url), uhid: owner?.uhid || 'null' };
      const asked = client.mutate({ mutation: PHR_COVERT_TO_ZIP, variables });
      const { data } = await within(LIMIT, asked, 'Packing the files');
      if (!data.convertToZip?.zipUrl) throw new Error('The answer holds no archive');
      return data.convertToZip.zipUrl;
    } catch (error) {
      void CommonBugFender('HealthRecordDetails_callConvertToZipApi_PHR', error);
      handleGraphQlError(error, 'Report is yet not available');
      return undefined;
    }
  }

  async function keepAll(documents: readonly StoredDocument[]) {
    const archive = await archiveOf(documents);
    if (!archive) return;
    const source = 'Prescription View Page';
    postCleverTapPHR(
      aboutOwner(whose, { uhid }, source, common.year_format),
      CleverTapEventName.PHR_DOWNLOAD_RECORD,
      source,
    );
    await keepDocument(archive, `${owner?.uhid ?? ''}_${Date.now()}.zip`);
  }

  return {
    isBusy,
    download([first, ...others]: readonly StoredDocument[]) {
      if (!first) return;
      if (others.length)
        void run('HealthRecordDetails_downloadZipFile_PHR', () => keepAll([first, ...others]));
      else void run('REAL_TIME_TEST_REPORT_PHR', () => keepDocument(first.url, keptName(first)));
    },
  };
}
