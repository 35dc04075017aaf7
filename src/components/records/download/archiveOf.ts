import { inTime } from '@/common/inTime';
import type { VeloraClient } from '@/graphql/client/client';
import { NotAvailable, tellReportFailure } from '../reportFailure';
import { attempt } from './attempt';

/** Milliseconds: many files take a while to pack. */
const LIMIT = 60_000;

/** Has several files of a person packed into one, and resolves with its address. */
export async function archiveOf(client: VeloraClient, fileUrls: string[], uhid: string | null | undefined) {
  const { PHR_COVERT_TO_ZIP } = await import('@/graphql/documents/records/reading');
  const asked = client.mutate({ mutation: PHR_COVERT_TO_ZIP, variables: { fileUrls, uhid: uhid || 'null' } });
  const { data } = await inTime(asked, 'Packing the files', LIMIT);
  if (!data.convertToZip?.zipUrl) throw new NotAvailable('The answer holds no archive');
  return data.convertToZip.zipUrl;
}

/** Like `archiveOf`, but tells the user of a failure and then resolves with undefined. */
export const archiveOrTell = (...packed: Parameters<typeof archiveOf>) =>
  attempt('HealthRecordDetails_callConvertToZipApi_PHR', () => archiveOf(...packed), tellReportFailure);
