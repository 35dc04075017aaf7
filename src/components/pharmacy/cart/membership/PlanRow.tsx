/*
 * Draws one plan as a radio option with its price, duration and mark. It holds no state: the
 * parent passes `isSelected`, which drives the mark, the border and what screen readers hear, and
 * learns of a tap through `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import type { ChosenPlan } from '@/components/membership/webView/model';
import { GreenCircleTick } from '@/components/ui/icons/GreenCircleTick';
import { PhrMinusCircleIcon } from '@/components/ui/icons/PhrMinusCircleIcon';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * The parent must keep at most one row selected, as a row knows nothing of its siblings.
 */
type PlanRowProps = { plan: ChosenPlan; isSelected: boolean; onPress: () => void };

export function PlanRow({ plan, isSelected, onPress }: PlanRowProps) {
  const { currentSellingPrice, durationInMonth } = plan;
  const Mark = isSelected ? GreenCircleTick : PhrMinusCircleIcon;
  // A duration of 1 reads "1 month", 3 reads "3 months". The "Popular" tag needs `defaultPack` to
  // be exactly true, so a missing value shows none.
  return (
    <Touchable
      {...generateTestID(`button-plan-${plan.subPlanId}`)}
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected]}
    >
      <Text style={styles.text}>
        <Text style={styles.price}>₹{currentSellingPrice}</Text> for {durationInMonth}{' '}
        {durationInMonth === 1 ? 'month' : 'months'}
      </Text>
      {plan.defaultPack === true && (
        <View style={styles.tag}>
          <Text style={styles.tagText}>Popular</Text>
        </View>
      )}
      <Mark style={styles.mark} />
    </Touchable>
  );
}

/**
 * The border is 1 wide in both states and selection changes just its colour, so the row does not
 * shift when tapped.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.LIGHT_BORDER_COLOR,
  },
  selected: { borderColor: colors.APP_GREEN },
  text: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
  price: fonts.IBMPlexSansBold(16),
  tag: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 6, backgroundColor: colors.BUBBLE_GREEN },
  tagText: { ...fonts.IBMPlexSansSemiBold(11), color: readable.green },
  mark: { width: 20, height: 20 },
});
