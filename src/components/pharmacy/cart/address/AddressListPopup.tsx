/*
 * Lists the saved addresses in a bottom sheet and lets the user choose, add, edit or delete one.
 * The requests and the closing of the sheet belong to the `addresses` object; the state here
 * covers the tapped row and the open question. A spinner lies over the list while that object is
 * busy.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { TextButton } from '@/components/ui/TextButton';
import { fonts } from '@/components/ui/theme';
import { TouchArea } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import type { AddressListPopupProps } from '../sections';
import { reportCartAction } from '../shared/events';
import { useCartPayment } from '../shared/useCartPayment';
import { AddressListItem } from './AddressListItem';

/** The saved addresses, to choose where the cart goes. */
export function AddressListPopup({ addresses }: AddressListPopupProps) {
  const { height } = useWindowDimensions();
  const { healthCredits } = useCartPayment();
  /** The tapped address: the list closes once the cart goes there, or with the message that it cannot. */
  const [chosenId, setChosenId] = useState<string>();
  // Id of the address whose delete question is open. One id for the whole list means one question
  // at a time.
  const [toDelete, setToDelete] = useState<string>();
  const closeBubble = () => setToDelete(undefined);

  // The id is set before the request starts, so the radio mark moves at once instead of waiting
  // for the cart. `isOfCart` still follows the real address of the cart, which therefore cannot be
  // deleted in the meantime. The request is not awaited here.
  function choose(address: SavedAddress) {
    closeBubble();
    reportCartAction('change_address_clicked', healthCredits);
    setChosenId(address.id);
    void addresses.choose(address);
  }

  // Going back first closes an open question and, on the next press, the list. A press on the area
  // around the rows' own buttons closes the question as well.
  return (
    <BottomPopUp
      removeTopIcon
      title={pharmacyStrings.savedAddresses}
      titleStyle={styles.title}
      onPressBack={toDelete ? closeBubble : addresses.closeList}
    >
      <TextButton
        title={pharmacyStrings.addNewAddress}
        testID="addNewAddress"
        onPress={addresses.addAndReport}
        style={styles.add}
      />
      <ScrollView bounces={false} style={[styles.list, { maxHeight: height / 2 - HEADER }]}>
        <TouchArea opacity={1} onPress={closeBubble}>
          {addresses.addresses.map((address) => (
            <AddressListItem
              key={address.id}
              address={address}
              isSelected={address.id === (chosenId ?? addresses.address?.id)}
              isOfCart={address.id === addresses.address?.id}
              isBubbleOpen={address.id === toDelete}
              onChoose={() => choose(address)}
              onEdit={() => addresses.edit(address)}
              onDelete={() => setToDelete(address.id)}
              onKeep={closeBubble}
              onRemove={() => {
                // The question goes first, so it does not stay open over the row during the
                // removal.
                closeBubble();
                void addresses.remove(address);
              }}
            />
          ))}
        </TouchArea>
      </ScrollView>
      <Spinner visible={addresses.isBusy} />
    </BottomPopUp>
  );
}

/**
 * Taken off half the window height to limit the list: a window of 800 leaves 400 - 76 = 324, and
 * longer lists scroll.
 */
const HEADER = 76;

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansSemiBold(15), marginHorizontal: 16, color: pharmaColors.defaultText },
  add: { position: 'absolute', top: 24, right: 16 },
  list: { marginTop: 16 },
});
