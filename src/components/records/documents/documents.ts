import type { VeloraClient } from '@/graphql/client/client';
import { fetchClinicalDocumentApi } from '@/graphql/calls/records';
import type { Whose } from '../whose';

type Answer = Awaited<ReturnType<typeof fetchClinicalDocumentApi>>;
export type ClinicalDocument = NonNullable<NonNullable<Answer>[number]>;
export type StoredPage = NonNullable<ClinicalDocument['fileInfoList']>[number];

/** The parameters that every screen of the clinical documents passes on to the next. */
export type DocumentParams = {
  /** The documents of the whole family. */
  allProfileClick?: boolean;
};

/** For whom the back end keeps a document that belongs to nobody in particular. */
const FAMILY = 'null';

export const uhidToSend = (uhid: string | null | undefined) => uhid || FAMILY;

/** The documents of whose records show. Those without any file are left out. */
export async function askForDocuments(
  client: VeloraClient,
  { chosen, isAll, mobileNumber }: Pick<Whose, 'chosen' | 'isAll' | 'mobileNumber'>,
) {
  const uhid = chosen?.uhid;
  const documents = await fetchClinicalDocumentApi(client, isAll, uhid, mobileNumber);
  // For somebody without a hospital ID the back end answers with the documents of everybody.
  const isWanted = (document: ClinicalDocument) => isAll || uhid || !document.uhid;
  return (documents ?? []).filter(
    (document) => document !== null && document.fileInfoList?.length !== 0 && isWanted(document),
  ) as ClinicalDocument[];
}
