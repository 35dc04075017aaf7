/*
 * Draws the offer and the row of plans for both the popup and the inline card, with placeholders
 * while the plans load. Selection is asked of the picker through `isSelected` and changed through
 * `picker.pick`, so nothing about it is stored here. When the selection moves, an effect scrolls
 * the row towards the picked disc. If loading ends without plans, a note on bank payments takes
 * the place of the row.
 */
import { useEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankPaymentNote } from '@/components/shared/payment/BankPaymentNote';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { ScrollView } from '@/components/ui/ScrollView';
import { Block } from '@/components/ui/shimmer/Block';
import { Row } from '@/components/ui/shimmer/holders';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { orvanaDoctors } from '@/config/strings/membership';
import { goods } from '@/helpers/payments/bankPayments';
import { benefitOf, type OrvanaMembershipPlansProps } from './model';
import { PlanDisc } from './PlanDisc';
import type { Picker } from './usePicker';

/**
 * Diameters of the discs. In the popup the picked disc grows from `SMALL` to `PICKED`; inline,
 * each disc keeps `INLINE` whether picked or not.
 */
const SMALL = 100;
const PICKED = 130;
const INLINE = 120;

type PlanBlockProps = { picker: Picker; props: OrvanaMembershipPlansProps };

/** What the membership offers, over its plans. */
export function PlanBlock({ picker, props }: PlanBlockProps) {
  const { plans, isLoading, isSelected } = picker;
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  // It is -1 when nothing is selected; the scroll below turns that into 0, the start of the row.
  const place = plans.findIndex(isSelected);
  // The width of one disc before the picked one. In the popup those are all small, so `PICKED`
  // never enters the sum.
  const step = props.isModal ? SMALL : INLINE;
  // With the fourth plan picked, `place` is 3 and the row scrolls by two discs: 200 in the popup,
  // 240 inline. `isLoading` is a dependency because the row is not mounted during loading; the
  // effect has to run again once the ref is set.
  useEffect(() => {
    // The picked one may lie beyond the edge; what was before it stays in sight as far as there is room.
    row.current?.scrollTo({ x: Math.max(0, place - 1) * step, animated: true });
  }, [place, step, isLoading]);

  if (isLoading) return <Waiting />;
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <OrvanaLogo style={styles.logo} resizeMode="contain" />
        <Offer picker={picker} props={props} />
      </View>
      {plans.length ? (
        <ScrollView
          ref={row}
          horizontal
          role="radiogroup"
          aria-label={orvanaDoctors.orvanaMembershipPlans}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {plans.map((plan, index) => {
            const isPicked = isSelected(plan);
            const modalSize = isPicked ? PICKED : SMALL;
            return (
              <PlanDisc
                key={plan.subPlanId ?? index}
                plan={plan}
                index={index}
                size={props.isModal ? modalSize : INLINE}
                isSelected={isPicked}
                onPress={() => picker.pick(plan)}
              />
            );
          })}
        </ScrollView>
      ) : (
        <BankPaymentNote things={[goods.membership]} />
      )}
    </View>
  );
}

/**
 * Chooses the text by journey first: outside a consultation it is the general offer. Within one,
 * the benefit is named only when the plan was auto-added; otherwise the general consultation text
 * stands, and the inline card names the benefit in its own line.
 */
function Offer({ picker, props }: PlanBlockProps) {
  if (!props.isConsultJourney)
    return (
      <Text style={[styles.offer, styles.small]}>{orvanaDoctors.getOrvanaMembershipOffersDescription}</Text>
    );
  if (!picker.isAutoAdded)
    return <Text style={styles.offer}>{orvanaDoctors.consultOrvanaOfferDescription}</Text>;
  return (
    <Text style={styles.offer}>
      Get <Text style={styles.strong}>{benefitOf(props)}</Text> on this Consult with ORVANA membership and a
      lot more benefits....
    </Text>
  );
}

/**
 * Shares `block`, `head` and `row` with the loaded state, so the row keeps its minimum height of
 * 162 and the plans replace the placeholders with little movement.
 */
const Waiting = () => (
  <View style={styles.block} accessibilityLabel="Loading">
    <View style={styles.head}>
      <Block width="100%" height={34} />
    </View>
    <Row style={[styles.row, styles.waiting]}>
      <Block width={SMALL} height={SMALL} radius={SMALL / 2} />
      <Block width={SMALL} height={SMALL} radius={SMALL / 2} />
      <Block width={SMALL} height={SMALL} radius={SMALL / 2} />
    </Row>
  </View>
);

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  logo: { width: 46, height: 29 },
  offer: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  small: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17 },
  strong: fonts.IBMPlexSansBold(14),
  row: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // As high as with a large disc, so that a pick moves nothing below.
    minHeight: PICKED + 32,
  },
  waiting: { overflow: 'hidden' },
});
