/*
 * Shows the plans over a page, with a button that confirms the choice and a cross that refuses it.
 * The picker supplies all behaviour: `refuse` serves the cross as well as the overlay's own
 * closing, so both leave the cart in the same state. The button's title, its plan and whether
 * credits pay for it come from `picker.button`, which keeps the label in step with what a press
 * will do.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orvanaDoctors } from '@/config/strings/membership';
import { useConfiguration } from '@/config/useConfiguration';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import type { OrvanaMembershipPlansProps } from './model';
import { PlanBlock } from './PlanBlock';
import type { Picker } from './usePicker';

type PlansPopupProps = { picker: Picker; props: OrvanaMembershipPlansProps };

export function PlansPopup({ picker, props }: PlansPopupProps) {
  // Without a `plan` in it the button is disabled, so `confirm` cannot be reached by a press
  // before something is chosen.
  const { button } = picker;
  const { ORVANA_STATIC_MONTHLY_SAVINGS } = useConfiguration();
  return (
    <Overlay
      darkness={0.31}
      name={orvanaDoctors.orvanaMembershipPlans}
      ignoresTaps
      onClose={picker.refuse}
      style={styles.layer}
    >
      <Touchable
        {...generateTestID('button-closeMembershipPlans')}
        accessibilityLabel="Close"
        onPress={picker.refuse}
        style={styles.close}
      >
        <CrossPopup />
      </Touchable>
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text role="heading" aria-level={1} style={styles.title}>
            {orvanaDoctors.orvanaMembershipPlans}
          </Text>
          <PlanBlock picker={picker} props={props} />
          <TextButton title="KNOW MORE" onPress={picker.knowMore} />
          <Button
            title={button.title}
            testID="membershipPlans"
            disabled={!button.plan}
            onPress={picker.confirm}
            style={[styles.button, button.paysWithCredits && styles.wide]}
          />
          <Text style={styles.fact}>
            <Text style={styles.strong}>#OrvanaFact:</Text> On an average Orvana members{'\n'}save upto{' '}
            {rupees(ORVANA_STATIC_MONTHLY_SAVINGS)} every month
          </Text>
        </ScrollView>
      </View>
    </Overlay>
  );
}

/**
 * `card` may shrink, so on a low screen its content scrolls inside it while the cross above stays
 * in view. `wide` follows `button` in the array and raises 212 to 230 for payment with credits;
 * the `maxWidth` of `button` still applies, so neither width outgrows the card.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', paddingHorizontal: 18, paddingVertical: 24 },
  close: { alignSelf: 'flex-end', marginBottom: 12 },
  card: { flexShrink: 1, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.WHITE },
  content: { alignItems: 'center', gap: 16, paddingVertical: 20 },
  title: { ...fonts.IBMPlexSansBold(18), textAlign: 'center', color: colors.SHERPA_BLUE },
  button: { width: 212, maxWidth: '100%' },
  wide: { width: 230 },
  fact: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  strong: fonts.IBMPlexSansBold(13),
});
