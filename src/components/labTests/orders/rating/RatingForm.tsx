import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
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
        {!asksOverall && !asksCollector && <Text style={styles.thanks}>{diagnosticsOrders.thankyouMsg}</Text>}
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
  thanks: {
    ...fonts.IBMPlexSansMedium(14),
    padding: 24,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  foot: { paddingHorizontal: 16, paddingTop: 12, backgroundColor: colors.WHITE },
});
