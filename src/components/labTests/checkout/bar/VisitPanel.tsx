/*
 * Shows the address and the visit time in the checkout bar, with a link for changing them. A
 * chosen slot or a placed order has to be there, or nothing is drawn. Both go to visitText, which
 * words the time, while the address goes through formatAddressForApi. The panel keeps no state: a
 * press on the link is handed to the parent, and new props bring the new text.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { formatAddressForApi, type Address } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import { visitText, type ChosenSlot, type PlacedVisit } from './visitText';

export type VisitPanelProps = {
  /**
   * Gives way to modifyOrderDetails: with both given, visitText reads the order's time.
   */
  selectedTimeSlot?: ChosenSlot;
  /** Given only while tests are added to a placed order. */
  modifyOrderDetails?: PlacedVisit;
  selectedAddress?: Address;
  /** Minutes in which the sample collector comes; without them no time is told. */
  phleboMin: number;
  /**
   * Left out, visitText falls back to 0 and tells the start alone; 30 turns "09:30 am" into "09:30
   * am - 10:00 am".
   */
  slotDurationInMin?: number;
  /** Rejected samples are collected again. */
  isResampleFlow?: boolean;
  /**
   * Can't be reached while modifyOrderDetails is given, as the link is then not drawn.
   */
  onPressChangeAddress: () => void;
};

const { editSlot, editSlotAddress } = diagnosticsCartPage;

/** Where and when the sample collector comes. */
export function VisitPanel(props: VisitPanelProps) {
  const { selectedTimeSlot, modifyOrderDetails } = props;
  // A slot object without a start time still passes here, and visitText then says "No slot
  // selected".
  if (!selectedTimeSlot && !modifyOrderDetails) return null;
  return (
    <View style={styles.panel}>
      <Text {...generateTestID('APPOINTMENT TIME')} numberOfLines={3} style={styles.address}>
        {formatAddressForApi(props.selectedAddress)}
      </Text>
      <View style={styles.row}>
        {props.phleboMin !== 0 && (
          <Text {...generateTestID('timeSlot')} style={styles.time}>
            {visitText(selectedTimeSlot, modifyOrderDetails, props.slotDurationInMin)}
          </Text>
        )}
        {!modifyOrderDetails && (
          <Touchable
            {...generateTestID('button-editSlotAddress')}
            onPress={props.onPressChangeAddress}
            style={styles.edit}
          >
            <Text style={styles.link}>
              {(props.isResampleFlow ? editSlot : editSlotAddress).toUpperCase()}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 2,
    marginTop: 6,
    paddingHorizontal: 20,
    paddingVertical: 6,
    backgroundColor: colors.TEST_CARD_BUTTOM_BG,
  },
  address: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
  time: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 18, color: colors.APP_GREEN },
  edit: { marginLeft: 'auto' },
  link: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.APP_YELLOW },
});
