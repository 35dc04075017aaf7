/*
 * Shows the address where samples are collected, or a line saying that there is none, with a
 * button to change it. Both the text and the button's action follow from one decision, whether
 * there is a usable address. The card keeps no state itself: useAddressPicker supplies the two
 * actions, and the callbacks come from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import type { AddressChoiceOptions } from './useAddressChoice';
import { useAddressPicker, type AddressPickerProps } from './useAddressPicker';

type SlotAddressCardProps = Omit<
  AddressPickerProps,
  'navigateToPlaceAddress' | keyof AddressChoiceOptions
> & {
  addressText: string;
  noAddressFound: boolean;
  /** The address of the earlier order cannot be used. */
  isReorderNoAddress: boolean;
  /** The second sample is taken where the first one was. */
  isResampleFlow: boolean;
};

/** Where the samples are collected, and the way to another address. */
export function SlotAddressCard(props: SlotAddressCardProps) {
  const { addressText } = props;
  // The fixed values follow the spread, so they win over anything in props. A saved address
  // without a place on the map leads to the same screen as adding a new one.
  const { add, openList } = useAddressPicker({
    ...props,
    takesCentreTests: true,
    issue: 'setDefaultAddress_AddressSlotSelection',
    navigateToPlaceAddress: props.navigateToAddAddress,
  });
  // Either flag is enough to replace addressText, and it also turns the button from opening the
  // list to adding an address.
  const hasAddress = !props.noAddressFound && !props.isReorderNoAddress;

  const shown = hasAddress ? addressText : 'No address selected!';
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.label}>Address:</Text>
        {!props.isResampleFlow && (
          <TextButton title="EDIT ADDRESS" testID="editAddress" onPress={hasAddress ? openList : add} />
        )}
      </View>
      {!!shown && <Text style={styles.text}>{shown}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: 'rgba(2, 71, 91, 0.2)',
    borderRadius: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  label: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), marginTop: 4, lineHeight: 19, color: colors.SHERPA_BLUE },
});
