import { StyleSheet, View } from 'react-native';
import { InvoiceEmailInput } from '@/components/shared/booking/invoice/InvoiceEmailInput';
import { EmailGray } from '@/components/ui/icons/EmailGray';
import { PdfGray } from '@/components/ui/icons/PdfGray';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultPackages } from '@/config/strings/consultPackages';
import { generateTestID } from '@/helpers/testId';
import { usePackageInvoice } from './usePackageInvoice';

type PackageInvoiceProps = { address?: string | null; onLookAgain: () => void };

/** The two ways to the invoice of a package. */
export function PackageInvoice({ address, onLookAgain }: PackageInvoiceProps) {
  const invoice = usePackageInvoice(address, onLookAgain);
  const { isEntryShown, isBusy } = invoice;
  const emailInvoice = `${consultPackages.emailInvoice}${address ? '' : ' (Not Available)'}`;
  return (
    <>
      <View style={styles.row}>
        <Touchable
          {...generateTestID('button-viewInvoice')}
          accessibilityLabel={consultPackages.viewInvoice}
          aria-busy={isBusy}
          onPress={invoice.view}
          style={styles.action}
        >
          <PdfGray style={styles.icon} />
          <Text style={[styles.label, isBusy && styles.faded]}>{consultPackages.viewInvoice}</Text>
        </Touchable>
        <Touchable
          {...generateTestID('button-emailInvoice')}
          accessibilityLabel={emailInvoice}
          aria-expanded={isEntryShown}
          onPress={invoice.toggleEntry}
          style={styles.action}
        >
          <EmailGray style={styles.icon} />
          <Text style={[styles.label, isEntryShown && styles.faded]}>{emailInvoice}</Text>
        </Touchable>
      </View>
      {isEntryShown && (
        <InvoiceEmailInput
          text={invoice.emailAddress}
          onChangeText={invoice.setEmailAddress}
          isSent={invoice.isSent}
          isSending={invoice.isSending}
          onPressSend={invoice.send}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  icon: { width: 20, height: 20 },
  label: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.TANGERINE_YELLOW },
  faded: { color: colors.TEXT_LIGHT_YELLOW },
});
