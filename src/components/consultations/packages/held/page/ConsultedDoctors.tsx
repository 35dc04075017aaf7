/*
 * Draws the doctors as tiles in one horizontal strip, under a section header. The list is cut into
 * at most two rows, and a single scroll view holds both, so the rows move together. A tap on a
 * tile hands the whole doctor object back through onPress, so the booking itself is left to the
 * caller and no state is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { DoctorPhoto } from '@/components/ui/DoctorPhoto';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { consultPackages } from '@/config/strings/consultPackages';
import { dateFormatterDDMM } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { inTwoRows, type ConsultedDoctor } from './model';

type ConsultedDoctorsProps = {
  doctors: readonly ConsultedDoctor[];
  onPress: (doctor: ConsultedDoctor) => void;
};

/** Whom the patient has consulted under a package. */
export function ConsultedDoctors({ doctors, onPress }: ConsultedDoctorsProps) {
  // An empty list draws nothing at all, not even the header, so the section can be mounted before
  // any doctor is known.
  if (!doctors.length) return null;
  // Five doctors give three tiles in the upper row and two in the lower, while a single doctor
  // gives one row only. The position serves as the key of a row because rows have no identity of
  // their own; the tiles inside are keyed by the doctor's id.
  return (
    <View style={styles.section}>
      <SectionHeader leftText={consultPackages.consultedDoctor} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.rows}>
        {inTwoRows(doctors).map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map((doctor) => (
              <Tile key={doctor.id} doctor={doctor} onPress={() => onPress(doctor)} />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function Tile({ doctor, onPress }: { doctor: ConsultedDoctor; onPress: () => void }) {
  const { displayName, specialty, consultDetails } = doctor;
  // A doctor without consultation details passes null to the formatter. The label below drops
  // empty parts before joining, so a missing specialty or date leaves no stray comma in what is
  // read aloud.
  const date = ifKnown`${dateFormatterDDMM(consultDetails?.consultDateTime ?? null, 'DD MMM YYYY')}`;
  return (
    <Touchable
      {...generateTestID('button-consultedDoctor')}
      accessibilityLabel={[displayName, specialty?.name, date, common.bookAgain].filter(Boolean).join(', ')}
      opacity={0.7}
      onPress={onPress}
      style={styles.tile}
    >
      <DoctorPhoto address={doctor.photoUrl} size={60} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {displayName}
        </Text>
        <Text numberOfLines={1} style={styles.fact}>
          {specialty?.name}
        </Text>
        <Text style={styles.fact}>{date}</Text>
        <Text style={viewStyles.yellowTextStyle}>{common.bookAgain}</Text>
      </View>
    </Touchable>
  );
}

/**
 * The fixed tile width keeps the tiles of both rows aligned in columns. In the tile style the
 * shared card style is spread first, so that the keys set after it win.
 */
const styles = StyleSheet.create({
  section: { marginVertical: 8 },
  rows: { flexDirection: 'column', gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
  row: { flexDirection: 'row', gap: 12 },
  tile: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: 250,
    padding: 12,
  },
  texts: { flex: 1 },
  name: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  fact: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
});
