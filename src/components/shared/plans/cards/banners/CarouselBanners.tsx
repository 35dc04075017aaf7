/*
 * Shows the operator's banners as a carousel with dots and turns a tap into an action. One
 * filtered list feeds the pages, the dots and the positions told to the page. A tap on a banner
 * goes through press, which reports it and then hands the banner to follow from useBannerAction.
 * That hook navigates by itself but calls back here for the membership sale and the doctor call,
 * whose popups are opened by local state.
 */
import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useAppCommonData } from '@/providers/AppCommonData';
import { MembershipSale } from '../../chooser/MembershipPopups';
import { VaraConnectPopup } from '../../VaraConnectPopup';
import { PageCarousel } from '@/components/ui/PageCarousel';
import { colors } from '@/components/ui/theme';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AUTO_SCROLL_INTERVAL } from '@/config/tables/layout';
import { CommonBugFender } from '@/platform/logging';
import { orvanaMembershipSelector, setOrvanaPlanSelected } from '@/store/orvanaMembership/slice';
import { OrvanaMembershipActivation } from '../../activation/OrvanaMembershipActivation';
import { BannerSlide } from './BannerSlide';
import { doctorCallBenefit, EXHAUSTED } from './doctorCall';
import type { Banner } from './types';
import { useBannerAction } from './useBannerAction';

type CarouselBannersProps = {
  /** The page's own banners; without any those of home show. */
  banners?: readonly Banner[];
  /** A membership was bought just before: that is told at once. */
  orvanaActivated?: boolean;
  /** The user has seen that the membership is active. */
  planActivationCallback?: () => void;
  /** A `banner_context`. */
  from: string;
  source: string;
  orvanaEventSource: string;
  /**
   * The position counts from 1 among the shown banners, and title carries the JSON of the action's
   * meta rather than a heading. Banners without an _id are not reported.
   */
  postHomeBannerEvent?: (position: number, isWelvio: boolean, id?: string, title?: string) => void;
  orvanaPlanValidity?: { endDate?: unknown } | null;
};

/** The banners that the operator has set up for a page. */
export const CarouselBanners = memo(function CarouselBanners(props: CarouselBannersProps) {
  const { from, source, orvanaEventSource, postHomeBannerEvent } = props;
  const dispatch = useDispatch();
  const { bannerData, orvanaSubscription } = useAppCommonData();
  const { orvanaSubscriptionId, membershipPlans } = useSelector(orvanaMembershipSelector);
  const { showVelAlert } = useUIElements();
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState(0);
  // Taken from the prop at mount only, so a later change of orvanaActivated doesn't open the
  // popup.
  const [isActivationShown, setIsActivationShown] = useState(Boolean(props.orvanaActivated));
  const [isUpgrading, setIsUpgrading] = useState(false);
  // Undefined means closed; any string, even an empty one, opens the popup.
  const [benefitId, setBenefitId] = useState<string>();

  const follow = useBannerAction({
    from,
    orvanaEventSource,
    onUpgrade() {
      // Cleared before the sale opens, so that a plan selected earlier isn't carried into it.
      dispatch(setOrvanaPlanSelected(null));
      setIsUpgrading(true);
    },
    onCallDoctor() {
      // With 2 calls left the popup opens under that benefit's id; with 0, or without such a
      // benefit, the alert appears.
      const { id, callsLeft } = doctorCallBenefit(orvanaSubscription);
      if (callsLeft > 0) setBenefitId(id);
      else showVelAlert({ title: 'Hi', description: EXHAUSTED });
    },
  });

  // An empty list from the page counts as its own and shows nothing; only null or undefined falls
  // back to the shared data. Positions are counted after this filter.
  const banners = (props.banners ?? (bannerData as Banner[] | null) ?? []).filter(
    (one) => one.banner_display_type === 'banner',
  );

  // Serves a tap on the banner itself; the button within it calls follow directly and so isn't
  // reported.
  function press(banner: Banner) {
    try {
      const { _id: id, cta_action } = banner;
      // indexOf compares by identity, which works because the carousel is given these same
      // objects.
      if (id) postHomeBannerEvent?.(banners.indexOf(banner) + 1, false, id, JSON.stringify(cta_action?.meta));
      follow(banner);
    } catch (error) {
      // Synchronous failures of the report or the action are logged here instead of being thrown
      // out of the press handler.
      void CommonBugFender('renderVaraSliderItem_onPress', error);
    }
  }

  return (
    <View>
      {banners.length > 0 && (
        <PageCarousel
          data={banners}
          width={width}
          interval={AUTO_SCROLL_INTERVAL}
          onTurn={setShown}
          renderItem={(banner) => (
            <View style={styles.page}>
              <BannerSlide
                banner={banner}
                name={`Offer ${banners.indexOf(banner) + 1} of ${banners.length}`}
                onPress={() => press(banner)}
                onPressButton={() => follow(banner)}
              />
            </View>
          )}
        />
      )}
      {banners.length > 1 && (
        <View style={styles.dots}>
          {banners.map((banner, index) => (
            <View key={banner._id ?? index} style={[styles.dot, index === shown && styles.current]} />
          ))}
        </View>
      )}
      {benefitId !== undefined && (
        <VaraConnectPopup
          benefitId={benefitId}
          userSubscriptionId={orvanaSubscriptionId}
          onClose={() => setBenefitId(undefined)}
        />
      )}
      <MembershipSale
        isOpen={isUpgrading}
        membershipPlans={membershipPlans}
        issue="OrvanaMembershipPlans_GetPlanDetailsByPlanId"
        onClose={() => setIsUpgrading(false)}
        from={from}
        source={source}
        orvanaEventSource={orvanaEventSource}
        activationEventSource="Landing Home Page banners"
      />
      <OrvanaMembershipActivation
        visible={isActivationShown}
        defaultOrvanaPlan={{}}
        orvanaPaymentDone={Boolean(props.orvanaActivated)}
        orvanaPlanValidity={props.orvanaPlanValidity}
        from={from}
        orvanaEventSource="Landing Home Page banners"
        closeModal={(isActivated) => {
          // The popup is hidden whatever the outcome; the page is told only when the membership
          // became active.
          setIsActivationShown(false);
          if (isActivated) props.planActivationCallback?.();
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4, height: 4, marginTop: 8 },
  dot: { width: 6, height: 4, borderRadius: 2, backgroundColor: colors.CAROUSEL_INACTIVE_DOT },
  current: { width: 13, backgroundColor: colors.TURQUOISE_LIGHT_BLUE },
});
