/*
 * Lays out a doctor's record as a card: photo, name and brand, facts, fee, languages, place, next
 * times and the booking buttons. What the presses do, the price and the membership come from
 * useDoctorCard; the parts below just draw what they are given and call back. Almost the whole
 * body reacts to a press, while the booking bar lies outside it, so that a press on a button
 * doesn't count as one on the card.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { DoctorLanguage } from '@/components/ui/icons/DoctorLanguage';
import { LocationGrey } from '@/components/ui/icons/LocationGrey';
import { VeloraDoctorIcon } from '@/components/ui/icons/VeloraDoctorIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { generateTestID } from '@/helpers/testId';
import { BookingBar } from './BookingBar';
import { DoctorPhoto } from './DoctorPhoto';
import { Fee } from './Fee';
import { languagesOf } from './model';
import { NextTimes } from './NextTimes';
import { useDoctorCard, type DoctorCardProps } from './useDoctorCard';

/** One doctor, with the price, the next free time and the ways to book. */
export function DoctorCard({ rowData, ...props }: DoctorCardProps) {
  // The hook in Card works on a record, and hooks can't be skipped within a component. So the
  // check for a missing doctor is made here, one level above.
  return rowData ? <Card {...props} rowData={rowData} /> : null;
}

/**
 * The touch area clears the label that its test ID might bring, since a label there would hide the
 * controls inside from a screen reader. Experience is left out when null or undefined, but zero is
 * shown: 0 gives "0 Years Exp.", and both 1 and "1" give "1 Year Exp.".
 */
function Card(props: DoctorCardProps & { rowData: DoctorRecord }) {
  // Setting displayButton to false takes away the next times as well as the booking bar. A
  // platinum doctor loses just the times and keeps the bar. The numberOfLines prop limits the
  // qualification and the place; languages stay on one line.
  const { rowData: doctor, numberOfLines = 1, isPlatinumDoctor, displayButton = true } = props;
  // Callers may pass null, but the parts below take a mode or undefined, so null is turned into
  // undefined here.
  const available = props.availableModes ?? undefined;
  // The same pressCard serves the touch area and the name inside it. A press on the name is taken
  // by the inner button and doesn't reach the outer one, so it runs once.
  const { price, isMember, pressCard, pressButton, invite } = useDoctorCard(props);
  // An empty list joins to an empty string, which drops the whole row along with its icon.
  const languages = languagesOf(doctor).join(', ');

  return (
    <View style={[styles.card, props.style]}>
      {/* Holds controls of its own: to a screen reader and a keyboard the doctor's name is the button. */}
      <TouchArea
        {...generateTestID(`button-doctorCard-${doctor.id}`)}
        accessibilityLabel={undefined}
        onPress={pressCard}
        style={styles.body}
      >
        <View style={styles.top}>
          <DoctorPhoto address={doctor.thumbnailUrl} hasMemberPrice={price.membership !== undefined} />
          <View style={styles.facts}>
            <View style={styles.heading}>
              <Touchable
                accessibilityLabel={doctor.displayName ?? undefined}
                opacity={0.7}
                onPress={pressCard}
                style={styles.nameButton}
              >
                <Text numberOfLines={2} style={styles.name}>
                  {doctor.displayName}
                </Text>
              </Touchable>
              <Brand
                isOwn={doctor.doctorType === 'PAYROLL' || isPlatinumDoctor}
                address={doctor.doctorBrandImage}
              />
            </View>
            <Text
              {...generateTestID(doctor.specialtydisplayName)}
              numberOfLines={2}
              style={styles.speciality}
            >
              {doctor.specialtydisplayName?.toUpperCase()}
            </Text>
            {doctor.experience != null && (
              <Line text={`${doctor.experience} Year${Number(doctor.experience) === 1 ? '' : 's'} Exp.`} />
            )}
            {!!doctor.qualification && <Line text={doctor.qualification} numberOfLines={numberOfLines} />}
          </View>
        </View>
        <Fee price={price} isMember={isMember} onUpgrade={invite} />
        {!!languages && (
          <View style={styles.row}>
            <DoctorLanguage style={styles.icon} />
            <Line text={languages} />
          </View>
        )}
        {!!doctor.doctorfacility && (
          <View style={styles.row}>
            <LocationGrey style={styles.icon} />
            <Line text={doctor.doctorfacility} numberOfLines={numberOfLines} />
          </View>
        )}
        {displayButton && !isPlatinumDoctor && <NextTimes doctor={doctor} available={available} />}
      </TouchArea>
      {displayButton && <BookingBar doctor={doctor} available={available} onPress={pressButton} />}
    </View>
  );
}

/**
 * The own mark wins over a brand picture, so a payroll or platinum doctor with a doctorBrandImage
 * still gets the own mark. With neither, nothing is drawn and the name has the line to itself.
 */
function Brand({ isOwn, address }: { isOwn?: boolean; address?: string | null }) {
  if (isOwn) return <VeloraDoctorIcon resizeMode="contain" style={styles.ownBrand} />;
  return address ? <CachedImage source={{ uri: address }} resizeMode="contain" style={styles.brand} /> : null;
}

/**
 * Cuts its text off after one line unless told otherwise, which keeps cards in a list at a similar
 * height.
 */
const Line = ({ text, numberOfLines = 1 }: { text: string; numberOfLines?: number }) => (
  <Text numberOfLines={numberOfLines} style={styles.line}>
    {text}
  </Text>
);

/**
 * The minimum widths work with the wrapping: the facts drop below the photo once fewer than 130
 * points are left beside it, and the name keeps 65 points next to the brand.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginVertical: 8 },
  body: { padding: 12, gap: 8 },
  // Wraps, so that on an enlarged page the facts stand below the picture.
  top: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  facts: { flex: 1, minWidth: 130, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  nameButton: { flexShrink: 1, minWidth: 65 },
  name: {
    ...fonts.IBMPlexSansSemiBold(16),
    flexShrink: 1,
    lineHeight: 21,
    color: colors.SEARCH_DOCTOR_NAME,
    textTransform: 'capitalize',
  },
  speciality: {
    ...fonts.IBMPlexSansSemiBold(12),
    lineHeight: 16,
    color: colors.SKY_BLUE,
  },
  line: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 16, height: 16 },
  ownBrand: { width: 55, height: 22 },
  brand: { width: 55, height: 22, borderRadius: 4, backgroundColor: colors.WHITE },
});
