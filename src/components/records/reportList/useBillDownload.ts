import { uniqBy } from 'es-toolkit/array/uniqBy';
import { inTime } from '@/common/inTime';
import { getIndividualLabTestPdfApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { Refusal } from '@/graphql/client/refusal';
import { useSaving } from '@/helpers/useSaving';
import { archiveOf } from '../download/archiveOf';
import { keepDocument } from '../download/keepDocument';
import { filesOf, isOfHospital } from '../report/model';
import { NotAvailable, tellReportFailure } from '../reportFailure';
import { ownerOf, type Whose } from '../whose';
import type { ListedReport, ReportEntry } from './model';

/** Keeps all reports of a bill on the device: one as it is, several in an archive. */
export function useBillDownload(whose: Whose) {
  const client = useClient();
  const { isBusy, run } = useSaving(tellReportFailure);

  /** The files of a test. Those of a hospital may have to be asked for. */
  async function documentsOf(test: ListedReport): Promise<{ fileName?: string | null; file_Url: string }[]> {
    const files = filesOf(test);
    if (files.length || !isOfHospital(test)) return files;
    const patientId = ownerOf(whose, test)?.id ?? '';
    const asked = getIndividualLabTestPdfApi(client, patientId, test.id ?? '', test.testSequence ?? '');
    const url = await inTime(asked, 'Asking for the report').catch((error: Error) => {
      // The other tests of the bill may have their files already.
      if (error instanceof Refusal) return undefined;
      throw error;
    });
    return url ? [{ file_Url: url }] : [];
  }

  async function keep(bill: ReportEntry[]) {
    const found = await Promise.all(bill.map(({ data }) => documentsOf(data)));
    // The tests of a bill often share one document.
    const files = uniqBy(found.flat(), ({ file_Url }) => file_Url);
    const [first] = files;
    if (!first) throw new NotAvailable('No report of the bill is there yet');

    const { uhid } = ownerOf(whose, bill[0]!.data) ?? {};
    const name = `TestReport_${uhid?.replace('.', '_') ?? ''}_${Date.now()}`;
    if (files.length > 1) {
      const addresses = files.map(({ file_Url }) => file_Url);
      await keepDocument(await archiveOf(client, addresses, uhid), `${name}.zip`);
    } else {
      const ending = /\.\w+$/.exec(first.fileName ?? '')?.[0] ?? '.pdf';
      await keepDocument(first.file_Url, name + ending);
    }
  }

  return {
    isBusy,
    download: (bill: ReportEntry[]) => void run('REAL_TIME_TEST_REPORT_PHR', () => keep(bill)),
  };
}
