/*
 * Shows the doctor, the time of the online consultation and its fee in three bands of one card.
 * Everything is derived from the props on each render, without state of its own. The bill decides
 * on more than the price: hasMemberPrice also goes to the photo and sets how amounts are written,
 * and isForMember adds the line about the benefit. A press on the text about the doctor leaves for
 * the profile.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { Bill } from '@/components/shared/booking/amounts';
import { AppointmentCalendarIcon } from '@/components/ui/icons/AppointmentCalendarIcon';
import { OnlineAppointmentMarkerIcon } from '@/components/ui/icons/OnlineAppointmentMarkerIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { orvanaDoctors } from '@/config/strings/membership';
import { experienceText, type DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { getConsultDelayMessage } from '@/helpers/consultations/appointments';
import { dateFormatter } from '@/helpers/dates';
import { formatPrice } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { DoctorPhoto } from '../../doctors/card/DoctorPhoto';
import { BillRow } from './BillRow';
import { Price } from './Price';

type DoctorCheckoutCardProps = {
  doctor: DoctorRecord;
  /**
   * The card reads the fee from it, not toPay, so a plan, a coupon or a booking fee does not alter
   * the amount shown here.
   */
  bill: Bill;
  /** When the consultation begins. */
  at: string;
  /**
   * Without this flag delayTime is ignored, even if it is set.
   */
  delayExpected?: boolean;
  /** In minutes. */
  delayTime?: number;
};

/**
 * Names the benefit of a member: cashback where the bill has one, otherwise the discount. With
 * cashback undefined and a memberDiscount of 100 the savings text is filled with 100; with a
 * cashback of 50 the cashback text is filled with 50, whatever the discount is. A cashback of 0
 * still counts as cashback. Only the first {amount} in a text is replaced, so the strings must
 * hold it just once. The card calls this for members only.
 */
const benefitOf = ({ cashback, memberDiscount }: Bill) =>
  cashback === undefined
    ? orvanaDoctors.orvanaSavings.replace('{amount}', formatPrice(memberDiscount))
    : orvanaDoctors.orvanaCashback.replace('{amount}', formatPrice(cashback));

/** With whom the online consultation is, when, and for how much. */
export function DoctorCheckoutCard({ doctor, bill, at, delayExpected, delayTime }: DoctorCheckoutCardProps) {
  // The profile is given the id alone, not the record that this card already holds.
  const navigation = useNavigation<Navigation>();
  // The former price is passed on only if the fee is lower. With equal fees insteadOf stays
  // undefined and Price shows a single amount.
  const { fee, fullFee } = bill;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.facts}>
          <Touchable
            {...generateTestID('button-doctor')}
            accessibilityHint="Opens the profile"
            onPress={() => navigation.navigate(AppRoutes.DoctorDetails, { doctorId: doctor.id })}
          >
            <Text style={styles.name}>{doctor.displayName}</Text>
            <Text style={styles.speciality}>{doctor.specialty?.name}</Text>
            <Text style={styles.line}>{experienceText(doctor.experience)}</Text>
          </Touchable>
          <View style={styles.row}>
            <OnlineAppointmentMarkerIcon resizeMode="contain" style={styles.icon} />
            <Text style={styles.line}>Online Consultation</Text>
          </View>
        </View>
        <DoctorPhoto address={doctor.photoUrl} hasMemberPrice={bill.hasMemberPrice} />
      </View>
      <View style={styles.band}>
        <AppointmentCalendarIcon resizeMode="contain" style={styles.icon} />
        <View style={styles.facts}>
          <Text {...generateTestID('slotTime')} style={styles.time}>
            {dateFormatter(at)}
          </Text>
          {delayExpected && <Text style={styles.line}>{getConsultDelayMessage(at, delayTime)}</Text>}
        </View>
      </View>
      <View style={styles.amount}>
        <BillRow label={common.amountToPay}>
          <Price
            amount={fee}
            insteadOf={fee < fullFee ? fullFee : undefined}
            isPlain={!bill.hasMemberPrice}
          />
        </BillRow>
        {bill.isForMember && <Text style={styles.benefit}>{benefitOf(bill)}</Text>}
      </View>
    </View>
  );
}

/**
 * The style facts serves both the column beside the photo and the one beside the calendar icon.
 * Its minWidth of 100 matters in head, which may wrap: on a narrow screen or with large type the
 * photo moves below the text instead of squeezing it.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, margin: 20 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12, padding: 16 },
  facts: { flex: 1, minWidth: 100, gap: 4 },
  name: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  speciality: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SKY_BLUE },
  line: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.AQUA_BLUE,
  },
  time: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  amount: { padding: 16 },
  benefit: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, textAlign: 'right', color: colors.APP_GREEN },
});
