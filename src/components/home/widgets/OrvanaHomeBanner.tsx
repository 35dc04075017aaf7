import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useCurrentPatient } from '@/app/providers/patients';
import { AppRoutes } from '@/app/routes';
import { OrvanaTypeCard7 } from '@/components/membership/cards/typeCards';
import { colors } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { postOrvanaWEGEvent } from '@/helpers/analytics/membershipEvents';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { HomeNavigation } from '../types';

type Plan = { price?: number | null; durationInMonth?: number | null };

/** Offers the membership to who is no member; `comingFrom` is the route that shows it. */
export function OrvanaHomeBanner({ comingFrom }: { comingFrom: string }) {
  const navigation = useNavigation<HomeNavigation>();
  const patient = useCurrentPatient();
  const { membershipPlans, orvanaPlanValidity, orvanaSubscriptionId } = useSelector(orvanaMembershipSelector);
  const plan: Plan | undefined = membershipPlans.length
    ? (membershipPlans[1] as Plan | undefined)
    : { price: 199, durationInMonth: 6 };

  function buy() {
    postOrvanaWEGEvent(patient, 'New User', 'renew', orvanaPlanValidity, Boolean(orvanaSubscriptionId));
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.ORVANA_LANDING_URL,
      source: comingFrom,
      orvanaEventSource: comingFrom,
      helpButton: true,
    });
  }

  return (
    <View style={styles.box}>
      <OrvanaTypeCard7 price={plan?.price} validity={plan?.durationInMonth} onButtonPress={buy} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 12, marginHorizontal: 16, borderRadius: 8, backgroundColor: colors.WHITE },
});
