/*
 * Lays out what can still be rated of an order, with the button that sends it and the thanks at
 * the end. The answers live in useRatingForm, which also decides which sections are asked; the
 * sections only show them and report changes back. Once the form is thanked, the sheet covers it,
 * and closing that sheet calls leave.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Separator } from '@/components/ui/Separator';
import { colors } from '@/components/ui/theme';
import { CollectorSection } from './CollectorSection';
import type { OrderToRate } from './loads';
import type { TestRatingParams } from './model';
import { OverallSection } from './OverallSection';
import { ThankYouSheet } from './ThankYouSheet';
import { useRatingForm } from './useRatingForm';

type RatingFormProps = { toRate: OrderToRate; params: TestRatingParams };

export function RatingForm({ toRate, params }: RatingFormProps) {
  const form = useRatingForm(toRate, params);
  const { bottom } = useSafeAreaInsets();
  // The line between the sections needs both of them, or it would hang above or below a lone one.
  const { asksOverall, asksCollector } = form;
  return (
    <>
      <FormScrollView bounces={false} style={styles.page}>
        {asksOverall && <OverallSection feedback={form.overall} onChange={form.setOverall} />}
        {asksOverall && asksCollector && <Separator />}
        {asksCollector && (
          <CollectorSection
            collector={toRate.collector}
            feedback={form.collector}
            onChange={form.setCollector}
          />
        )}
      </FormScrollView>
      <View style={[styles.foot, { paddingBottom: 12 + bottom }]}>
        <Button title="SUBMIT FEEDBACK" disabled={!form.canSubmit} onPress={form.submit} />
      </View>
      {form.isThanked && <ThankYouSheet onClose={form.leave} />}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  foot: { paddingHorizontal: 20, paddingTop: 12, backgroundColor: colors.WHITE },
});
