/*
 * Draws the foot of the order review: a message from the settings, the time of the reports, the
 * visit panel, the total and the button to go on. It computes no prices and decides nothing about
 * the order; the parent supplies the amount, whether the button is disabled and what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { ClockBlue } from '@/components/ui/icons/ClockBlue';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { general } from '@/config/strings/general';
import { diagnostics } from '@/config/strings/labTests';
import { exactRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { VisitPanel, type VisitPanelProps } from './VisitPanel';

/**
 * Includes the props of VisitPanel, since the bar passes all of its own on to it. isResampleFlow,
 * read by titleOf, is not declared here and comes from there.
 */
export type ReviewOrderBottomBarProps = VisitPanelProps & {
  /** When the reports come. */
  showReportTat: string;
  /** The key of a text in the settings. */
  infoMessage: string;
  priceToShow: number;
  /** Tests are added to an order that is paid in cash. */
  isModifyCOD?: boolean;
  disableProceedToPay: boolean;
  onPressProceedtoPay: () => void;
};

function titleOf({ isResampleFlow, isModifyCOD }: ReviewOrderBottomBarProps) {
  // Checked first, so a resample gets this title even if isModifyCOD is set as well.
  if (isResampleFlow) return general.placeOrder;
  return isModifyCOD ? 'PLACE ORDER (COD)' : general.makePayment;
}

/** Where and when the samples are collected, what that costs, and the way on. */
export function ReviewOrderBottomBar(props: ReviewOrderBottomBarProps) {
  const { showReportTat } = props;
  // The inset keeps the button clear of the system's area at the bottom edge: an inset of 34 gives
  // a padding of 42, none gives 8.
  const { bottom } = useSafeAreaInsets();
  // The type allows undefined because infoMessage is a free string, and a key that the settings
  // lack finds no text.
  const messages: Record<string, string | undefined> =
    AppConfig.Configuration.DIAGNOSTICS_CARTPAGE_CONFIGURABLE_MESSAGE;
  // The double negation turns an empty report time into false, which draws nothing; the empty
  // string itself would land in a View, where React Native does not allow bare text.
  return (
    <View>
      <InfoMessage isCard={false} content={messages[props.infoMessage]} containerStyle={styles.message} />
      <View style={[styles.bar, { paddingBottom: 8 + bottom }]}>
        {!!showReportTat && (
          <View style={styles.report}>
            <ClockBlue style={styles.clock} />
            <Text style={styles.reportText}>{showReportTat}</Text>
          </View>
        )}
        <VisitPanel {...props} />
        <View style={styles.row}>
          <View>
            <Text {...generateTestID('priceToShow')} style={styles.price}>
              {exactRupees(props.priceToShow)}
            </Text>
            <Text {...generateTestID('Total Amount')} style={styles.caption}>
              {diagnostics.totalAmountText}
            </Text>
          </View>
          <Button
            title={titleOf(props)}
            disabled={props.disableProceedToPay}
            onPress={props.onPressProceedtoPay}
            style={styles.button}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The message is positioned absolutely, 210 above the lower edge of its parent, and does not move
 * with the bar's height, so check it when the rows change. The button clears its width so that
 * flex can give it the room beside the price.
 */
const styles = StyleSheet.create({
  message: { position: 'absolute', left: 0, right: 0, bottom: 210 },
  bar: { ...viewStyles.shadowStyle, backgroundColor: colors.WHITE },
  report: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20, paddingTop: 6 },
  clock: { width: 16, height: 16 },
  reportText: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 20, paddingTop: 8 },
  price: { ...fonts.IBMPlexSansBold(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  caption: { ...fonts.IBMPlexSansRegular(12), lineHeight: 16, color: colors.SHERPA_BLUE },
  button: { flex: 1, width: undefined },
});
