/*
 * Shows the doctors from earlier consultations as tiles in a sideways scrolling list, under a
 * heading. useConsultedDoctors supplies the list and keeps it up to date, then it is cut to
 * maxCount and split into one or two rows. A tap runs open, which gathers attributes, posts the
 * event and only then navigates to the doctor's details. The place of a tile in the whole list is
 * worked out from its row, so that both events report the same rank.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import type { Patient } from '@/providers/appCommonValues';
import { useConsultData } from '@/providers/ConsultData';
import { AppRoutes } from '@/common/routes';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { getUTMParams } from '@/helpers/campaign';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { DoctorTile } from './DoctorTile';
import { myConsultedDoctorsClickedWEBEngage, type ConsultedDoctor } from './events';
import { HeadingTitleDescription } from './HeadingTitleDescription';
import { useConsultedDoctors } from './useConsultedDoctors';

type ConsultedDoctorsCardProps = {
  currentPatient: Patient | undefined;
  allCurrentPatients: readonly Patient[];
  /** -1 shows all. */
  maxCount?: number | null;
  sectionTitle?: string;
  navSource?: string;
  /** The page was opened by a link; taps then tell of its campaign. */
  isDeeplink?: boolean;
  /**
   * Called only while isNewConsultHomeScreen is set. ItemRank counts from 1, and ItemCountWidget
   * is the maxCount as given, not the number of tiles drawn.
   */
  onItemClick?: (item: {
    ItemCountWidget?: number | null;
    ItemRank: number;
    ItemTitle?: string | null;
    ItemID?: string | null;
  }) => void;
  /** "Consult Home Screen" has two rows, other pages one. */
  screenName?: string;
};

/** The doctors whom the user knows already. */
export function ConsultedDoctorsCard(props: ConsultedDoctorsCardProps) {
  const { currentPatient: patient, maxCount, sectionTitle, navSource } = props;
  const navigation = useNavigation<Navigation>();
  const { isNewConsultHomeScreen, newConsultHomeTabTitle, otherConsultPackages } = useConsultData();
  const doctors = useConsultedDoctors(patient, navSource);
  // Without doctors the heading goes too, both while nothing is known yet and after an empty
  // answer.
  if (!doctors.length) return null;

  async function open(doctor: ConsultedDoctor, index: number) {
    const attributes: Record<string, unknown> = {};
    // Membership and packages are read at the moment of the tap. On other pages the attributes
    // stay empty and the event carries just its own fields.
    if (isNewConsultHomeScreen) {
      Object.assign(attributes, {
        'Orvana User': holdsMembership(store.getState()) ? 'Yes' : 'No',
        Nav_Source: navSource ?? `${newConsultHomeTabTitle} screen`,
        'Package holder': otherConsultPackages && otherConsultPackages.length ? 'Yes' : 'No',
        'Consult mode selected': newConsultHomeTabTitle,
      });
      props.onItemClick?.({
        ItemCountWidget: maxCount,
        ItemRank: index + 1,
        ItemTitle: doctor.fullName,
        ItemID: doctor.id,
      });
    }
    // Navigation waits for this, so a failure is turned into null: it must not keep the user from
    // the doctor. Spreading null below adds nothing, while a campaign overrides attributes of the
    // same name.
    const campaign = props.isDeeplink ? await getUTMParams().catch(() => null) : null;
    const told = { ...attributes, ...campaign };
    // The index goes out counted from 0, since the sender adds 1 itself.
    myConsultedDoctorsClickedWEBEngage(patient, doctor, props.allCurrentPatients, 'Home Page', told, index);
    navigation.navigate(AppRoutes.DoctorDetails, {
      doctorId: doctor.id,
      cleverTapAppointmentAttributes: { source: 'My Doctors', appointmentCTA: 'NA' },
    });
  }

  const isConsultHome = props.screenName === 'Consult Home Screen';
  const shown = dataToRenderWithMaxCount(doctors, maxCount);
  // On the consult home five doctors give 3 per row, so rows of 3 and 2, and the first tile of the
  // second row has index 1 * 3 + 0 = 3. Elsewhere the first row takes all.
  const perRow = isConsultHome ? Math.ceil(shown.length / 2) : shown.length;
  // The filter drops an empty second row, which would otherwise add a gap below the first.
  const rows = [shown.slice(0, perRow), shown.slice(perRow)].filter((row) => row.length);
  return (
    <View>
      {sectionTitle ? (
        <HeadingTitleDescription title={sectionTitle} />
      ) : (
        <SectionTitleHeader title="My Doctors" />
      )}
      {rows.length > 0 && (
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.rows}
        >
          {rows.map((row, rowIndex) => (
            <View key={rowIndex} style={styles.row}>
              {row.map((doctor, index) => (
                <DoctorTile
                  key={doctor.id ?? index}
                  doctor={doctor}
                  isOnWhite={isConsultHome}
                  onPress={() => void open(doctor, rowIndex * perRow + index)}
                />
              ))}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { flexDirection: 'column', gap: 10, marginTop: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 10 },
});
