/*
 * Shows the doctor's colleagues as cards in two rows that scroll sideways together, and opens a
 * colleague's profile on a press. The entries come straight from the doctor record, and a doctor
 * without a team gets no section.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { ScrollView } from '@/components/ui/ScrollView';
import { pushed } from '@/helpers/stackActions';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { countOf, ifKnown } from '@/helpers/text';
import { CommonLogEvent } from '@/platform/logging';
import { DoctorCard } from '../card/DoctorCard';
import { SectionLabel } from './Section';

/** Colleagues who work with the doctor, in two rows. */
export function Team({ doctor }: { doctor: DoctorRecord }) {
  const navigation = useNavigation();
  // A card is 50 narrower than the window, so the next one peeks in. On a window of 390 the card
  // takes 340; with 20 of padding before it and a gap of 12 after it, 18 are left for its
  // neighbour.
  const { width } = useWindowDimensions();
  const team = doctor.starTeam ?? [];
  if (!team.length) return null;

  function open(doctorId: string) {
    void CommonLogEvent(AppRoutes.DoctorDetails, 'Login clicked');
    // Pushed, so that the profile of a colleague's colleague does not replace the one that shows.
    navigation.dispatch(pushed(AppRoutes.AssociateDoctorDetails, { doctorId }));
  }

  // Rounding up gives the first row the odd one: five colleagues make three columns, with entries
  // one to three on top and four and five below. A single colleague leaves the second row empty.
  const columns = Math.ceil(team.length / 2);
  return (
    <View>
      <SectionLabel
        text={`${ifKnown`${doctor.displayName}’s `}Team`}
        count={countOf(team.length, 'Doctor')}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.grid}>
        {[team.slice(0, columns), team.slice(columns)].map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map((entry) => {
              const colleague = entry?.associatedDoctor;
              // An entry without an id can't be opened, so it gets no card. The check also narrows
              // the type, which is why `id` is set again in `rowData`.
              if (!colleague?.id) return null;
              return (
                <DoctorCard
                  key={colleague.id}
                  rowData={{
                    ...colleague,
                    id: colleague.id,
                    specialtydisplayName: colleague.specialty?.name,
                  }}
                  displayButton={false}
                  onPress={open}
                  style={[styles.card, { width: width - 50 }]}
                />
              );
            })}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'column', paddingHorizontal: 20 },
  row: { flexDirection: 'row', gap: 12 },
  card: { marginHorizontal: 0 },
});
