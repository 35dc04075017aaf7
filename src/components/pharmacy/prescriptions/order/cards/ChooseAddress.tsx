/*
 * Shows the saved addresses as cards that wrap into rows, with the address of the order first and
 * a tile for adding one last. It holds no state of its own: taps go out through the callbacks, and
 * a changed deliveryAddressId moves another card to the front and gives it the orange border.
 */
import { partition } from 'es-toolkit/array/partition';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { AddressCard } from '@/components/shared/addresses/chooser/AddressCard';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type ChooseAddressProps = {
  /**
   * Null is treated like an empty list, which leaves just the tile for a new address.
   */
  addresses: readonly SavedAddress[] | null;
  deliveryAddressId?: string | null;
  onPressAddAddress: () => void;
  onPressEditAddress: (address: SavedAddress) => void;
  onPressSelectAddress: (address: SavedAddress) => void;
};

/** The saved addresses, two in a row, and the way to add one. */
export function ChooseAddress(props: ChooseAddressProps) {
  const { addresses, deliveryAddressId } = props;
  // Read through the hook, so that the width of the cards and the limit of half the window's
  // height follow a rotation.
  const { width, height } = useWindowDimensions();
  // Makes two fit in a row but not three. At a width of 400 a card takes 160, and the padding of
  // 20 on each side leaves 360: two cards take 320 with 40 between them, while three would need
  // 480.
  const size = { width: 0.4 * width };
  // Splits the list instead of sorting it, so the others keep their order: work, parents and home
  // with parents chosen become parents, work, home. Without an id none matches and the order stays
  // as given.
  const inOrder = partition(addresses ?? [], ({ id }) => id === deliveryAddressId).flat();
  return (
    <ScrollView style={{ maxHeight: height / 2 }} contentContainerStyle={styles.cards}>
      {inOrder.map((address) => (
        <AddressCard
          key={address.id}
          item={address}
          source="pharmacy"
          selectedCartAddress={deliveryAddressId}
          onPressSelectAddress={props.onPressSelectAddress}
          onPressEditAddress={props.onPressEditAddress}
          style={[size, address.id === deliveryAddressId ? styles.chosen : styles.other]}
        />
      ))}
      <Touchable
        {...generateTestID('button-addAddress')}
        onPress={props.onPressAddAddress}
        style={[size, styles.add]}
      >
        <Text style={styles.link}>Add</Text>
        <Text style={styles.link}>new address...</Text>
      </Touchable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12, padding: 20 },
  chosen: { borderColor: colors.BUTTON_ORANGE_NEW },
  other: { borderColor: 'transparent' },
  add: {
    justifyContent: 'center',
    minHeight: 80,
    padding: 12,
    borderRadius: 10,
    backgroundColor: 'rgba(1, 71, 91, 0.2)',
  },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
});
