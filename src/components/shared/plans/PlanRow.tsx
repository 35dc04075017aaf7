/*
 * Draws one membership plan as a radio button: its price and duration, a tag if it is the default
 * pack, and a mark at the end. It keeps no state of its own. The caller says through isChosen
 * whether the row is the chosen one and hears of a press through onPress, so keeping a single row
 * chosen in a list is the caller's task.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { GreenCircleTick } from '@/components/ui/icons/GreenCircleTick';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { plainRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

type PlanRowProps = {
  plan: MembershipPlan;
  /** Such as "3 months". */
  duration: string;
  /**
   * Drives the mark, the checked state for screen readers and the border colour together, so that
   * the three cannot disagree.
   */
  isChosen: boolean;
  /** Stands where the tick of the chosen plan is. */
  OtherMark: ComponentType<{ style?: StyleProp<ImageStyle> }>;
  onPress: () => void;
};

/** One of the memberships for sale, in a list of which one is chosen. */
export function PlanRow({ plan, duration, isChosen, OtherMark, onPress }: PlanRowProps) {
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
  // variable. Either mark gets the same 20 by 20 style, so nothing shifts when the choice moves.
  const Mark = isChosen ? GreenCircleTick : OtherMark;
  return (
    <Touchable
      {...generateTestID(`button-plan-${plan.subPlanId}`)}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <Text style={styles.text}>
        <Text style={styles.price}>{plainRupees(plan.currentSellingPrice)}</Text> for {duration}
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
 * Rows have a minimum height and may wrap, so a long duration beside the tag makes the row taller
 * instead of cutting it off. The chosen style changes the colour of the border but not its width,
 * which keeps the content in place.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 10,
    minHeight: 50,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.LIGHT_BORDER_COLOR,
  },
  chosen: { borderColor: colors.APP_GREEN },
  text: { ...fonts.IBMPlexSansMedium(14), flex: 1, minWidth: 70, color: colors.SHERPA_BLUE },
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
