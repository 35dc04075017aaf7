/*
 * Asks in a small bubble whether to delete an address and passes the answer on. It keeps no state
 * and neither deletes nor closes anything: whoever renders it has to take it away after NO as well
 * as after YES.
 */
import { StyleSheet, View } from 'react-native';
import { News } from '@/components/ui/News';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';

type AddressDeleteConfirmationPopupProps = { onNo: () => void; onYes: () => void };

/** Lies over the right end of the address that it asks about. */
export const AddressDeleteConfirmationPopup = ({ onNo, onYes }: AddressDeleteConfirmationPopupProps) => (
  <News role="alert" style={styles.bubble}>
    <Text style={styles.heading}>Delete Address?</Text>
    <Text style={styles.text}>{pharmacyStrings.deleteAddressConfirmationMessage}</Text>
    <View style={styles.answers}>
      <TextButton title="NO" onPress={onNo} />
      <TextButton title="YES" onPress={onYes} />
    </View>
  </News>
);

/**
 * The absolute position is measured from the row that holds the bubble. It takes no room in the
 * layout, so it covers part of that row instead of pushing the others down.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: 6,
    right: 12,
    width: 220,
    gap: 6,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
    boxShadow: '0 2px 10px rgba(2, 71, 91, 0.35)',
  },
  heading: { ...fonts.IBMPlexSansSemiBold(14), color: pharmaColors.defaultText },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: pharmaColors.defaultText },
  answers: { flexDirection: 'row', justifyContent: 'flex-end', gap: 32, marginTop: 4 },
});
