/*
 * Shows the saved addresses as a group of radio buttons, with DONE fixed below the scrolling list.
 * State and steps lie in useDeliveryAddress: a press on a row only marks the address, and DONE
 * carries the choice out. While the hook is busy, a spinner shows and DONE is disabled.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { RadioSelectionItem } from '@/components/ui/RadioSelectionItem';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { colors, viewStyles } from '@/components/ui/theme';
import { general } from '@/config/strings/general';
import { formatAddressWithLandmark } from '@/helpers/address';
import { formatNameNumber } from '@/helpers/text';
import { useDeliveryAddress } from './useDeliveryAddress';

/**
 * Names both the header and the radio group, so a screen reader gives the group the words seen on
 * top.
 */
const TITLE = general.selectDeliveryAddress;

/** Lets the user choose where an order goes. */
export function SelectDeliveryAddress() {
  // Added to the 12 below DONE: an inset of 34 gives 46.
  const { bottom } = useSafeAreaInsets();
  const delivery = useDeliveryAddress();
  // `chosen` is one of the very objects in `addresses`, so the rows can be compared with it by
  // identity; a copy would leave all of them unmarked. It is undefined when no address has the
  // chosen id, and DONE is then disabled.
  const { addresses, chosen, isBusy } = delivery;
  return (
    <View style={viewStyles.container}>
      <Header title={TITLE} leftIcon="backArrow" onPressLeftIcon={delivery.leave} />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        {addresses.length > 0 && (
          <View role="radiogroup" aria-label={TITLE} style={styles.card}>
            {addresses.map((address, index) => (
              <RadioSelectionItem
                key={address.id}
                showMultiLine
                subtitle={formatNameNumber(address)}
                title={formatAddressWithLandmark({ ...address, landmark: address.landmark ?? '' })}
                isSelected={address === chosen}
                onPress={() => delivery.choose(address.id)}
                hideSeparator={index === addresses.length - 1}
                showEditIcon
                onPressEdit={() => delivery.edit(address)}
              />
            ))}
          </View>
        )}
      </ScrollView>
      <View style={[styles.bottom, { paddingBottom: 12 + bottom }]}>
        <Button title="DONE" disabled={!chosen || isBusy} onPress={delivery.done} />
      </View>
      <Spinner visible={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  card: { ...viewStyles.cardViewStyle, gap: 16, padding: 16 },
  bottom: { paddingTop: 12, paddingHorizontal: 20, backgroundColor: colors.WHITE },
});
