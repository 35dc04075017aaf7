/*
 * Draws two buttons side by side, one to view an invoice and one to have it e-mailed. It keeps no
 * state: the parent says what is busy or open and handles both presses.
 */
import { StyleSheet, View } from 'react-native';
import { EmailGray } from '@/components/ui/icons/EmailGray';
import { PdfGray } from '@/components/ui/icons/PdfGray';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type InvoiceRowProps = {
  /**
   * Fades the label and marks the button as busy, but a press still reaches onView.
   */
  isViewing?: boolean;
  onView: () => void;
  /**
   * Shown and read out in place of 'EMAIL INVOICE'; the test ID of the label keeps that wording
   * whatever is given.
   */
  emailTitle?: string;
  /**
   * Sets aria-expanded on the e-mail button, even where isEmailFaded decides the colour.
   */
  isEntryShown: boolean;
  /** As long as the entry is shown, unless given. */
  isEmailFaded?: boolean;
  /**
   * Called for opening and closing alike, so the parent has to toggle.
   */
  onEmail: () => void;
};

/** The two ways to an invoice: to see it, and to have it sent. */
export const InvoiceRow = ({ emailTitle = 'EMAIL INVOICE', isEmailFaded, ...props }: InvoiceRowProps) => (
  <View style={styles.row}>
    <Touchable
      {...generateTestID('button-viewInvoice')}
      aria-label="VIEW INVOICE"
      aria-busy={props.isViewing}
      onPress={props.onView}
      style={styles.action}
    >
      <PdfGray style={styles.icon} />
      <Text style={[styles.label, props.isViewing && styles.faded]}>VIEW INVOICE</Text>
    </Touchable>
    <Touchable
      {...generateTestID('button-emailInvoice')}
      aria-label={emailTitle}
      aria-expanded={props.isEntryShown}
      onPress={props.onEmail}
      style={[styles.action, styles.email]}
    >
      <EmailGray style={styles.icon} />
      <Text
        {...generateTestID('EMAIL INVOICE')}
        style={[styles.label, (isEmailFaded ?? props.isEntryShown) && styles.faded]}
      >
        {emailTitle}
      </Text>
    </Touchable>
  </View>
);

/**
 * A minimum height instead of a fixed one lets a button grow when its label breaks into two lines,
 * which flexShrink on the label allows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  // A longer title breaks, so that both stay in one row.
  email: { flex: 1, justifyContent: 'flex-end', minWidth: 100 },
  icon: { width: 20, height: 20 },
  label: { ...fonts.IBMPlexSansBold(13), flexShrink: 1, lineHeight: 18, color: colors.TANGERINE_YELLOW },
  faded: { color: colors.TEXT_LIGHT_YELLOW },
});
