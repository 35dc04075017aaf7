/*
 * Lays out the facts of a payment under an 'ORDER DETAILS' band: a 'Cancelled' line if asked for,
 * then a date beside the mode of payment. The caller chooses both the date and its title, so the
 * same block can tell of an order or of a refund.
 */
import { StyleSheet, View } from 'react-native';
import { colors, viewStyles } from '@/components/ui/theme';
import { momentOf } from '@/components/shared/payment/records/paymentRecord';
import { StatusText } from '@/components/shared/payment/records/StatusText';

type PaymentOrderDetailsProps = {
  isCancelled?: boolean;
  dateTitle: string;
  date?: string | null;
  mode: string;
};

export const PaymentOrderDetails = ({ isCancelled, ...facts }: PaymentOrderDetailsProps) => (
  <>
    <View style={styles.band}>
      <StatusText testID="ORDER DETAILS" role="heading" aria-level={2} color={colors.ASTRONAUT_BLUE}>
        ORDER DETAILS
      </StatusText>
    </View>
    <View style={styles.card}>
      {isCancelled && (
        <StatusText testID="Cancelled" color={colors.FAILURE_TEXT}>
          Cancelled
        </StatusText>
      )}
      <View style={styles.columns}>
        <Fact title={facts.dateTitle} text={momentOf(facts.date)} />
        <Fact title="Mode of Payment" text={facts.mode} />
      </View>
    </View>
  </>
);

/**
 * The title doubles as test ID, and the text gets it with 'value-' in front: 'Mode of Payment'
 * gives 'value-Mode of Payment'. Rewording a title therefore changes both IDs.
 */
const Fact = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.column}>
    <StatusText testID={title} color={colors.ASTRONAUT_BLUE}>
      {title}
    </StatusText>
    <StatusText testID={`value-${title}`} color={colors.SHADE_CYAN_BLUE}>
      {text}
    </StatusText>
  </View>
);

const styles = StyleSheet.create({
  band: { paddingVertical: 8, paddingHorizontal: 20, backgroundColor: colors.PORCELAIN_GRAY },
  card: { ...viewStyles.cardViewStyle, gap: 8, margin: 20, padding: 16 },
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 2 },
});
