/*
 * Shows one of three contents in a popup: the membership is active, a purchase has failed, or the
 * user may activate it with health credits. The purchase itself runs in useActivation, which
 * returns its progress and the membership bought; a purchase made elsewhere arrives through props.
 * Success from either source wins over the other contents. Ways out report to closeModal or lead
 * to the membership details or the subscription cart, with the plan handed over through the store.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { OrvanaLogoBig } from '@/components/ui/icons/OrvanaLogoBig';
import { Overlay } from '@/components/ui/Overlay';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { banner_context } from '@/config/strings/codes';
import { storedDayRead } from '@/helpers/days';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { twoDecimals } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { setDefaultOrvanaPlan, setOrvanaPlanSelected } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { useActivation } from './useActivation';

/**
 * Shared by the failure and the offer, which both lead to payOtherwise.
 */
const OTHER_METHOD = 'USE ANOTHER PAYMENT METHOD';

type OrvanaMembershipActivationProps = {
  visible: boolean;
  /** Told whether the membership counts as active now. */
  closeModal: (isActivated?: boolean) => void;
  /**
   * May be an empty object, so the price and the id of the plan are checked before use.
   */
  defaultOrvanaPlan: Partial<MembershipPlan>;
  healthCredits?: number;
  /** A purchase somewhere else has succeeded. */
  orvanaPaymentDone: boolean;
  /**
   * The end date is of unknown type and is turned into text before it is read as a day.
   */
  orvanaPlanValidity?: { endDate?: unknown } | null;
  /** As a `banner_context`: membership details only report how a purchase ended. */
  from?: string;
  orvanaEventSource?: string;
};

/** Activates the membership with health credits, or tells how a purchase of it has ended. */
export const OrvanaMembershipActivation = memo(function OrvanaMembershipActivation(
  props: OrvanaMembershipActivationProps,
) {
  const { visible, closeModal, defaultOrvanaPlan: plan, healthCredits, orvanaPaymentDone } = props;
  const { orvanaEventSource } = props;
  const navigation = useNavigation<Navigation>();
  const { isLoading, bought, activate } = useActivation(plan);
  // Remembers that a payment succeeded even if the prop turns false again later, so that the popup
  // does not fall back to the offer.
  const [wasPaid, setWasPaid] = useState(orvanaPaymentDone);
  // Set during rendering, so React renders again before the old content is shown. The check of
  // wasPaid is what keeps this from looping.
  if (orvanaPaymentDone && !wasPaid) setWasPaid(true);
  // Has to come after the hooks, which React needs in the same order on each render. A hidden
  // popup that stays mounted also keeps what it knows of a purchase.
  if (!visible) return null;

  const isActivated = wasPaid || Boolean(bought);
  // The membership just bought comes before the validity from the props. The line with the date is
  // left out if what was stored cannot be read as a valid day.
  const endDate = storedDayRead(String(bought?.endDate ?? props.orvanaPlanValidity?.endDate ?? ''));
  // Also used for the credits that remain: 420 credits and a price of 199 give 221. The credits in
  // the props are thus taken as the balance before the purchase, and a missing price counts as 0.
  const price = plan.currentSellingPrice;

  // Reports the membership as active before leaving, so that the popup is closed when the details
  // open.
  function knowMore() {
    closeModal(true);
    navigation.navigate(AppRoutes.MembershipDetails, {
      membershipType: 'ORVANA PLAN',
      comingFrom: 'Orvana Membership Activation Know More CTA',
      orvanaEventSource,
    });
  }

  // Leads to the cart, where the plan can be paid for by other means. The plan goes into the store
  // before the navigation, so the cart can find it there when it opens.
  function payOtherwise() {
    const { subPlanId } = plan;
    // The plan in the store must have an id, while here it may lack one. Without it the store is
    // left alone and the cart still opens.
    if (subPlanId) {
      store.dispatch(setDefaultOrvanaPlan(null));
      store.dispatch(setOrvanaPlanSelected({ ...plan, subPlanId }));
    }
    navigation.navigate(AppRoutes.SubscriptionCart, { orvanaEventSource });
  }

  // The order of the cases counts: a success is checked first, so a user from the membership
  // details sees the failure only if no purchase is known to have succeeded.
  function content() {
    if (isActivated)
      return (
        <>
          <Title text="Orvana Membership Activated!" />
          {endDate.isValid() && <Line text={`Valid till: ${endDate.format('DD MMMM YYYY')}`} />}
          {!!healthCredits && !orvanaPaymentDone && (
            <Line text={`Health Credits remaining: ${twoDecimals(healthCredits - (price ?? 0))}`} />
          )}
          <TextButton title="KNOW MORE" onPress={knowMore} />
          <Button title="RETURN TO HOMEPAGE" onPress={() => closeModal(true)} style={styles.button} />
        </>
      );
    if (props.from === banner_context.MEMBERSHIP_DETAILS)
      return (
        <>
          <Title text="Payment Failed!" />
          <Line text="Error While Upgrading your orvana membership. Please try again or" />
          <TextButton
            title={OTHER_METHOD}
            onPress={() => {
              // Tells the caller that nothing was activated before the cart opens.
              closeModal(false);
              payOtherwise();
            }}
          />
        </>
      );
    // A price of 199 adds "to the amount of 199HC"; with no price, or a price of 0, the sentence
    // ends before the amount.
    const amount = price ? ` to the amount of ${price}HC` : '';
    return (
      <>
        <Title text="Great choice!" />
        <Line text={`We are upgrading you to Orvana with your Health Credits${amount}`} />
        <Button title="SURE! GO AHEAD" onPress={() => void activate()} style={styles.button} />
        <TextButton title={OTHER_METHOD} onPress={payOtherwise} />
      </>
    );
  }

  // The cross is taken away while a purchase runs, and the spinner is drawn after the card. When
  // the cross is there, it passes on whether the membership is active.
  return (
    <Overlay name="Activate your membership" ignoresTaps onClose={() => closeModal()} style={styles.layer}>
      {!isLoading && (
        <Touchable
          {...generateTestID('button-closeActivation')}
          accessibilityLabel="Close"
          onPress={() => closeModal(isActivated)}
          style={styles.close}
        >
          <CrossPopup style={styles.cross} />
        </Touchable>
      )}
      <View style={styles.card}>
        <OrvanaLogoBig style={styles.logo} />
        {content()}
      </View>
      {isLoading && <Spinner />}
    </Overlay>
  );
});

/**
 * Constants below the component that uses them are fine here: they are read when it renders, by
 * which time the whole module has run.
 */
const Title = ({ text }: { text: string }) => (
  <Text role="heading" aria-level={1} style={styles.title}>
    {text}
  </Text>
);

const Line = ({ text }: { text: string }) => <Text style={styles.line}>{text}</Text>;

const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', padding: 24 },
  close: { alignSelf: 'flex-end', marginBottom: 12 },
  cross: { width: 28, height: 28 },
  card: { alignItems: 'center', gap: 12, padding: 24, borderRadius: 10, backgroundColor: colors.WHITE },
  logo: { width: 72, height: 72 },
  title: { ...fonts.IBMPlexSansBold(18), textAlign: 'center', color: colors.LIGHT_BLUE },
  line: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.LIGHT_BLUE },
  button: { width: 220, marginTop: 4 },
});
