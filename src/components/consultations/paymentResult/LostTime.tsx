/*
 * Replaces the whole result page when the money came in but the time was gone. It explains that
 * the consultation is not booked, that its payment is going back and, if a membership was bought
 * along, that this one stays. It holds no state and sends no request of its own: the page decides
 * that the time is lost and passes in what the checkout knew. From here the user goes home or
 * picks another time with the same doctor.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { PaymentInfo } from '@/components/shared/payment/result/PaymentInfo';
import { StatusBand } from '@/components/shared/payment/result/StatusBand';
import { Button } from '@/components/ui/Button';
import { PaymentFailedIcon } from '@/components/ui/icons/PaymentFailedIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { getDate } from '@/helpers/dates';
import { goToConsultHome, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';

type LostTimeProps = {
  /**
   * Goes on to the choice of a new time, so it has to be the doctor of the lost booking.
   */
  doctorId: string;
  doctorName?: string | null;
  /**
   * The lost time. Without it the sentence has to read well too, which is why the word "at" stands
   * inside the optional part of the text.
   */
  time?: string | null;
  displayId?: string | number | null;
  paymentId?: string;
  /** A membership was paid with the consultation. */
  hasMembership: boolean;
};

/** Shows that the payment has arrived, but that the doctor's time was given to somebody else before. */
export function LostTime({ doctorId, doctorName, time, hasMembership, ...order }: LostTimeProps) {
  // Back does the same as the home button. It is bound only while the screen has the focus, so
  // that it does not catch presses meant for a screen on top.
  useBackPress(useIsFocused(), goToConsultHome);
  return (
    <View style={viewStyles.newContainer}>
      <ScrollView>
        <StatusBand mood="bad">
          <PaymentFailedIcon style={styles.icon} />
          <Text {...generateTestID('notBooked')} role="heading" aria-level={1} style={styles.title}>
            Appointment Not Booked
          </Text>
          <Text {...generateTestID('whyNotBooked')} style={styles.text}>
            {`${doctorName || 'The doctor'} is not free any more${ifKnown` at ${getDate(time ?? null)}`}. Your payment for the consultation is on its way back to you.`}
          </Text>
          {hasMembership && (
            <Text {...generateTestID('membershipStays')} style={styles.text}>
              The membership that you bought with it is yours.
            </Text>
          )}
        </StatusBand>
        <View style={styles.box}>
          <PaymentInfo orderIds={order.displayId} paymentId={order.paymentId} isBoxed />
        </View>
      </ScrollView>
      <View style={styles.ways}>
        <Button title="GO TO HOME" isOutlined onPress={goToConsultHome} style={styles.way} />
        <Button
          title="CHOOSE ANOTHER TIME"
          onPress={() => navigateToScreenWithEmptyStack(AppRoutes.SlotSelection, { doctorId })}
          style={styles.way}
        />
      </View>
    </View>
  );
}

/**
 * The flex of 1 with an automatic width lets the two buttons share the row equally, whatever the
 * length of their titles.
 */
const styles = StyleSheet.create({
  icon: { width: 48, height: 48 },
  title: { ...fonts.IBMPlexSansBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
  box: { margin: 16 },
  ways: { flexDirection: 'row', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  way: { flex: 1, width: 'auto' },
});
