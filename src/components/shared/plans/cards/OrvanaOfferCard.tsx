/*
 * Shows the price and validity of the plan on offer and opens the landing page of the membership
 * in a web view when pressed. What is drawn comes from usePlanOnOffer alone. The patient, the
 * validity in the store and the membership flag are read only for the analytics event that goes
 * out with the press.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/common/routes';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { colors } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { postOrvanaWEGEvent } from '@/helpers/analytics/membershipEvents';
import { useCurrentPatient } from '@/providers/patients';
import { holdsMembership, orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { OrvanaTypeCard7 } from './typeCards';
import { usePlanOnOffer } from './usePlanOnOffer';

/** What a membership costs, and the way to it. `comingFrom` is the route that shows it. */
export function OrvanaOfferCard({ comingFrom }: { comingFrom: string }) {
  const navigation = useNavigation<HomeNavigation>();
  const patient = useCurrentPatient();
  const { orvanaPlanValidity } = useSelector(orvanaMembershipSelector);
  const isMember = useSelector(holdsMembership);
  const { price, validity } = usePlanOnOffer();

  // Records the press and then navigates. The route that shows the card is passed twice, as the
  // source of the page and as the origin of the event, so both name the same place.
  function buy() {
    postOrvanaWEGEvent(patient, 'New User', 'renew', orvanaPlanValidity, isMember);
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.ORVANA_LANDING_URL,
      source: comingFrom,
      orvanaEventSource: comingFrom,
      helpButton: true,
    });
  }

  return (
    <View style={styles.box}>
      <OrvanaTypeCard7 price={price} validity={validity} onButtonPress={buy} />
    </View>
  );
}

/**
 * The width is a share of the parent, so the card keeps a margin on both sides without a fixed
 * size.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: '93%', marginTop: 12, borderRadius: 8, backgroundColor: colors.WHITE },
});
