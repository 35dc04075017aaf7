/*
 * Draws one colleague as a radio button with name, facts, photo and free time. It holds no state:
 * the parent says whether the card is chosen and hears of a tap through onPress. Missing facts
 * drop out of both the visible text and the spoken label, so neither shows stray separators.
 */
import { StyleSheet, View } from 'react-native';
import { DoctorPhoto } from '@/components/ui/DoctorPhoto';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { photoOf, slotText, type Colleague } from './model';

/**
 * Shared by the photo and the empty box that stands in for it, so the texts are equally wide with
 * and without a photo.
 */
const PHOTO = 40;

type ColleagueCardProps = { doctor: Colleague; isChosen: boolean; onPress: () => void };

export function ColleagueCard({ doctor, isChosen, onPress }: ColleagueCardProps) {
  const name = doctor.doctorFirstName;
  // Needs its capital letter, since JSX takes a lower-case tag for a built-in element.
  const Mark = isChosen ? RadioButtonIcon : RadioButtonUnselectedIcon;
  // A speciality of Cardiology and an experience of 12 give "Cardiology | 12 Yrs"; without the
  // experience it is "Cardiology", and without both it is empty.
  const facts = [doctor.specialityName, doctor.experience && `${doctor.experience} Yrs`]
    .filter(Boolean)
    .join(' | ');
  // Empty without a slot, and then left out of the label too.
  const time = slotText(doctor.availableSlot);
  const photo = photoOf(doctor);
  return (
    <Touchable
      {...generateTestID(`button-${doctor.doctorId}`)}
      accessibilityLabel={[name, facts, time].filter(Boolean).join(', ')}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.row}>
        <Mark />
        <View style={styles.texts}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.facts}>{facts}</Text>
        </View>
        {photo ? <DoctorPhoto address={photo} size={PHOTO} /> : <View style={styles.noPhoto} />}
      </View>
      <Separator />
      <Text style={styles.time}>{time}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  facts: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SKY_BLUE },
  noPhoto: { width: PHOTO, height: PHOTO },
  time: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
