/*
 * Shows a card with the price and validity of the plan on offer, or a shimmer while these load.
 * Pressing the card reports it and opens the membership's web page. Beside the card sits the sale
 * popup, whose visibility is kept in the Redux store rather than here, so a dispatch from
 * elsewhere can open it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { MembershipSale } from '@/components/consultations/membershipPlans/MembershipPopups';
import { OrvanaTypeCard7 } from '@/components/membership/cards/typeCards';
import { renderOrvanaShimmer } from '@/components/ui/shimmer/membership';
import { colors } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { banner_context } from '@/config/strings/codes';
import { postOrvanaWEGEvent } from '@/helpers/analytics/membershipEvents';
import { orvanaMembershipSelector, setShowOrvanaPlans } from '@/store/orvanaMembership/slice';
import type { HomeNavigation } from '../types';
import { usePlanOnOffer } from './usePlanOnOffer';

/**
 * The route name goes along to the web page, both as its source and as the source for its
 * membership events.
 */
type OrvanaHomeBannerProps = {
  /** The route that shows it. */
  comingFrom: string;
  /** The user has become a member here. */
  onActivated?: () => void;
};

/** Offers the membership to who is no member. Other screens have it show the plans. */
export function OrvanaHomeBanner({ comingFrom, onActivated }: OrvanaHomeBannerProps) {
  const dispatch = useDispatch();
  const navigation = useNavigation<HomeNavigation>();
  const patient = useCurrentPatient();
  const { orvanaPlanValidity, orvanaSubscriptionId, showOrvanaPlans } = useSelector(orvanaMembershipSelector);
  const { isLoading, price, validity } = usePlanOnOffer();

  // The event goes out before the user leaves for the web page. The subscription id is reduced to
  // whether there is one: an empty id counts as false.
  function buy() {
    postOrvanaWEGEvent(patient, 'New User', 'renew', orvanaPlanValidity, Boolean(orvanaSubscriptionId));
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.ORVANA_LANDING_URL,
      source: comingFrom,
      orvanaEventSource: comingFrom,
      helpButton: true,
    });
  }

  // The sale stands outside the choice between shimmer and card, so it can open while the price is
  // still loading. Closing has to dispatch false: the flag in the store is what keeps it open, and
  // local state would not reach it.
  return (
    <>
      {isLoading ? (
        <View style={styles.waiting}>{renderOrvanaShimmer()}</View>
      ) : (
        <View style={styles.box}>
          <OrvanaTypeCard7 price={price} validity={validity} onButtonPress={buy} />
        </View>
      )}
      <MembershipSale
        isOpen={showOrvanaPlans}
        onClose={() => dispatch(setShowOrvanaPlans(false))}
        from={banner_context.HOME}
        source="Consult"
        orvanaEventSource="Landing Home Page banners"
        activationEventSource="Landing Home Page"
        onActivated={onActivated}
      />
    </>
  );
}

/**
 * Both states have the same top margin, and the shimmer keeps a height of at least 66, which
 * limits the jump when the card takes its place.
 */
const styles = StyleSheet.create({
  waiting: { marginTop: 12, minHeight: 66 },
  box: { marginTop: 12, marginHorizontal: 16, borderRadius: 8, backgroundColor: colors.WHITE },
});
