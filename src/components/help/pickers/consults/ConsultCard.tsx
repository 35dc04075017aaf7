/*
 * Draws one appointment: its date in a corner, the doctor's photo beside the texts, and a bar at
 * the foot that asks for help. `textsOf` turns the record into the texts shown, and parts without
 * a text are left out. Only the bar can be pressed, and it calls `onPressHelp` without arguments,
 * so the parent has to bind the appointment.
 */
import { StyleSheet, View } from 'react-native';
import { DoctorPhoto } from '@/components/ui/DoctorPhoto';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { textsOf, type Consult } from './model';

/**
 * Shared by the visible text and the spoken label, so the two cannot drift apart.
 */
const TYPE = 'Consult Type:';
const HELP = general.help.toUpperCase();

/** An appointment that the user may need help with. */
export function ConsultCard({ consult, onPressHelp }: { consult: Consult; onPressHelp: () => void }) {
  const { displayId, doctorInfo } = consult;
  // `date`, `speciality` and `place` may be empty. The `!!` before each turns an empty text into
  // false, which draws nothing, where a bare empty string would end up outside a `Text`.
  const { date, speciality, place, kind } = textsOf(consult);
  // The number is compared with null instead, so a `displayId` of 0 would still show as "#0". The
  // bar's label joins its three texts and adds the number, which tells apart the bars of several
  // cards with the same kind of consult.
  return (
    <View style={styles.card}>
      {!!date && <Text style={styles.date}>{date}</Text>}
      <View style={styles.row}>
        <DoctorPhoto address={doctorInfo?.thumbnailUrl} size={50} />
        <View style={styles.texts}>
          {displayId != null && <Text style={styles.text}>{`#${displayId}`}</Text>}
          <Text style={styles.name}>{doctorInfo?.displayName}</Text>
          {!!speciality && <Text style={styles.text}>{speciality}</Text>}
          {!!place && <Text style={styles.text}>{place}</Text>}
        </View>
      </View>
      <Touchable
        {...generateTestID('button-consultHelp')}
        accessibilityLabel={`${TYPE} ${kind} ${HELP}${ifKnown`, #${displayId}`}`}
        onPress={onPressHelp}
        style={styles.help}
      >
        <Text style={styles.text}>{TYPE}</Text>
        <Text style={styles.kind}>{kind}</Text>
        <Text style={viewStyles.yellowTextStyle}>{HELP}</Text>
      </Touchable>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the date's background to the rounded corner of the card. `minWidth`
 * and `flexWrap` decide when the texts move below the photo: padding 32, photo 50, gap 12 and
 * texts 100 need a row of 194, and a narrower one wraps.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginVertical: 8, overflow: 'hidden' },
  date: {
    ...fonts.IBMPlexSansSemiBold(12),
    alignSelf: 'flex-end',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderBottomLeftRadius: 10,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.LIGHT_BLUE_BG,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 16, paddingTop: 4 },
  // On enlarged pages the photo stands above them.
  texts: { flex: 1, gap: 2, minWidth: 100 },
  name: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  help: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingHorizontal: 16 },
  kind: { ...fonts.IBMPlexSansMedium(12), flex: 1, color: colors.SHERPA_BLUE },
});
