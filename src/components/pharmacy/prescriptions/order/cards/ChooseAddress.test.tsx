/*
 * Renders ChooseAddress and reads the order of its cards from their test ids.
 */
import { screen } from '@testing-library/react-native';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { showWidget } from '../../../../../../jest/showWidget';
import { ChooseAddress } from './ChooseAddress';

/**
 * The default address stands last, so that a component which moved it forward as well would fail
 * in both cases.
 */
const addresses = [{ id: 'work' }, { id: 'parents' }, { id: 'home', defaultAddress: true }] as SavedAddress[];

test.each([
  ['parents', ['parents', 'work', 'home']],
  [undefined, ['work', 'parents', 'home']],
])('only the address of the order is moved to the front: %s', async (deliveryAddressId, order) => {
  const none = () => {};
  await showWidget('9700700771', () => (
    <ChooseAddress
      addresses={addresses}
      deliveryAddressId={deliveryAddressId}
      onPressAddAddress={none}
      onPressEditAddress={none}
      onPressSelectAddress={none}
    />
  ));
  // The cards come in the order in which they are rendered. The pattern does not match
  // button-addAddress, so the tile for a new address is left out.
  const cards = screen.getAllByTestId(/^button-address-/);
  expect(cards.map(({ props }) => props.testID)).toEqual(order.map((id) => `button-address-${id}`));
});
