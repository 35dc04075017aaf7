/*
 * Shows a pencil that opens a small menu with two ways to change who an order is for. Whether it
 * is open is kept here and handed to the popover: the pencil toggles it, the popover's onClose
 * clears it, and choosing an entry closes the menu before the matching action receives the order.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnchoredPopover } from '@/components/ui/AnchoredPopover';
import { EditProfileYellow } from '@/components/ui/icons/EditProfileYellow';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { OrderCardActions } from './actions';
import type { ShownOrder } from './model';

/** Corrects who gets the tests. */
export function PatientMenu({ order, actions }: { order: ShownOrder; actions: OrderCardActions }) {
  const [isOpen, setIsOpen] = useState(false);
  // Each title also serves as React key and test ID, so the two must differ. The const assertion
  // keeps every pair a tuple; without it title and act would share one union type and act could
  // not be called.
  const entries = [
    [diagnosticsOrders.modifyPatient, actions.onPressModifyPatient],
    [diagnosticsOrders.choosePatient, actions.onPressEditPatient],
  ] as const;
  return (
    <AnchoredPopover
      anchor={
        <Touchable
          {...generateTestID('button-editPatient')}
          accessibilityLabel={`Change the patient${ifKnown` of order ${order.displayId}`}`}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        >
          <EditProfileYellow style={styles.pencil} />
        </Touchable>
      }
      isOpen={isOpen}
      onClose={() => setIsOpen(false)}
    >
      <View role="menu" style={styles.menu}>
        {entries.map(([title, act]) => (
          <Touchable
            key={title}
            {...generateTestID(title)}
            role="menuitem"
            onPress={() => {
              // Closing comes first, so the menu is dismissed even if the action throws.
              setIsOpen(false);
              // Both actions are optional; without one the press just closes the menu.
              act?.(order);
            }}
            style={styles.entry}
          >
            <Text style={styles.text}>{title}</Text>
          </Touchable>
        ))}
      </View>
    </AnchoredPopover>
  );
}

const styles = StyleSheet.create({
  pencil: { width: 18, height: 18 },
  menu: { width: 210, paddingVertical: 4 },
  entry: { paddingHorizontal: 16, paddingVertical: 12 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
});
