/*
 * Signs a number in and searches the doctor list in order, through at most five pages of 100, for
 * the first entry that the caller's condition accepts.
 */
import { GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { signInForTests } from './signIn';

/** The first doctor of the back end with what a test needs. */
export async function doctorWho(mobile: string, isWanted: (doctor: DoctorRecord) => unknown) {
  const { client } = await signInForTests(mobile);
  for (let pageNo = 1; pageNo <= 5; pageNo += 1) {
    const variables = { filterInput: { pageNo, pageSize: 100 } };
    const { data } = await client.query({ query: GET_DOCTOR_LIST, variables, fetchPolicy: 'cache-first' });
    // A page without a list gives undefined here, and the search goes on.
    const found = (data.getDoctorList?.doctors as DoctorRecord[] | undefined)?.find(isWanted);
    if (found) return found;
  }
  throw new Error('There is no such doctor.');
}
