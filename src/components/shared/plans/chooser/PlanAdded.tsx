/*
 * Confirms in one row which price was added to the cart and offers to remove it. It keeps no
 * state: the plan and the removal come from its owner, which stops rendering it once the plan is
 * gone. The confirmation has the role of a status, so that screen readers can announce it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { rupees } from '@/helpers/money';

type PlanAddedProps = { plan: MembershipPlan; onRemove: () => void; style?: StyleProp<ViewStyle> };

/** The plan that is bought along, with a way to do without it. */
export const PlanAdded = ({ plan, onRemove, style }: PlanAddedProps) => (
  <View style={[styles.card, style]}>
    <OrvanaLogo style={styles.logo} resizeMode="contain" />
    <Text role="status" style={styles.text}>
      Plan added to cart!
    </Text>
    <Text style={styles.price}>{rupees(plan.currentSellingPrice)}</Text>
    <TextButton title="REMOVE" onPress={onRemove} />
  </View>
);

/**
 * `flex: 1` on the text takes up the free width and pushes the price and REMOVE to the far end of
 * the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.WHITE,
  },
  text: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, color: colors.SHERPA_BLUE },
  logo: { width: 44, height: 26 },
  price: { ...fonts.IBMPlexSansBold(14), color: colors.SHERPA_BLUE },
});
