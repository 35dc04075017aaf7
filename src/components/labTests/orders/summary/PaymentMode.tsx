/*
 * Lists how an order was paid: the main payment, then a row for each offer, then health credits.
 * The credits need both the configuration switch and a defined value, so an amount of 0 still gets
 * its row. Offers are keyed by label, which must therefore be unique within a payment.
 */
import { StyleSheet } from 'react-native';
import { OneVelora } from '@/components/ui/icons/OneVelora';
import { AppConfig } from '@/config/AppConfig';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import type { paymentOf } from './model';
import { PriceRow } from './PriceRow';
import { Section } from './Section';

const { healthCredits, redemmedTxt } = diagnosticsCartPage;

/** How the money was paid, or will be collected. */
export const PaymentMode = ({ payment }: { payment: NonNullable<ReturnType<typeof paymentOf>> }) => (
  <Section title={diagnosticsOrders.paymentMode}>
    <PriceRow label={payment.label} amount={payment.amount} />
    {payment.offers.map(({ label, amount }) => (
      <PriceRow key={label} label={label} amount={amount} />
    ))}
    {AppConfig.Configuration.DIAGNOSTICS_SHOW_HEALTH_CREDITS && payment.credits !== undefined && (
      <PriceRow label={`${healthCredits} ${redemmedTxt}`} amount={payment.credits}>
        <OneVelora style={styles.logo} resizeMode="contain" />
      </PriceRow>
    )}
  </Section>
);

const styles = StyleSheet.create({ logo: { width: 32, height: 20 } });
