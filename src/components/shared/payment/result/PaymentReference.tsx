/*
 * Shows a payment's reference number and copies it when pressed. The outcome of the copy goes
 * straight into `isCopied`, which shows a short notice, and an effect takes the notice away again
 * after its time.
 */
import { useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Copy } from '@/components/ui/icons/Copy';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { copyText } from '@/platform/clipboard';

const LABEL = 'Payment Ref. Number - ';
const NOTICE_MS = 1000;

type PaymentReferenceProps = PropsWithChildren<{
  /**
   * An empty string counts as no number too, so `none` is copied for it.
   */
  paymentId?: string;
  /** What is copied where there is no number. */
  none?: string;
  /** Centred, with the number below its name. */
  isBelow?: boolean;
}>;

/** The number to ask about the payment with, ready to be copied. `children` stand above the notice that it was. */
export function PaymentReference({ paymentId, none = '', isBelow, children }: PaymentReferenceProps) {
  const [isCopied, setIsCopied] = useState(false);
  // The timer starts only when `isCopied` turns true. A second copy at 800 ms leaves the value as
  // it was, so the notice still goes at 1000 ms. The cleanup stops the timer when the component
  // unmounts.
  useEffect(() => {
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setIsCopied(false), NOTICE_MS);
    return () => clearTimeout(timer);
  }, [isCopied]);

  // `News` stays mounted while its text comes and goes, since a screen reader announces changes
  // inside a status region that is already there.
  return (
    <View style={isBelow ? styles.centred : styles.column}>
      <View style={isBelow ? styles.centred : styles.row}>
        <Text style={styles.text}>{LABEL}</Text>
        <Touchable
          {...generateTestID('button-copy')}
          aria-label={`Copy the payment reference number${ifKnown` ${paymentId}`}`}
          onPress={() => void copyText(paymentId || none).then(setIsCopied)}
          style={styles.row}
        >
          <Text style={styles.text}>{paymentId}</Text>
          <Copy style={styles.icon} />
        </Touchable>
      </View>
      {children}
      <News role="status" style={styles.notice}>
        {isCopied && <Text style={[styles.text, styles.copied]}>Copied</Text>}
      </News>
    </View>
  );
}

/**
 * The notice is positioned absolutely at the bottom edge, so showing it does not move what lies
 * below.
 */
const styles = StyleSheet.create({
  column: { gap: 8 },
  centred: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 4 },
  text: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  icon: { width: 16, height: 16 },
  notice: { position: 'absolute', top: '100%', left: 0, right: 0 },
  copied: {
    ...fonts.IBMPlexSansSemiBold(11),
    // No higher than the padding of the card below it.
    lineHeight: 16,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    color: colors.WHITE,
    backgroundColor: colors.PLATINUM_GREY,
  },
});
