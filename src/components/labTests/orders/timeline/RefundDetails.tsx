/*
 * Draws one block per requested refund: the amount, the transaction number, a notice about the
 * refund, the reason and a foldable list of tests with their prices. Each part stands behind its
 * own check, so a refund that lacks one still shows the others. The checks use `!!` because a bare
 * 0 or empty string would otherwise land in a View, where React Native expects text to be inside
 * Text.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { plainRupees } from '@/helpers/money';
import { FoldRow } from './FoldRow';
import { countOfItems, type Refund } from './model';
import { PricedLine } from './PricedLine';
import { TransactionLine } from './RefundLines';

/**
 * The parent owns the fold. One isOpen and one onToggle serve the whole list, so the test lists of
 * several refunds open and close together.
 */
export type RefundsProps = { refunds: readonly Refund[]; isOpen: boolean; onToggle: () => void };

/** Refunds that were asked for: how much, why and for which tests. */
export const RefundDetails = ({ refunds, isOpen, onToggle }: RefundsProps) =>
  refunds.map(({ txnID, reason, items, amount }) => (
    <View key={txnID} style={styles.refund}>
      {!!amount && <Text style={styles.text}>{`${texts.refundAmount} ${plainRupees(amount)}`}</Text>}
      <TransactionLine txnID={txnID} />
      {!!amount && <Text style={styles.soon}>{texts.amountRefundText}</Text>}
      {!!reason && (
        <Text style={[styles.text, styles.reason]}>
          {texts.refundReason} {reason}
        </Text>
      )}
      {!!items?.length && (
        <>
          <Separator />
          <FoldRow
            testID="refundItems"
            text={`${texts.refundFor} ${countOfItems(items.length)}`}
            isOpen={isOpen}
            onPress={onToggle}
          />
          {isOpen &&
            items.map((item) => (
              <PricedLine key={item?.itemId} text={item?.itemName} amount={plainRupees(item?.price)} />
            ))}
        </>
      )}
    </View>
  ));

const styles = StyleSheet.create({
  refund: { gap: 6 },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  soon: { ...fonts.IBMPlexSansRegular(11), lineHeight: 16, fontStyle: 'italic', color: colors.APP_GREEN },
  reason: { padding: 8, borderRadius: 5, backgroundColor: colors.CARD_BG },
});
