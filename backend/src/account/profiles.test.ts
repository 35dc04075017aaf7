/*
 * Checks how profiles are registered, edited and linked, always reading the result back through a
 * fresh query instead of trusting the mutation's answer. The steps within a test build on each
 * other, so their order matters. The first test starts from a number without profiles; the other
 * two need numbers that already have a family.
 */
import { signInForTests } from '../../../jest/signIn';
import {
  ADD_NEW_PROFILE,
  DELETE_PROFILE,
  EDIT_PROFILE,
  GET_CURRENT_PATIENTS,
  GET_PATIENTS_MOBILE,
  LINK_UHID,
  UNLINK_UHID,
  UPDATE_PATIENT,
} from '@/graphql/documents/account/profiles';

async function signIn(mobile: string) {
  const { client } = await signInForTests(mobile);
  const people = async () => {
    const { data } = await client.query({
      query: GET_PATIENTS_MOBILE,
      variables: { mobileNumber: `+91${mobile}` },
    });
    // Drops null entries, so the tests can index the list without checking each person.
    return (data.getPatientByMobileNumber?.patients ?? []).flatMap((one) => one ?? []);
  };
  return { client, people };
}

test('a new number gets one profile, and its hospital id once name and birth date are known', async () => {
  const { client, people } = await signIn('8811000001');
  // Looking a number up does not register it; only GET_CURRENT_PATIENTS does.
  expect(await people()).toEqual([]);
  await client.query({ query: GET_CURRENT_PATIENTS });
  // The second call must find the profile made by the first and add none, which the length check
  // below confirms.
  await client.query({ query: GET_CURRENT_PATIENTS });
  const [self] = await people();
  expect(self).toMatchObject({ relation: 'ME', uhid: null });
  expect(await people()).toHaveLength(1);

  const update = (patientInput: object) =>
    client.mutate({
      mutation: UPDATE_PATIENT,
      variables: { patientInput: { id: self.id, ...patientInput } },
    });
  await update({ firstName: ' Tara ', lastName: 'Sen', emailAddress: 'tara@example.com' });
  // The name is stored without its outer spaces. There is still no hospital id, because the birth
  // date is missing.
  expect((await people())[0]).toMatchObject({ firstName: 'Tara', uhid: null });
  await update({ dateOfBirth: '1999-12-31' });
  const { uhid } = (await people())[0];
  expect(uhid).toBeTruthy();
  // The hospital id is not an editable field, so whatever is sent for it is dropped, and a null
  // name leaves the old one in place.
  await update({ uhid: '', firstName: null });
  expect((await people())[0]).toMatchObject({ uhid, firstName: 'Tara', emailAddress: 'tara@example.com' });
  await expect(update({ dateOfBirth: '2999-01-01' })).rejects.toThrow('INVALID_DATE_OF_BIRTH');
});

test('only one profile is the user’s own, and that one stays', async () => {
  const { client, people } = await signIn('9711000001');
  const [self, husband] = await people();
  // The husband is already in the account, so the exception for a corrected profile cannot apply
  // to him.
  const edit = { id: husband.id, relation: 'ME' } as const;
  await expect(
    client.mutate({ mutation: EDIT_PROFILE, variables: { editProfileInput: edit } }),
  ).rejects.toThrow('SELF_ALREADY_EXISTS');
  // Shares neither name nor birth date with the user's profile, so it counts as somebody else.
  const PatientProfileInput = {
    firstName: 'A',
    lastName: 'B',
    dateOfBirth: '2001-01-01',
    relation: 'ME',
  } as const;
  await expect(
    client.mutate({ mutation: ADD_NEW_PROFILE, variables: { PatientProfileInput } }),
  ).rejects.toThrow('SELF_ALREADY_EXISTS');
  await expect(
    client.mutate({ mutation: DELETE_PROFILE, variables: { patientId: self.id } }),
  ).rejects.toThrow('SELF_CANNOT_BE_DELETED');
  // None of the three refused changes left a trace.
  expect((await people()).map((one) => one.relation)).toEqual(['ME', 'HUSBAND', 'SON']);

  // With the user's own birth date the same input passes as a correction, and a second ME joins
  // the list while the old one stays.
  const corrected = { ...PatientProfileInput, dateOfBirth: self.dateOfBirth! };
  await client.mutate({ mutation: ADD_NEW_PROFILE, variables: { PatientProfileInput: corrected } });
  expect((await people()).map((one) => one.relation)).toEqual(['ME', 'HUSBAND', 'SON', 'ME']);
});

test('linked hospital ids stand under one primary until the last is released', async () => {
  const { client, people } = await signIn('9711000002');
  const [self, husband, son] = (await people()).map((one) => one.uhid ?? '');
  // Gives one value for each person: primary for whoever has others linked to them, otherwise
  // whether they are linked themselves.
  const flags = async () => (await people()).map((one) => (one.isUhidPrimary ? 'primary' : one.isLinked));
  const link = (primaryUhid: string, linkedUhids: string[]) =>
    client.mutate({ mutation: LINK_UHID, variables: { primaryUhid, linkedUhids } });
  const unlink = (primaryUhid: string, unlinkUhids: string[]) =>
    client.mutate({ mutation: UNLINK_UHID, variables: { primaryUhid, unlinkUhids } });

  await link(self, [son]);
  expect(await flags()).toEqual(['primary', false, true]);
  // Who was primary comes along with those linked to it.
  await link(husband, [self]);
  // The son was linked to self and moves to the husband together with self, so no chain of links
  // arises.
  expect(await flags()).toEqual([true, 'primary', true]);
  expect((await people())[2].primaryUhid).toBe(husband);
  await unlink(husband, [self, son]);
  expect(await flags()).toEqual([false, false, false]);
  await expect(link(self, ['VLR1.unknown'])).rejects.toThrow('INVALID_UHID');
});
