/*
 * Shows a visit as one card with the doctor's photo beside it. The component keeps no state: the
 * texts come straight from the appointment, and both amounts are worked out by advanceOf and
 * balanceOf from the price and the payments. Title and Amount are the repeated pieces, a heading
 * with a line under it and a name with its number.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { DoctorPlaceholderImage } from '@/components/ui/icons/DoctorPlaceholderImage';
import { Location } from '@/components/ui/icons/Location';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { ifKnown } from '@/helpers/text';
import { appointmentTime } from '../../changes/model';
import type { AppointmentRecord } from '../../record';
import { advanceOf, balanceOf } from '../model';

/** With whom, when and where a visit is, and what it costs. */
export function VisitCard({ appointment }: { appointment: AppointmentRecord }) {
  // The advance row stays even at 0 here, and an undefined balance, as for a cancelled visit or an
  // unknown price, is written as 0. With a price of 500 and 200 paid the rows read 200 and 300.
  const { displayId, doctorInfo: doctor, appointmentDateTime } = appointment;
  // Undefined for a doctor without hospitals; the Location heading then stays, with an empty text
  // under it.
  const hospital = doctor?.doctorHospital?.[0]?.facility;
  return (
    <View style={styles.block}>
      <View style={styles.card}>
        <Text style={styles.id}>{ifKnown`#${displayId}`}</Text>
        <Separator style={styles.line} />
        <Text style={styles.doctor}>{doctor?.displayName}</Text>
        <Text style={styles.time}>{appointmentTime(appointmentDateTime)}</Text>
        <Title text="Location" mark={<Location />} />
        <Text style={styles.text}>
          {hospital ? `${hospital.streetLine1 ?? ''} ${hospital.city ?? ''}` : ''}
        </Text>
        <Title text="Average Waiting Time" />
        <Text style={styles.text}>40 mins</Text>
        <Title text="Payment" mark={<Text style={styles.invoice}>INVOICE</Text>} />
        <Amount name="Advance Paid" amount={advanceOf(appointment)} />
        <Amount name="Balance Remaining" amount={balanceOf(appointment) ?? 0} />
      </View>
      {doctor?.thumbnailUrl ? (
        <CachedImage source={{ uri: doctor.thumbnailUrl }} resizeMode="contain" style={styles.photo} />
      ) : (
        <DoctorPlaceholderImage resizeMode="contain" style={styles.photo} />
      )}
    </View>
  );
}

/**
 * The row pushes its two children apart, so a mark ends up at the right edge; without one the
 * label stands alone at the left.
 */
const Title = ({ text, mark }: { text: string; mark?: ReactNode }) => (
  <>
    <View style={styles.row}>
      <Text style={styles.label}>{text}</Text>
      {mark}
    </View>
    <Separator style={styles.line} />
  </>
);

/**
 * Prints the number as it is, not through rupees as the Amount of the visit's sections does.
 */
const Amount = ({ name, amount }: { name: string; amount: number }) => (
  <View style={styles.amount}>
    <Text style={styles.text}>{name}</Text>
    <Text style={styles.text}>{amount}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, margin: 20 },
  card: { ...viewStyles.cardViewStyle, flex: 1, padding: 16 },
  photo: { width: 80, height: 80 },
  id: { ...fonts.IBMPlexSansMedium(12), color: colors.TEXT_LIGHT_BLUE },
  line: { marginVertical: 8 },
  doctor: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE },
  time: { ...fonts.IBMPlexSansMedium(14), marginTop: 4, color: colors.SKY_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 20 },
  label: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  invoice: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SKY_BLUE },
  amount: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 4 },
});
