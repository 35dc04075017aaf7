/*
 * Draws the membership offer: a heading with the logo, the savings, a button that puts the plan in
 * the cart or takes it out, and a link to the plan. The card keeps no state; it hands its props on
 * to SavingLines and PlanToggle, and every press goes back to the parent.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ArrowRightYellow } from '@/components/ui/icons/ArrowRightYellow';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { SavingLines, type SavingLinesProps } from '../../plans/SavingLines';
import { PlanToggle, type PlanToggleProps } from './PlanToggle';

/**
 * Built from the props of both children, because the card spreads its own props into them. A prop
 * added to either child becomes a prop of this card too.
 */
export type OrvanaPlanCardProps = PlanToggleProps &
  SavingLinesProps & {
    heading1: string;
    /** What the user pays as a member. */
    toPayPrice: number;
    rightText: string;
    onPressViewPlan: () => void;
    gradiantColor?: readonly [string, string];
    /**
     * Replaces the default card style instead of adding to it, so a caller must bring its own
     * padding, gap and corners.
     */
    gradiantStyle?: StyleProp<ViewStyle>;
    /**
     * Likewise replaces the heading style, including the row direction that puts title and logo
     * side by side.
     */
    outerView?: StyleProp<ViewStyle>;
  };

/** Offers the membership with a lab-test order. */
export function OrvanaPlanCard(props: OrvanaPlanCardProps) {
  // The member price goes to SavingLines only when there is a saving: with a saving of 50 and 450
  // to pay it gets 450, with a saving of 0 it gets undefined. It is set after the spread, so it
  // wins over a price among the props.
  const { heading1, rightText, gradiantColor = ['#FFF6DE', '#FFDDD6'] } = props;
  return (
    <LinearGradientComponent colors={gradiantColor} style={props.gradiantStyle ?? styles.card}>
      <View style={props.outerView ?? styles.heading}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {heading1}
        </Text>
        <OrvanaLogo style={styles.logo} />
      </View>
      <SavingLines {...props} price={props.orvanaSaving > 0 ? props.toPayPrice : undefined} />
      <View style={styles.buttons}>
        <PlanToggle {...props} />
        <Touchable
          {...generateTestID('button-viewPlanCTA')}
          onPress={props.onPressViewPlan}
          style={styles.view}
        >
          <Text style={styles.link}>{rightText}</Text>
          <ArrowRightYellow style={styles.arrow} />
        </Touchable>
      </View>
    </LinearGradientComponent>
  );
}

/**
 * The automatic left margin keeps the link at the right edge, even when PlanToggle draws nothing.
 */
const styles = StyleSheet.create({
  card: { gap: 6, padding: 14, borderRadius: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { ...fonts.IBMPlexSansBold(15), flexShrink: 1, lineHeight: 22, color: colors.SHERPA_BLUE },
  logo: { width: 46, height: 28 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, marginTop: 6 },
  view: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.APP_YELLOW },
  arrow: { width: 20, height: 20 },
});
