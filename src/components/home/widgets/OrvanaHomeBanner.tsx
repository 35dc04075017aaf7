import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useCurrentPatient } from '@/app/providers/patients';
import { AppRoutes } from '@/app/routes';
import { OrvanaTypeCard7 } from '@/components/membership/cards/typeCards';
import { renderOrvanaShimmer } from '@/components/ui/shimmer/membership';
import { colors } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { postOrvanaWEGEvent } from '@/helpers/analytics/membershipEvents';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { HomeNavigation } from '../types';
import { usePlanOnOffer } from './usePlanOnOffer';

/** Offers the membership to who is no member; `comingFrom` is the route that shows it. */
export function OrvanaHomeBanner({ comingFrom }: { comingFrom: string }) {
  const navigation = useNavigation<HomeNavigation>();
  const patient = useCurrentPatient();
  const { orvanaPlanValidity, orvanaSubscriptionId } = useSelector(orvanaMembershipSelector);
  const { isLoading, price, validity } = usePlanOnOffer();

  function buy() {
    postOrvanaWEGEvent(patient, 'New User', 'renew', orvanaPlanValidity, Boolean(orvanaSubscriptionId));
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.ORVANA_LANDING_URL,
      source: comingFrom,
      orvanaEventSource: comingFrom,
      helpButton: true,
    });
  }

  if (isLoading) return <View style={styles.waiting}>{renderOrvanaShimmer()}</View>;
  return (
    <View style={styles.box}>
      <OrvanaTypeCard7 price={price} validity={validity} onButtonPress={buy} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { marginTop: 12, minHeight: 66 },
  box: { marginTop: 12, marginHorizontal: 16, borderRadius: 8, backgroundColor: colors.WHITE },
});
