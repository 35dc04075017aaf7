/*
 * Draws one membership plan as a radio button with its price, its length in months and, for a
 * default pack, a tag. It keeps no state: the parent says whether the plan is chosen and reacts to
 * the press.
 */
import { StyleSheet, View } from 'react-native';
import type { ChosenPlan } from '@/components/membership/webView/model';
import { EmptyCircleIcon } from '@/components/ui/icons/EmptyCircleIcon';
import { GreenCircleTick } from '@/components/ui/icons/GreenCircleTick';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

/**
 * The parent has to see to it that one row at a time has `isChosen`, since a row knows nothing of
 * the others.
 */
type PlanRowProps = { plan: ChosenPlan; isChosen: boolean; onPress: () => void };

export function PlanRow({ plan, isChosen, onPress }: PlanRowProps) {
  // Picked as a component, so both marks get the same size from one style.
  const Mark = isChosen ? GreenCircleTick : EmptyCircleIcon;
  return (
    <Touchable
      {...generateTestID(`button-plan-${plan.subPlanId}`)}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <Text style={styles.text}>
        <Text style={styles.price}>
          {common.Rs}
          {plan.currentSellingPrice}
        </Text>{' '}
        for {plan.durationInMonth} months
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
 * The text takes the free width, which keeps the tag and the mark at the right edge. `chosen`
 * comes later in the style array and changes only the border's colour, so a row keeps its size
 * when it is chosen.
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
  chosen: { borderColor: colors.APP_GREEN },
  text: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
  price: fonts.IBMPlexSansBold(18),
  tag: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.BUTTON_TEAL_BLUE,
  },
  tagText: { ...fonts.IBMPlexSansSemiBold(11), color: colors.WHITE },
  mark: { width: 20, height: 20 },
});
