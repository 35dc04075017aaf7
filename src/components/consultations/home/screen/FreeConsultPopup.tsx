/*
 * Turns one booked appointment into a confirmation sheet with the doctor, the date, the time and,
 * if a delay is expected, the span in which the call starts. Both the message and the times are
 * worked out anew on each render. The popup holds no state: its two buttons end in the caller's
 * onCloseClicked, and the lower one navigates to the chat room first. Whether the popup goes away
 * is therefore up to whoever renders it.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { ButtonStyles } from '@/components/ui/Button';
import { CalendarBlue } from '@/components/ui/icons/CalendarBlue';
import { ConsultBookedTick } from '@/components/ui/icons/ConsultBookedTick';
import { InfoWhite } from '@/components/ui/icons/InfoWhite';
import { WatchIcon } from '@/components/ui/icons/WatchIcon';
import { WhiteCross } from '@/components/ui/icons/WhiteCross';
import { Sheet } from '@/components/ui/Sheet';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { BookedAppointment } from '../types';

type FreeConsultPopupProps = { appointmentData: BookedAppointment; onCloseClicked: () => void };

/** Acts on the touch itself, which also closes the popup; screen readers only press. */
const onTouch = (act: () => void) => ({ onPressIn: act, onPress: act });

/** Confirms a consultation that needed no payment, and leads to the room where it takes place. */
export function FreeConsultPopup({ appointmentData, onCloseClicked }: FreeConsultPopupProps) {
  const navigation = useNavigation<Navigation>();
  // Minutes from the booked time to the end of the call window: with a delay of 15, an appointment
  // at 10:00 AM shows "10:00 AM - 10:15 AM".
  const { CONSULT_DELAY_MINUTES: delay } = useConfiguration();
  // The date has to be set: dayjs takes undefined for the current moment, and null for an invalid
  // date that prints as "Invalid Date".
  const at = dayjs(appointmentData.appointmentDateTime);
  // ifKnown is used as a template tag, so it receives the name apart from the word "with" and can
  // decide on both together.
  const message = `Your appointment${ifKnown` with ${appointmentData.doctorInfo?.displayName}`} is confirmed:`;

  function enter() {
    navigation.navigate(AppRoutes.ChatRoom, {
      data: appointmentData,
      isSourceAppointmentConfirmationDialog: true,
    });
    // Closing matters here for more than looks: onTouch binds this function to press-in and to
    // press, and a popup still mounted when the finger lifts could run it a second time.
    onCloseClicked();
  }

  // The window shows clock times without a day, so a start at 11:50 PM with a delay of 15 reads
  // "11:50 PM - 12:05 AM". dayjs values are immutable, so adding the delay leaves the times in the
  // rows above as they were.
  return (
    <Sheet name="APPOINTMENT CONFIRMATION" animationType="none" style={styles.sheet}>
      <View style={styles.head}>
        <Text role="heading" aria-level={2} style={styles.title}>
          APPOINTMENT CONFIRMATION
        </Text>
        <Touchable
          {...generateTestID('button-cross')}
          accessibilityLabel="Close"
          {...onTouch(onCloseClicked)}
          style={styles.close}
        >
          <WhiteCross style={styles.cross} />
        </Touchable>
      </View>
      <View style={styles.row}>
        <ConsultBookedTick />
        <Text testID="appointment Details" style={[styles.text, styles.fill]}>
          {message}
        </Text>
      </View>
      <View style={styles.box}>
        <View style={styles.row}>
          <CalendarBlue style={styles.icon} />
          <Text testID="appointment date" style={styles.fact}>
            {at.format('dddd, DD MMMM YYYY')}
          </Text>
        </View>
        <View style={styles.row}>
          <WatchIcon style={styles.icon} />
          <Text testID="appointment time" style={styles.fact}>
            {at.format('hh:mm A')}
          </Text>
        </View>
        <Text style={styles.text}>Doctor will call via audio / video</Text>
      </View>
      {appointmentData.isDelayExpected && (
        <View style={[styles.row, styles.delay]}>
          <InfoWhite style={styles.icon} />
          <Text testID="callInfo" style={[styles.text, styles.fill, styles.onGreen]}>
            {`Your call will start between ${at.format('hh:mm A')} - ${at.add(delay, 'minute').format('hh:mm A')}`}
          </Text>
        </View>
      )}
      <Touchable
        {...generateTestID('button-GO TO CONSULT ROOM')}
        {...onTouch(enter)}
        style={[ButtonStyles.containerStyles, styles.button]}
      >
        <Text style={ButtonStyles.titleTextStyle}>GO TO CONSULT ROOM</Text>
      </Touchable>
    </Sheet>
  );
}

/**
 * The radius of the close button is half its 24 by 24 size, which makes it a circle. In a style
 * array the later entry wins, so onGreen has to stand after text to replace its colour.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...fonts.IBMPlexSansBold(14), color: colors.LIGHT_BLUE },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.LIGHT_BLUE,
  },
  cross: { width: 10, height: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.LIGHT_BLUE },
  box: { gap: 10, padding: 12, borderRadius: 8, backgroundColor: colors.ICE_BERG_FLAT },
  icon: { width: 20, height: 20 },
  fact: { ...fonts.IBMPlexSansSemiBold(14), color: colors.LIGHT_BLUE },
  delay: { padding: 10, borderRadius: 8, backgroundColor: colors.APP_GREEN },
  onGreen: { color: colors.WHITE },
  button: { alignSelf: 'flex-end', width: 200, backgroundColor: colors.APP_YELLOW },
});
