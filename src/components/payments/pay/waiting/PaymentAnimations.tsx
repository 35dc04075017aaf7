/*
 * Draws a picture above a block of text while a payment is being decided. The props go whole to
 * usePaymentWait, which asks for the payment and calls back with the outcome. What comes back to
 * this component is one boolean, and it chooses between the first words and those for a long wait.
 */
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { payment } from '@/config/strings/payments';
import type { PaymentAnimationsProps } from '../../sections';
import { usePaymentWait } from './usePaymentWait';

/**
 * Used for the animation and for the box around it, so the box keeps its room while the animation
 * is still loading and the text below does not jump.
 */
const SIZE = 250;
/**
 * React's lazy needs a module with a default export, and this one has a named export, hence the
 * mapping.
 */
const Processing = lazy(() => import('./Processing').then((module) => ({ default: module.Processing })));

/** Stands in place of the payment screen while the bank decides. */
export function PaymentAnimations(props: PaymentAnimationsProps) {
  const isLong = usePaymentWait(props);
  return (
    <View style={[viewStyles.newContainer, styles.page]}>
      <View style={styles.picture}>
        <Suspense>
          <Processing size={SIZE} />
        </Suspense>
      </View>
      <News role="status" style={styles.texts}>
        {isLong ? (
          <>
            <Line isTitle>{payment.holdOn}</Line>
            <Line>{payment.paymentIsTakingMoreTime}</Line>
            <Line>{payment.checkingWithBank}</Line>
            <Text style={styles.text}>
              {`${payment.mayTakeUpto} `}
              <Text style={styles.strong}>{payment.timeForWait}</Text>
            </Text>
          </>
        ) : (
          <>
            <Line isTitle>{payment.pleaseWait}</Line>
            <Line>{payment.verifyingPaymentWithBank}</Line>
          </>
        )}
      </News>
    </View>
  );
}

/**
 * Takes a plain string, so the line with a bold part in it is built from Text directly.
 */
const Line = ({ children, isTitle }: { children: string; isTitle?: boolean }) => (
  <Text style={isTitle ? styles.title : styles.text}>{children}</Text>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 60, paddingHorizontal: 24 },
  picture: { width: SIZE, height: SIZE },
  texts: { gap: 8, marginTop: 16 },
  title: { ...fonts.IBMPlexSansBold(20), lineHeight: 28, color: colors.SHERPA_BLUE, textAlign: 'center' },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
  strong: { ...fonts.IBMPlexSansBold(14) },
});
