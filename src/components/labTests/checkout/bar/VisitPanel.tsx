import { StyleSheet, View } from 'react-native';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { formatAddressForApi } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import { visitText } from './model';
import type { Address } from '@/helpers/address';
import type { ChosenSlot } from './model';
import type { PlacedVisit } from './model';

export type ReviewOrderBottomBarProps = {
  selectedTimeSlot?: ChosenSlot;
  /** Given only while tests are added to a placed order. */
  modifyOrderDetails?: PlacedVisit;
  selectedAddress?: Address;
  /** Minutes in which the sample collector comes; without them no time is told. */
  phleboMin: number;
  slotDurationInMin?: number;
  /** When the reports come. */
  showReportTat: string;
  /** The key of a text in the settings. */
  infoMessage: string;
  priceToShow?: number;
  /** Rejected samples are collected again. */
  isResampleFlow?: boolean;
  /** The order to which tests are added is paid in cash. */
  isModifyCOD?: boolean;
  disableProceedToPay: boolean;
  onPressProceedtoPay: () => void;
  onPressChangeAddress: () => void;
};

/** Where and when the sample collector comes. */
export function VisitPanel(props: ReviewOrderBottomBarProps) {
  const { selectedTimeSlot, modifyOrderDetails } = props;
  if (!selectedTimeSlot && !modifyOrderDetails) return null;
  const { editSlot, editSlotAddress } = diagnosticsCartPage;
  const edit = (props.isResampleFlow ? editSlot : editSlotAddress).toUpperCase();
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
            <Text style={styles.link}>{edit}</Text>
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
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: colors.TEST_CARD_BUTTOM_BG,
  },
  address: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
  time: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 18, color: readable.green },
  edit: { marginLeft: 'auto' },
  link: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.APP_YELLOW },
});
