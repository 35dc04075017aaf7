/*
 * Draws one plan as a radio button: a disc with its duration turned along the left edge and its
 * price on the face, over a ring that thickens when selected. Everything depends on the props, so
 * the size and the selection are decided by the row around it. A picture from the plan, if there
 * is one, covers the drawn disc but not the texts.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { countOf } from '@/helpers/text';

/** Along the edge of the disc. A slanted text ends too near to it unless it stands a little higher or lower. */
const turnedFor = (months: number, size: number) =>
  months < 10
    ? [{ translateY: size / 25 }, { rotate: '80deg' }]
    : [{ translateY: -size / 16 }, { rotate: '100deg' }];

type PlanDiscProps = {
  plan: MembershipPlan;
  index: number;
  size: number;
  isSelected: boolean;
  onPress: () => void;
};

export function PlanDisc({ plan, index, size, isSelected, onPress }: PlanDiscProps) {
  // An undefined duration counts as 0 and is turned like the short ones. At size 100, 6 months
  // move down by 4 and turn by 80 degrees; 12 months move up by 6.25 and turn by 100.
  const { durationInMonth: months = 0, icon } = plan;
  const price = rupees(plan.currentSellingPrice);
  const duration = countOf(months, 'month');
  // The operator's pictures are made for these colours of the texts; the drawn disc follows them.
  const isDurationWhite = index === 1;
  // The two colours are independent: the duration goes by position, white in the second disc
  // whichever plan that is, and the price goes by the default pack. Reordering the plans therefore
  // changes the first but not the second.
  const isPriceWhite = Boolean(plan.defaultPack);
  // The order of the children is the order of painting: crescent, face, picture, then the texts. A
  // picture placed after the texts would hide them.
  return (
    <Touchable
      {...generateTestID(`button-plan-${plan.subPlanId}`)}
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={`${duration}, ${price}`}
      onPress={onPress}
      style={styles.plan}
    >
      <View style={[styles.disc, { width: size, height: size }]}>
        <View style={[styles.crescent, isDurationWhite && styles.dark]} />
        <View style={[styles.face, isPriceWhite && styles.dark]} />
        {!!icon && <CachedImage source={{ uri: icon }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
        <View style={styles.edge}>
          <Text
            style={[
              styles.duration,
              isSelected && styles.largeDuration,
              isDurationWhite && styles.white,
              { width: size, transform: turnedFor(months, size) },
            ]}
          >
            {duration}
          </Text>
        </View>
        <Text style={[styles.price, isSelected && styles.largePrice, isPriceWhite && styles.white]}>
          {price}
        </Text>
      </View>
      <View style={[styles.ring, isSelected && styles.thickRing]} />
    </Touchable>
  );
}

/**
 * At size 100 the disc is centred at 50 and the face, shifted by 27, at 77. Circles of equal size
 * cross halfway, at 63.5, which is the width of the crescent; changing the shift of the face means
 * changing that width too. The radius of 100 is more than half of the sizes in use, so they stay
 * round.
 */
const styles = StyleSheet.create({
  plan: { alignItems: 'center', gap: 8 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: '20%',
    borderRadius: 100,
    overflow: 'hidden',
  },
  // As far as the two circles cross; the face covers the rest of it.
  crescent: {
    position: 'absolute',
    left: 0,
    width: '63.5%',
    height: '100%',
    backgroundColor: colors.GOLDEN,
  },
  face: {
    position: 'absolute',
    left: '27%',
    width: '100%',
    height: '100%',
    borderRadius: 100,
    backgroundColor: colors.ORANGE_BG,
  },
  dark: { backgroundColor: colors.BLUMINE },
  edge: {
    position: 'absolute',
    left: 0,
    width: '36%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  duration: {
    ...fonts.IBMPlexSansSemiBold(14),
    flexShrink: 0,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  largeDuration: fonts.IBMPlexSansSemiBold(16),
  price: { ...fonts.IBMPlexSansBold(16), color: colors.SHERPA_BLUE },
  largePrice: fonts.IBMPlexSansBold(22),
  white: { color: colors.WHITE },
  ring: { width: 20, height: 20, borderWidth: 2, borderRadius: 10, borderColor: colors.APP_YELLOW },
  thickRing: { borderWidth: 6 },
});
