/*
 * Shows the membership within a page, as one of two cards chosen from the picker's flags. The full
 * card holds the plans, the saving on the consultation and the links; the short one only confirms
 * the plan that was picked. Both get their state and actions from the same `picker`, so a removal
 * in either goes through `picker.remove`, and the next render decides which card is shown.
 */
import { StyleSheet, View } from 'react-native';
import { InfoIconBlue } from '@/components/ui/icons/InfoIconBlue';
import { TickIcon } from '@/components/ui/icons/TickIcon';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { HealthCreditsHint } from './HealthCreditsHint';
import { benefitOf, type OrvanaMembershipPlansProps } from './model';
import { PlanAdded } from './PlanAdded';
import { PlanBlock } from './PlanBlock';
import type { Picker } from './usePicker';

type InlinePlansProps = { picker: Picker; props: OrvanaMembershipPlansProps };

export function InlinePlans({ picker, props }: InlinePlansProps) {
  const { selected, isPreselected, isAutoAdded, isLoading } = picker;
  // The short card needs a selected plan and all three flags false. A plan that is preselected or
  // auto-added keeps the full card, so the other plans stay in reach; after REMOVE there, picking
  // another disc leads to the short card.
  if (selected && !isPreselected && !isAutoAdded && !isLoading)
    return <PlanAdded plan={selected} onRemove={picker.remove} style={props.style} />;
  return (
    <View style={[styles.card, props.style]}>
      <PlanBlock picker={picker} props={props} />
      {!isAutoAdded && <Saving {...props} />}
      <View style={[styles.row, styles.links]}>
        <TextButton title={common.knowMore} onPress={picker.knowMore} />
        {isPreselected && (
          <>
            <View style={styles.separator} />
            <TextButton title="REMOVE" onPress={picker.remove} />
          </>
        )}
      </View>
    </View>
  );
}

/** What the membership saves on this consultation. */
const Saving = (props: OrvanaMembershipPlansProps) => (
  <View style={[styles.row, styles.saving]}>
    <TickIcon style={styles.tick} />
    <View style={styles.savingTexts}>
      <Text style={styles.text}>
        Get <Text style={styles.strong}>{benefitOf(props)}</Text> on this Consult
      </Text>
      {props.cashbackEnabled && (
        <HealthCreditsHint>
          <View style={[styles.row, styles.worth]}>
            <Text style={styles.text}>{common.hcToRupee}</Text>
            <InfoIconBlue style={styles.info} />
          </View>
        </HealthCreditsHint>
      )}
    </View>
  </View>
);

/**
 * `saving` stands after `row` in the style array, so its `flex-start` replaces the centring and
 * the tick stays beside the first line of text when the credits line appears below it.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    paddingVertical: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  links: { flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 12, paddingHorizontal: 16 },
  separator: { width: 1, height: 14, backgroundColor: colors.SEPARATOR_LINE },
  saving: { alignItems: 'flex-start', gap: 8, paddingHorizontal: 16 },
  savingTexts: { flex: 1, alignItems: 'flex-start', gap: 2 },
  tick: { width: 18, height: 18 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  strong: fonts.IBMPlexSansBold(13),
  worth: { gap: 6 },
  info: { width: 14, height: 14 },
});
