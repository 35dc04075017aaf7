/*
 * Shows the buttons that end a booking's page: the invoice, if paid in the app or of payment type
 * COD, and the way home.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { hasInvoice, isPaidInApp, type Booking } from './model';

type FooterProps = { booking: Booking; onDownload: () => void; onGoHome: () => void };

/**
 * Before there is an invoice its button is faded but not disabled, so onDownload has to cope with
 * such a booking.
 */
export const Footer = ({ booking, onDownload, onGoHome }: FooterProps) => (
  <View style={styles.row}>
    {(isPaidInApp(booking) || booking.payment_type === 'COD') && (
      // Pressed too early it says when there will be an invoice.
      <Button
        title="DOWNLOAD INVOICE"
        onPress={onDownload}
        style={[styles.button, !hasInvoice(booking.status) && styles.early]}
      />
    )}
    <Button
      title="GO TO HOMEPAGE"
      disabled={booking.status === 'CANCELLED'}
      onPress={onGoHome}
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, margin: 20 },
  button: { flex: 1, width: undefined },
  early: { opacity: 0.5 },
});
