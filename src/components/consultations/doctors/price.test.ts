/*
 * Asks for doctors with fees from 0 to 600 as two users and compares the highest price that
 * `doctorPrice` gives for them, once per consult mode.
 */
import { GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { signInForTests } from '../../../../jest/signIn';
import { doctorPrice } from './price';

async function cheapDoctors(mobile: string, consultMode: 'ONLINE' | 'PHYSICAL') {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_DOCTOR_LIST,
    variables: { filterInput: { consultMode, fees: [{ minimum: 0, maximum: 600 }], pageSize: 100 } },
  });
  return data.getDoctorList?.doctors as DoctorRecord[];
}

test.each(['ONLINE', 'PHYSICAL'] as const)(
  'the filter of fees goes by what the card asks of this user (%s)',
  async (mode) => {
    const highest = (doctors: DoctorRecord[], isMember: boolean) =>
      Math.max(...doctors.map((doctor) => Number(doctorPrice(doctor, isMember, mode).pays)));
    const forMember = await cheapDoctors('9811009131', mode);
    expect(highest(forMember, true)).toBeLessThanOrEqual(600);
    // Proves that the first user's list was filtered by member prices: some doctor in it, say 500
    // for members and 700 for others, exceeds 600 without membership. An empty list fails here, as
    // its maximum is -Infinity.
    expect(highest(forMember, false)).toBeGreaterThan(600);
    expect(highest(await cheapDoctors('9711009131', mode), false)).toBeLessThanOrEqual(600);
  },
);
