import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import type { Whom } from '../../whose';
import { emptyEntry, type Entry } from '../entry';
import type { RecordType } from '../params';
import type { Groups, Identity } from './kind';

type Maybe<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** What is not on record is empty in the form. */
export const entryOf = (fields: Maybe<Entry>): Entry => {
  const known = Object.entries(fields).filter(([, value]) => value !== null && value !== undefined);
  return { ...emptyEntry, ...Object.fromEntries(known) };
};

/** Reads the records of the family whose kind has a group of its own. */
export const askFor = (type: RecordType, group: keyof Groups) => async (client: VeloraClient, whom: Whom) => {
  const { patientId, mobileNumber } = whom;
  const answer = await getPatientLumyxMedicalRecordsApi(
    client,
    patientId,
    [type],
    undefined,
    true,
    mobileNumber,
  );
  const records: readonly (object | null)[] =
    answer.getPatientLumyxMedicalRecords_V3?.[group]?.response ?? [];
  return records.filter((record) => record !== null);
};

export const identify = ({ id, documentId, uhid }: Identity): Identity => ({ id, documentId, uhid });
