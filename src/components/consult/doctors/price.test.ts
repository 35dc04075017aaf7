/*
 * Checks against a server that the fee filter compares the amount this user would pay, by asking
 * for doctors up to 500 as a member and as a non-member.
 */
import { GET_DOCTOR_LIST } from '@/graphql/documents/consultations/doctors';
import { signInForTests } from '../../../../jest/signIn';
import { doctorPrice } from './price';
import type { DoctorRecord } from './types';

async function cheapDoctors(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({
    query: GET_DOCTOR_LIST,
    variables: {
      filterInput: { consultMode: 'ONLINE', fees: [{ minimum: 0, maximum: 500 }], pageSize: 100 },
    },
  });
  return data.getDoctorList?.doctors as DoctorRecord[];
}

test('the filter of fees goes by what the card asks of this user', async () => {
  const forMember = await cheapDoctors('9811009131');
  const forOthers = await cheapDoctors('9711009131');
  const prices = (doctors: DoctorRecord[], isMember: boolean) =>
    doctors.map((doctor) => Number(doctorPrice(doctor, isMember, 'ONLINE').pays));
  expect(Math.max(...prices(forMember, true))).toBeLessThanOrEqual(500);
  expect(Math.max(...prices(forOthers, false))).toBeLessThanOrEqual(500);
  // The member's list must hold a doctor who costs others more than 500, say 450 for members and
  // 600 in full. Without this check a filter on the full price would pass too.
  expect(Math.max(...prices(forMember, false))).toBeGreaterThan(500);
});
