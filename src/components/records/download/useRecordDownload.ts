import { compact } from 'es-toolkit/array/compact';
import { uniq } from 'es-toolkit/array/uniq';
import { inTime } from '@/common/inTime';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { GET_LAB_RESULT_PDF } from '@/graphql/documents/records/reading';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { useSaving } from '@/helpers/useSaving';
import { NotAvailable, tellReportFailure } from '../reportFailure';
import { aboutOwner, ownerOf, type Whose } from '../whose';
import { archiveOrTell } from './archiveOf';
import { attempt } from './attempt';
import { keepDocument } from './keepDocument';
import { nameOfArchive, nameOfFile, type DownloadedRecord, type RecordFile } from './model';

type Download = {
  record: DownloadedRecord;
  files: readonly RecordFile[];
  /** Begins the names of the saved files. */
  prefix: string;
  /** How events name the kind of record. */
  source: string;
  /** How events name the kind of record when several files go into an archive. */
  archiveSource?: string;
  /** The laboratory's own report comes along. */
  withLabReport?: boolean;
  /** Leaves no blanks in the file's name, which some applications do not take. */
  withoutBlanks?: boolean;
  /** Offers the file to other applications in place of opening it. */
  isShared?: boolean;
};

function given(address: string | null | undefined) {
  if (!address) throw new NotAvailable('There is no address to download from');
  return address;
}

/** Keeps the documents of a record on the device and opens them: one as it is, several in an archive. */
export function useRecordDownload(whose: Whose) {
  const client = useClient();
  const { isBusy, run } = useSaving();

  async function download(what: Download) {
    const { record, files, prefix, source, withLabReport, isShared } = what;
    const { PHR_SHARE_LAB_TEST_REPORT, PHR_DOWNLOAD_RECORD } = CleverTapEventName;
    const owner = ownerOf(whose, record);
    const attached = compact(files.map((file) => file.file_Url));
    const tell = (from = source) =>
      postCleverTapEvent(
        isShared ? PHR_SHARE_LAB_TEST_REPORT : PHR_DOWNLOAD_RECORD,
        aboutOwner(whose, record, from, common.year_format),
      );

    const keep = (tag: string, address: string | null | undefined, name: string) =>
      attempt(tag, async () => keepDocument(given(address), name, isShared));
    async function keepOne(address: string | null | undefined, ending: string | null | undefined) {
      tell();
      const name = nameOfFile(prefix, record.date, ending);
      await keep(
        'ConsultDetails_renderFollowUp_PHR',
        address,
        what.withoutBlanks ? name.replaceAll(/\s/g, '_') : name,
      );
    }

    async function keepAll(fileUrls: string[]) {
      const archive = await archiveOrTell(client, fileUrls, owner?.uhid);
      if (!archive) return;
      tell(what.archiveSource);
      await keep('HealthRecordDetails_downloadZipFile_PHR', archive, nameOfArchive(prefix, owner?.uhid));
    }

    async function keepLabReport() {
      tell();
      const report = await attempt(
        'HealthRecordDetails_downloadPDFTestReport_PHR',
        async () => {
          const variables = { patientId: owner?.id ?? '', recordId: record.id ?? '' };
          // A report that was not there yet may be there at the next try.
          const asked = client.query({ query: GET_LAB_RESULT_PDF, variables });
          const { data } = await inTime(asked, 'Asking for the report');
          return given(data.getLabResultpdf?.url);
        },
        tellReportFailure,
      );
      if (!report) return;
      // The report may be the very document that is attached.
      const documents = uniq([...attached, report]);
      if (documents.length > 1) await keepAll(documents);
      else await keepOne(report, '.pdf');
    }

    if (withLabReport) await keepLabReport();
    else if (files.length === 1) await keepOne(record.fileUrl || attached[0], files[0]!.fileName);
    else await keepAll(attached);
  }

  return {
    isBusy,
    download: (what: Download) => void run('HealthRecordDetails_download_PHR', () => download(what)),
  };
}
