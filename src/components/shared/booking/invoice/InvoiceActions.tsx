import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmailGray } from '@/components/ui/icons/EmailGray';
import { PdfGray } from '@/components/ui/icons/PdfGray';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useCurrentPatient } from '@/providers/patients';
import { InvoiceEmailInput } from './InvoiceEmailInput';
import { useInvoice, type Invoice } from './useInvoice';

/** The two ways to the invoice of a consultation that is paid for. */
export function InvoiceActions({ invoice }: { invoice: Invoice }) {
  const patient = useCurrentPatient();
  const { view, isViewing, send, isSending } = useInvoice(invoice);
  const [isEntryShown, setEntryShown] = useState(false);
  const [emailAddress, setEmailAddress] = useState(patient?.emailAddress ?? '');
  const [isSent, setIsSent] = useState(false);
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Touchable
          {...generateTestID('button-viewInvoice')}
          aria-label="VIEW INVOICE"
          aria-busy={isViewing}
          onPress={view}
          style={styles.action}
        >
          <PdfGray style={styles.icon} />
          <Text {...generateTestID('VIEW INVOICE')} style={[styles.label, isViewing && styles.faded]}>
            VIEW INVOICE
          </Text>
        </Touchable>
        <Touchable
          {...generateTestID('button-emailInvoice')}
          aria-label="EMAIL INVOICE"
          aria-expanded={isEntryShown}
          onPress={() => setEntryShown(!isEntryShown)}
          style={styles.action}
        >
          <EmailGray style={styles.icon} />
          <Text {...generateTestID('EMAIL INVOICE')} style={[styles.label, isEntryShown && styles.faded]}>
            EMAIL INVOICE
          </Text>
        </Touchable>
      </View>
      {isEntryShown && (
        <InvoiceEmailInput
          text={emailAddress}
          onChangeText={setEmailAddress}
          isSent={isSent}
          isSending={isSending}
          onPressSend={() => send(emailAddress, () => setIsSent(true))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  icon: { width: 20, height: 20 },
  label: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.TANGERINE_YELLOW },
  faded: { color: colors.TEXT_LIGHT_YELLOW },
});
