/*
 * Fetches the address of a hospital report's document when the report has no file to offer. The
 * result has the form of `filesOf`, a list of one file or none, so callers can join the two lists
 * without a check.
 */
import { common } from '@/config/strings/common';
import { getIndividualLabTestPdfApi } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { tellReportFailure } from '../reportFailure';
import { useWhose } from '../whose';
import { filesOf, isOfHospital, type Report } from './model';

/** The hospital's document of a report that came without a file; empty until it is known. */
export function useHospitalFile(report: Report | undefined, patientId = '') {
  const client = useClient();
  const { profile } = useWhose();
  // `filesOf` skips files without an address, so a report whose files all lack one counts as
  // missing too. An empty `patientId` holds the request back, as the key below is then empty.
  const isMissing = Boolean(report && patientId && isOfHospital(report) && !filesOf(report).length);
  const { id = '', testSequence = '' } = report ?? {};
  const { answer: url } = useLoad(
    'HealthRecordDetails_downloadPDFTestReport_PHR',
    () => getIndividualLabTestPdfApi(client, patientId, id ?? '', testSequence ?? ''),
    {
      key: isMissing ? `${patientId} ${id} ${testSequence}` : '',
      onFailure(error) {
        if (profile) tellReportFailure(error);
      },
    },
  );
  return url ? [{ fileName: common.velora_testreport_pdf, file_Url: url }] : [];
}
