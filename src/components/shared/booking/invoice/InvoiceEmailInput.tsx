/*
 * Shows either an e-mail field with a send button inside it or, once the invoice is sent, a notice
 * with the address. It keeps no state: text and progress come from the parent, and typing and
 * sending are handed back to it.
 */
import { StyleSheet } from 'react-native';
import { SearchSendIcon } from '@/components/ui/icons/SearchSendIcon';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { isSatisfyingEmailRegex } from '@/helpers/validation';

/**
 * Counted in characters: an address of 20 stays on the line of the notice, one of 21 moves to a
 * line of its own.
 */
const LONGEST_ON_ONE_LINE = 20;

type InvoiceEmailInputProps = {
  text: string;
  onChangeText: (text: string) => void;
  isSent: boolean;
  isSending: boolean;
  /**
   * Gets no address, as the parent already holds the text.
   */
  onPressSend: () => void;
};

/** Takes an address for the invoice. Once it is sent there, only that is told. */
export function InvoiceEmailInput({ text, isSent, isSending, ...props }: InvoiceEmailInputProps) {
  if (isSent) {
    const isLong = text.length > LONGEST_ON_ONE_LINE;
    return (
      <Text
        {...generateTestID('invoiceSent')}
        role="status"
        style={isLong ? styles.longNotice : styles.notice}
      >
        {`Invoice has been sent to ${isLong ? '\n ' : ''}${text}!`}
      </Text>
    );
  }
  // Blanks around the address do not block sending; they are trimmed for this check only and stay
  // in the text, so whoever sends it must trim again. A request under way blocks a second one.
  const isReady = isSatisfyingEmailRegex(text.trim()) && !isSending;
  return (
    <TextInputComponent
      value={text}
      onChangeText={props.onChangeText}
      textInputprops={{ accessibilityLabel: 'Email address' }}
      keyboardType="email-address"
      autoCapitalize="none"
      inputStyle={styles.field}
      icon={
        <Touchable
          {...generateTestID('button-sendInvoice')}
          accessibilityLabel="Send the invoice"
          aria-disabled={!isReady}
          aria-busy={isSending}
          disabled={!isReady}
          onPress={props.onPressSend}
          style={!isReady && viewStyles.disabled}
        >
          <SearchSendIcon />
        </Touchable>
      }
    />
  );
}

/**
 * Shared by both notices; the long one needs a smaller line height because it takes two lines.
 */
const notice = { ...fonts.IBMPlexSansMedium(11), color: colors.APP_GREEN };

const styles = StyleSheet.create({
  notice: { ...notice, lineHeight: 30 },
  longNotice: { ...notice, lineHeight: 18, textAlign: 'center' },
  field: { ...fonts.IBMPlexSansMedium(14), paddingRight: 40 },
});
