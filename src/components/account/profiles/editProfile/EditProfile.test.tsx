/*
 * Drives the whole screen through its buttons and fields, then compares what the family list holds
 * afterwards. Each test uses its own phone number, so the families do not mix. `showTo` mounts the
 * screen and gives back a function that reads the family anew, while `disturb` makes a named
 * request fail until the function it returns is called. Leaving the screen is observed as a `Back`
 * message on the bus.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { cleverTap } from '@/platform/analytics';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { askForFamily, editProfile } from '@/components/shared/people/saving/changes';
import { disturb, familyOf, showTo } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { EditProfile } from './EditProfile';
import { passTime } from '../../../../../jest/passTime';

let leaves = 0;
// One subscription serves the whole file, so the count has to go back to zero before each test.
subscribe(PubSubTypes.Back, () => (leaves += 1));
beforeEach(() => {
  leaves = 0;
});

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`textInput-${field}`), text);
/**
 * The same label may be on the screen more than once, for example on the closed field, so the last
 * match is pressed. `findAllByLabelText` rejects when nothing matches, hence `at(-1)` always has
 * an element.
 */
const choose = async (relation: string) => {
  await press('skuReminderList');
  await fireEvent.press((await screen.findAllByLabelText(relation)).at(-1)!);
};

test('a member is added once, although the list of profiles cannot be fetched afterwards', async () => {
  const onNewProfileAdded = jest.fn();
  const family = await showTo('9722000021', EditProfile, { onNewProfileAdded });
  await type('First Name', 'Maya');
  await type('Last Name', 'Rao');
  await press('button-dob');
  await fireEvent.press(await screen.findByText('Confirm'));
  await press('button-Female');
  // The family already has a 'Self', so this choice must be refused with a message, and the next
  // one must still go through.
  await choose('Self');
  await screen.findByText("'Self' is already choosen for another profile.");
  await choose('Daughter');
  await press('button-SAVE');
  await screen.findByText('New Member Details');
  // Cut off only now, between the form and the confirmation: the save itself succeeds and just the
  // reading of the list after it fails.
  const reconnect = disturb('query getPatientByMobileNumber', 'noConnection');
  await press('button-CONFIRM');
  await waitFor(() => expect(leaves).toBe(1));
  // The failed reading must not look like a failed save, or the user would press again and add the
  // member twice.
  expect(screen.queryByText('Network Error!')).toBeNull();
  reconnect();
  // Three members existed before, so the new one is at index 3.
  const added = (await family())[3];
  expect(added).toMatchObject({ firstName: 'Maya', relation: 'DAUGHTER' });
  expect(onNewProfileAdded).toHaveBeenCalledWith(expect.objectContaining({ added: true, id: added.id }));
  expect(await storage.get('selectUserId')).toBe(added.id);
  // The stored family must contain the new member as well, although the list could not be fetched
  // after the save.
  expect(JSON.parse((await storage.get('currentPatient'))!)).toMatchObject({
    data: { getPatientByMobileNumber: { patients: [{}, {}, {}, { id: added.id }] } },
  });
});

test('an edit that fails keeps what was entered; one that succeeds changes only that member', async () => {
  const [, husband] = await (await familyOf('9722000022'))();
  const family = await showTo('9722000022', EditProfile, { isEdit: true, profileData: husband });
  await type('name@email.com', 'rohan@example.museum');
  await press('button-SAVE');
  await screen.findByText('Enter valid email2');
  await type('name@email.com', 'rohan@example.com');
  // From here the address is valid, so the next failure comes from the connection and not from the
  // form's own check.
  passTime();
  const reconnect = disturb('editProfile', 'noConnection');
  await press('button-SAVE');
  await screen.findByText('Network Error!');
  expect(leaves).toBe(0);
  reconnect();
  passTime();
  await press('button-SAVE');
  await waitFor(() => expect(leaves).toBe(1));
  // The first member's address is compared too, to show that the edit did not spill over to the
  // account holder.
  const [self, changed] = await family();
  expect(self.emailAddress).toBe('asha.rao@example.com');
  expect(changed).toEqual({ ...husband, emailAddress: 'rohan@example.com' });
});

test('what another phone has saved of a member shows in the form, and outlasts it', async () => {
  const { client } = await signInForTests('9722000025');
  const [, husband] = await askForFamily(client);
  // Sent after `husband` was read, so the profile handed to the screen below is out of date on
  // purpose.
  await editProfile(client, { id: husband!.id, emailAddress: 'new@example.com' });
  const family = await showTo('9722000025', EditProfile, { isEdit: true, profileData: husband });
  await choose('Father');
  await press('button-SAVE');
  await waitFor(() => expect(leaves).toBe(1));
  // Only the relation was touched here; the address from the other phone must survive this save.
  expect((await family())[1]).toEqual({ ...husband, emailAddress: 'new@example.com', relation: 'FATHER' });

  await screen.unmount();
  // Gets the same outdated `husband` again, yet the form must show the newer address.
  await showTo('9722000025', EditProfile, { isEdit: true, profileData: husband });
  await screen.findByDisplayValue('new@example.com');
});

test('saving a member for a vaccination is reported first, then for whom', async () => {
  const [, husband] = await (await familyOf('9722000024'))();
  await showTo('9722000024', EditProfile, { isForVaccination: true, profileData: husband });
  // Spied on only after the screen is up, so that events sent while it opens do not enter the
  // exact list below.
  const event = jest.spyOn(cleverTap, 'event');
  await press('button-SAVE');
  await waitFor(() =>
    expect(event.mock.calls.map(([name]) => name)).toEqual([
      'Save Member Profile Clicked',
      'Member Details Saved',
    ]),
  );
});

test('a member is deleted after a question, the account holder never', async () => {
  const [self, husband] = await (await familyOf('9722000023'))();
  const family = await showTo('9722000023', EditProfile, { isEdit: true, profileData: husband });
  await press('button-more');
  await press('button-Delete Profile');
  await fireEvent.press(await screen.findByTestId('button-YES'));
  await waitFor(() => expect(leaves).toBe(1));
  // Of the three members the second is gone, and the order of the others is unchanged.
  expect((await family()).map(({ firstName }) => firstName)).toEqual(['Asha', 'Ishaan']);

  // The first screen has to go before the second is shown, or the test ids would match twice.
  await screen.unmount();
  await showTo('9722000023', EditProfile, { isEdit: true, profileData: self });
  await press('button-more');
  await press('button-Delete Profile');
  await fireEvent.press(await screen.findByTestId('button-YES'));
  await screen.findByText("This profile can't be deleted as it is selected as default");
});
