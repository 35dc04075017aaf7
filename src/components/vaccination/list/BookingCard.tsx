/*
 * Draws one booking of the list as a card that can be pressed as a whole. The head has a face, the
 * name, the number and the status; below it, detailsOf supplies the lines for four small blocks of
 * time, vaccine, site and payment. The card keeps no state and leaves what a press does to its
 * owner.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarBlue } from '@/components/ui/icons/CalendarBlue';
import { FemaleCircleIcon } from '@/components/ui/icons/FemaleCircleIcon';
import { LocationBlue } from '@/components/ui/icons/LocationBlue';
import { MaleCircleIcon } from '@/components/ui/icons/MaleCircleIcon';
import { PaymentIcon } from '@/components/ui/icons/PaymentIcon';
import { SyringSmall } from '@/components/ui/icons/SyringSmall';
import { UserThumbnailIcon } from '@/components/ui/icons/UserThumbnailIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { vaccineBooking } from '@/config/strings/vaccination';
import type { HeldBooking } from '../bookings';
import { standingOf } from '../status';
import { detailsOf, nameIn } from './model';

const faces = { FEMALE: FemaleCircleIcon, MALE: MaleCircleIcon };

type BookingCardProps = { booking: HeldBooking; onPress: () => void };

/**
 * The number is tested with !! because a bare 0 would otherwise be rendered straight into a View,
 * where React Native allows no text outside a Text.
 */
export function BookingCard({ booking, onPress }: BookingCardProps) {
  const { patient_info: person, display_id: number, status } = booking;
  // A gender that is missing or has no entry in faces finds nothing there and falls back to the
  // neutral thumbnail.
  const Face = faces[person?.gender as keyof typeof faces] ?? UserThumbnailIcon;
  const { time, vaccine, site, mode } = detailsOf(booking);
  return (
    <Touchable onPress={onPress} opacity={0.6} style={styles.card}>
      <View style={styles.head}>
        <Face style={styles.face} />
        <View style={styles.person}>
          <Text style={styles.name}>{nameIn(booking)}</Text>
          {!!number && <Text style={styles.text}>{number}</Text>}
        </View>
        <Text style={[styles.status, standingOf(status) === 'cancelled' && styles.cancelled]}>{status}</Text>
      </View>
      <Separator />
      <View style={styles.details}>
        <Detail
          icon={<CalendarBlue style={styles.icon} />}
          title={vaccineBooking.date_and_time_slot}
          lines={time}
        />
        <Detail
          icon={<SyringSmall style={styles.icon} />}
          title={vaccineBooking.vaccine_details}
          lines={vaccine}
        />
        <Detail icon={<LocationBlue style={styles.icon} />} title={vaccineBooking.site} lines={site} />
        <Detail icon={<PaymentIcon style={styles.icon} />} title={vaccineBooking.mode} lines={mode} />
      </View>
      <Text style={styles.link}>{vaccineBooking.view_qr_code_booking_details}</Text>
    </Touchable>
  );
}

type DetailProps = { icon: ReactNode; title: string; lines: (string | null | undefined)[] };

/**
 * Lines that are null, undefined or empty are dropped, so a block may consist of its title alone.
 * Each remaining line is its own key, so the lines of one block have to differ.
 */
const Detail = ({ icon, title, lines }: DetailProps) => (
  <View style={styles.detail}>
    {icon}
    <View style={styles.fill}>
      <Text style={styles.title}>{title}</Text>
      {lines.filter(Boolean).map((line) => (
        <Text key={line} style={styles.text}>
          {line}
        </Text>
      ))}
    </View>
  </View>
);

/**
 * In the head, face, gaps and the least width of the name take 40 + 10 + 70 + 10 = 130, and a
 * status that does not fit beside them wraps to the next row. Each detail starts at half the
 * width: 300 gives two columns of 150, while 200 would give 100, less than the minimum of 120, so
 * they stack. There is no column gap, since two halves and a gap would not fit in one row; the
 * padding on the right keeps them apart.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 12, padding: 16 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  face: { width: 40, height: 40 },
  person: { flex: 1, minWidth: 70 },
  fill: { flex: 1 },
  name: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  status: {
    ...fonts.IBMPlexSansSemiBold(11),
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    color: colors.WHITE,
    backgroundColor: colors.APP_GREEN,
  },
  cancelled: { backgroundColor: '#890000' },
  details: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  detail: { flexDirection: 'row', flexBasis: '50%', flexGrow: 1, gap: 8, minWidth: 120, paddingRight: 8 },
  icon: { width: 18, height: 18 },
  title: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  link: { ...viewStyles.yellowTextStyle, alignSelf: 'flex-end' },
});
