/*
 * Draws one plan as a radio button with its name and an icon for one or several people. The card
 * holds no choice of its own: the parent passes isChosen and changes it in onPress, which keeps a
 * single card marked in the group.
 */
import { StyleSheet } from 'react-native';
import type { ConsultPlan } from '@/api/contentTypes';
import { FamilyPackageIcon } from '@/components/ui/icons/FamilyPackageIcon';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { SingleUserPackageIcon } from '@/components/ui/icons/SingleUserPackageIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type PlanCardProps = { plan: ConsultPlan; isChosen: boolean; onPress: () => void };

export function PlanCard({ plan, isChosen, onPress }: PlanCardProps) {
  // Held in a capitalised variable because JSX takes a lowercase name for a built-in element.
  const Mark = isChosen ? RadioButtonIcon : RadioButtonUnselectedIcon;
  // Just the exact value 'Multiple' gives the family icon; another or an absent type gives the
  // single one.
  const People = plan.PlanType === 'Multiple' ? FamilyPackageIcon : SingleUserPackageIcon;
  return (
    <Touchable
      {...generateTestID(`button-plan-${plan.PlanName ?? ''}`)}
      role="radio"
      aria-checked={isChosen}
      opacity={0.7}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen]}
    >
      <Mark style={styles.icon} />
      <People resizeMode="contain" style={styles.icon} />
      <Text style={styles.name}>{plan.PlanName}</Text>
    </Touchable>
  );
}

/**
 * The border is there in white before the choice, so choosing changes its colour and not the size
 * of the card. The name takes the room left beside the icons and wraps below them when less than
 * 100 remains.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 12,
    minHeight: 52,
    marginTop: 12,
    marginHorizontal: 20,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colors.WHITE,
  },
  chosen: { borderColor: colors.APP_GREEN },
  icon: { width: 24, height: 24 },
  name: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, minWidth: 100, color: colors.SHERPA_BLUE },
});
