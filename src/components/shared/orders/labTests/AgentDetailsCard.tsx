/*
 * Draws the collector's card and handles a press on its tracking link. The notice is worked out
 * from the collector, the order's status and the page that shows the card; when there is one, a
 * strip below the person shows it and hands its link back here. The link is then checked, the
 * press is recorded, and the link is opened or the failure handled.
 */
import { Linking, StyleSheet, View } from 'react-native';
import { AppRoutes, type RouteName } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { DiagnosticTrackPhleboClicked } from '@/helpers/analytics/labTests/orders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { setBugFenderLog } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import { noticeOf, type Collector } from './collector';
import { CollectorNoticeStrip } from './CollectorNoticeStrip';
import { CollectorPerson } from './CollectorPerson';

type AgentDetailsCardProps = {
  phleboDetailsObject: Collector;
  orderId: string | number;
  orderLevelStatus?: string | null;
  currentPatient?: Patient | null;
  isDiagnosticOrvanaSubscription: boolean;
  /** The page of one order shows less than the list of orders. */
  source: RouteName;
  /**
   * Read on the page of one order alone, where it chooses the card style over the plain frame.
   * Elsewhere the outer view gets `false` as its style, which React Native ignores.
   */
  showCardView?: boolean;
  onPressCallOption: (name: string, mobile: string) => void;
};

/** Who comes to the patient's home for the samples. */
export function AgentDetailsCard(props: AgentDetailsCardProps) {
  const { phleboDetailsObject: collector, source } = props;
  const isOrderPage = source === AppRoutes.TestOrderDetails;
  const notice = noticeOf(collector, props.orderLevelStatus, source);

  // The system is asked about a link only after `mayOpenAddress` has accepted it. A rejected
  // `canOpenURL` counts as false, so the press is still recorded and ends in `fail`.
  const track = async (link: string) => {
    const isOpened = mayOpenAddress(link) && (await Linking.canOpenURL(link).catch(() => false));
    // Goes out before the opening is tried, so `isOpened` carries the result of the checks and not
    // that of `openURL`.
    DiagnosticTrackPhleboClicked({
      orderId: String(props.orderId),
      source: 'My Order',
      patient: props.currentPatient,
      isOpened,
      isMember: props.isDiagnosticOrvanaSubscription,
    });
    // Shared by two paths: a link that did not pass the checks, and one that passed but whose
    // `openURL` rejected.
    const fail = () => {
      setBugFenderLog('FAILED_OPEN_URL', link);
      handleGraphQlError();
    };
    if (isOpened) await Linking.openURL(link).catch(fail);
    else fail();
  };

  return (
    <View style={isOrderPage && (props.showCardView ? viewStyles.cardViewStyle : styles.frame)}>
      <View style={styles.row}>
        <CollectorPerson collector={collector} isOrderPage={isOrderPage} onCall={props.onPressCallOption} />
        {!!collector.phleboOTP && (
          <View style={styles.code}>
            <Text style={styles.codeLabel}>OTP</Text>
            <Text style={styles.codeText}>{collector.phleboOTP}</Text>
          </View>
        )}
      </View>
      {notice && <CollectorNoticeStrip notice={notice} onTrack={(link) => void track(link)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: 'rgba(2, 71, 91, 0.2)', borderRadius: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, padding: 12 },
  code: { alignItems: 'center', minWidth: 52, borderRadius: 5, padding: 6, backgroundColor: colors.CARD_BG },
  codeLabel: { ...fonts.IBMPlexSansMedium(10), color: colors.SHERPA_BLUE },
  codeText: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
