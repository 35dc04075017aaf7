/*
 * Checks the address book when there is no current patient: no spinner may stay up, and addresses
 * put into the store by hand must still appear with their text and phone lines.
 */
import { act, screen } from '@testing-library/react-native';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { startWith } from '../testFrame';

jest.mock('@/providers/patients', () => ({
  useCurrentPatient: () => undefined,
}));

test('without a patient nobody waits, and the addresses at hand show', async () => {
  const app = await startWith('9733000031');
  await app.open('AddressBook');
  expect(screen.queryByLabelText('Loading')).toBeNull();

  const none = {
    landmark: null,
    stateCode: null,
    latitude: null,
    longitude: null,
    otherAddressType: null,
    defaultAddress: null,
    createdDate: null,
    updatedDate: null,
  };
  const place = {
    ...none,
    addressLine2: 'Drum Market',
    city: 'Chennai',
    state: 'Tamil Nadu',
    zipcode: '600020',
  };
  // The first address has a name but no type, the second a type but no name. Neither may show
  // brackets, because the type is drawn only beside a name.
  await act(async () =>
    store.dispatch(
      pharmacyHomepageActions.setAddresses([
        {
          ...place,
          id: '1',
          name: 'Asha',
          addressType: null,
          addressLine1: '1',
          mobileNumber: '+919800090004',
        },
        { ...place, id: '2', name: '', addressType: 'HOME', addressLine1: '2', mobileNumber: '9800090004' },
      ]),
    ),
  );
  screen.getByText('1, Drum Market, Chennai,\nTamil Nadu - 600020');
  expect(screen.queryByText('(', { exact: false })).toBeNull();
  screen.getByText('Mobile: +919800090004');
  // The first number already holds +91 and stays as it is; the second gets the prefix.
  screen.getByText('Mobile: +91 9800090004');
});
