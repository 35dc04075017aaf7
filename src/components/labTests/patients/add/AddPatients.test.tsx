/*
 * Runs the patient selection page through whole journeys against a test client, and checks what is
 * booked, which pages lie on the stack and what the user reads. Each test signs in with a mobile
 * number of its own and opens the page through the same helper. Failures and special settings are
 * brought in with disturb, whose returned function ends them again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EditAddress } from '@/components/account/addresses/editAddress/EditAddress';
import { editProfile } from '@/components/shared/people/saving/changes';
import { ADD_NEW_PROFILE } from '@/graphql/documents/account/profiles';
import { passTime } from '../../../../../jest/passTime';
import { disturb } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { cbc, hcg, press, startWith } from '../testFrame';
import { AddPatients } from './AddPatients';

/**
 * Pages these tests navigate to without giving a component for them: reaching them is what is
 * checked.
 */
const elsewhere = ['TestSlotSelection', 'AddAddressNew'];
/**
 * Comes back once the loading sign is gone, so a test can press at once. The cart holds one CBC
 * unless told otherwise.
 */
const open = async (mobile: string, cartItems = [cbc]) => {
  const app = await startWith(mobile, { AddPatients, EditAddress }, elsewhere, cartItems);
  await app.open('AddPatients', { movedFrom: 'Search' });
  await screen.findByText('SELECT PATIENTS');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  return app;
};
/**
 * Waits for the sentence about the number of patients, which is drawn when the limit is above 0.
 * Tests that depend on the limit must not press earlier.
 */
const isReady = () => screen.findByText(/^You can add selected tests/);

test('a family gets its tests, each what is for them', async () => {
  const app = await open('9700300601', [cbc, hcg]);
  await isReady();
  await press(/Asha Rao/);
  await press(/Rohan Rao/);
  // Beta hCG is in the cart but goes to Asha alone, since it is not for Rohan.
  expect(app.booked()).toEqual({ Rohan: ['CBC'], Asha: ['CBC', 'Beta hCG'] });
  expect(screen.getByTestId('patientCount')).toHaveTextContent('02');
  // Ishaan is below the age for lab tests, so the press brings a message, which has to be closed
  // before going on.
  await press(/Ishaan Rao/);
  await screen.findByText('Lab tests cannot be booked for below 10 years');
  await press('OK, GOT IT');

  // Asha's two items come first, so index 0 is her CBC, the skipped one her Beta hCG, and index 2
  // is Rohan's CBC.
  const [ofAsha, , ofRohan] = screen.getAllByRole('checkbox');
  passTime();
  await fireEvent.press(ofRohan!);
  // Unticking a patient's last item takes the patient out of the booking, while Asha below keeps
  // her other one.
  expect(app.booked()).toEqual({ Asha: ['CBC', 'Beta hCG'] });
  passTime();
  await fireEvent.press(ofAsha!);
  expect(app.booked()).toEqual({ Asha: ['Beta hCG'] });

  await press('CONTINUE');
  expect(app.stack()).toEqual(['Start', 'AddPatients', 'TestSlotSelection']);
  // No parameters means that a delivery address was found; otherwise openAddressPopup would have
  // been passed.
  expect(app.lastParams()).toBeUndefined();
  expect(app.cart().addresses.map(({ id }) => id)).toContain(app.cart().deliveryAddressId);
});

test('nobody comes above the most patients of an order, a new member neither', async () => {
  // Replaces the settings answer so that an order takes two patients at most.
  const recover = disturb('findDiagnosticSettings', () => ({
    data: { findDiagnosticSettings: { maxAllowedUhidsCount: 2 } },
  }));
  const app = await open('9700300602');
  await isReady();
  // The limit has been read by now, so the real answer may come back.
  recover();
  await press(/Asha Rao/);
  await press('ADD MEMBER');
  const type = (field: string, text: string) =>
    fireEvent.changeText(screen.getByTestId(`textInput-${field}`), text);
  await screen.findByTestId('textInput-First Name');
  await type('First Name', 'Maya');
  await type('Last Name', 'Rao');
  await press(/^Date Of Birth/);
  await fireEvent.press(await screen.findByText('Confirm'));
  await fireEvent.press(screen.getByTestId('button-Female'));
  await fireEvent.press(screen.getByTestId('skuReminderList'));
  await fireEvent.press((await screen.findAllByLabelText('Mother')).at(-1)!);
  await press('SAVE');
  await press('CONFIRM');
  await waitFor(() => expect(app.stack()).toEqual(['Start', 'AddPatients']));
  // Maya gets the test without being pressed in the list. With Asha that makes two, the limit, so
  // Rohan below would be the third and is refused with the booking unchanged.
  await waitFor(() => expect(app.booked()).toEqual({ Maya: ['CBC'], Asha: ['CBC'] }));

  await press(/Rohan Rao/);
  await screen.findByText('You can add only 2 patients. Please remove extra patients');
  expect(app.booked()).toEqual({ Maya: ['CBC'], Asha: ['CBC'] });
});

test('a profile without a gender is completed first; one that cannot be saved gets nothing', async () => {
  const mobile = '9700300603';
  // Signs in before the page is opened, because the profile without a gender must already be in
  // the family when the page reads it.
  const { client } = await signInForTests(mobile);
  const profile = {
    firstName: 'Devi',
    lastName: 'Rao',
    dateOfBirth: '1960-02-03',
    relation: 'MOTHER' as const,
  };
  const { data } = await client.mutate({
    mutation: ADD_NEW_PROFILE,
    variables: { PatientProfileInput: { ...profile, mobileNumber: `+91${mobile}` } },
  });
  const app = await open(mobile);
  // Saved on another phone meanwhile.
  const emailAddress = 'devi@example.com';
  // Made after the page has loaded, so the page's own copy of Devi lacks this email address.
  await editProfile(client, { id: data.addNewProfile!.patient!.id, emailAddress });
  const complete = async () => {
    await press(/^Devi/);
    await screen.findByText('Gender is Missing');
    await fireEvent.press(screen.getByRole('radio', { name: 'Female' }));
    await press('DONE');
  };
  const reconnect = disturb('mutation editProfile', 'noConnection');
  await complete();
  await screen.findByText('Something went wrong, please try again after sometime');
  // A failed save must leave nobody booked. The second run of complete finds "Gender is Missing"
  // again, which shows that the unsaved gender was not kept.
  expect(app.booked()).toEqual({});
  reconnect();
  await press('OK, GOT IT');
  await complete();
  await waitFor(() => expect(app.booked()).toEqual({ Devi: ['CBC'] }));
  await screen.findByText('Ms. Devi Rao');
  // The email address must survive: completing the gender may not write the page's older copy over
  // it.
  expect(app.family()[3]).toMatchObject({ ...profile, emailAddress, gender: 'FEMALE' });
});

test('a new user registers on the way, gets the tests, and has an address to add', async () => {
  const app = await open('8700300604');
  // The form is there without a press, as this number has no profile yet.
  await screen.findByTestId('textInput-First Name *');
  await fireEvent.changeText(screen.getByTestId('textInput-First Name *'), 'Tara');
  await fireEvent.changeText(screen.getByTestId('textInput-Last Name *'), 'Sen');
  await fireEvent.press(screen.getByTestId('button-dob'));
  await fireEvent.press(await screen.findByText('Confirm'));
  await fireEvent.press(screen.getByText('Female'));
  await fireEvent.press(screen.getByTestId('skuReminderList'));
  await fireEvent.press(await screen.findByText('Self'));
  await press('SAVE');
  await screen.findByText('Ms. Tara Sen');
  // Registering is enough to get the tests; nobody has to be chosen in the list afterwards.
  expect(app.booked()).toEqual({ Tara: ['CBC'] });
  await press('CONTINUE');
  expect(app.stack().at(-1)).toBe('AddAddressNew');

  const place = { area: 'Cedar Bank', city: 'Hyderabad', state: 'Telangana', pincode: '500033' };
  const point = { latitude: 17.41, longitude: 78.43 };
  // Continues from the parameters the page gave to AddAddressNew, adding the place that would have
  // been picked there. This way the address page knows where the user came from.
  await app.open('EditAddress', { ...app.lastParams(), locationResponse: { ...place, ...point } });
  const house = screen.getByTestId('textInput-Enter House & Society Details');
  await fireEvent.changeText(house, '12, Lake View');
  await press('SAVE ADDRESS');
  // Both address pages are gone from the stack, so going back from the slots leads to the
  // patients.
  await waitFor(() => expect(app.stack()).toEqual(['Start', 'AddPatients', 'TestSlotSelection']));
});

test('addresses that cannot be read are not asked for anew', async () => {
  disturb('query getPatientAddressList', 'noConnection');
  const app = await open('9700300605');
  await press(/Asha Rao/);
  await press('CONTINUE');
  // An empty list after a failed read is not taken for a user without addresses, so the journey
  // goes on to the slots.
  expect(app.stack().at(-1)).toBe('TestSlotSelection');
});
