/*
 * Runs the saving functions against a signed-in test client and breaks single operations with
 * `disturb`, to see what is reported and what the family holds afterwards. A cut connection and a
 * lost answer differ: with the second one the back end has still made the change. Each test signs
 * in with a number of its own and puts a broken operation right before it needs it again.
 */
import { disturb } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { askForFamily, createProfileAddition, editProfile, type NewProfile } from './changes';

const son: NewProfile = {
  firstName: 'Kabir',
  lastName: 'Rao',
  dateOfBirth: '2020-05-01',
  gender: 'MALE',
  relation: 'SON',
  emailAddress: '',
  photoUrl: '',
};

async function familyOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  const family = await askForFamily(client);
  // Asks anew at each call, so it shows what the back end holds and not the `family` read at the
  // start.
  const names = async () => (await askForFamily(client)).map(({ firstName }) => firstName);
  return { client, family, names, addition: createProfileAddition() };
}

test('a profile whose answer is lost counts as added', async () => {
  const { client, family, names, addition } = await familyOf('9722000001');
  disturb('mutation addNewProfile', 'lostAnswer');
  expect(await addition.add(client, son, family)).toMatchObject({ firstName: 'Kabir', relation: 'SON' });
  expect(await names()).toEqual(['Asha', 'Rohan', 'Ishaan', 'Kabir']);
});

test('a profile that got through unnoticed is corrected, not added again', async () => {
  const { client, family, names, addition } = await familyOf('9722000002');
  // With the family query cut as well, nothing can show whether the lost addition got through, so
  // both tries end as unsure.
  const reconnect = disturb('query getPatientByMobileNumber', 'noConnection');
  const loseAnswer = disturb('mutation addNewProfile', 'lostAnswer');
  await expect(addition.add(client, son, family)).rejects.toMatchObject({ outcome: 'unsure' });
  await expect(addition.add(client, son, family)).rejects.toMatchObject({ outcome: 'unsure' });
  loseAnswer();
  reconnect();
  // The same `addition` object is used for the third try, now with another name. The list below
  // must then hold Kabeer alone and no Kabir beside him.
  expect(await addition.add(client, { ...son, firstName: 'Kabeer' }, family)).toMatchObject({
    firstName: 'Kabeer',
  });
  expect(await names()).toEqual(['Asha', 'Rohan', 'Ishaan', 'Kabeer']);
});

test('nobody can tell of a change without an answer, a refused one as refused', async () => {
  const { client, family } = await familyOf('9722000003');
  const edit = { id: family[1].id, emailAddress: 'rohan@example.com' };
  const reconnect = disturb('mutation editProfile', 'noConnection');
  await expect(editProfile(client, edit)).rejects.toMatchObject({ outcome: 'unsure' });
  reconnect();
  // The connection is back here, so this failure is an answer of the back end and has another
  // outcome than the one above.
  await expect(editProfile(client, { ...edit, relation: 'ME' })).rejects.toMatchObject({
    outcome: 'refused',
  });
  await editProfile(client, edit);
  expect((await askForFamily(client))[1].emailAddress).toBe('rohan@example.com');
});
