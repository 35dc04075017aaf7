/*
 * Shows either what a search found or, without a search, the other specialities to choose from.
 * The results in found are split into groups by kind, and a group without rows is left out. Groups
 * start short; their link sets a flag in the shared consult data, which is read back here at the
 * next render to show the rest. Presses go to the handlers from useResultPresses, which receives
 * the same props.
 */
import { StyleSheet, View } from 'react-native';
import { useConsultData } from '@/providers/ConsultData';
import { consultation } from '@/config/strings/consultations';
import type { Reader } from '@/components/shared/booking/useReader';
import { ResultsFound } from '@/components/ui/ResultsFound';
import { doctorRows, isEmpty, withoutTop, type Found, type Speciality, type TopSpeciality } from './model';
import type { SearchReports } from './reports';
import { ResultGroup } from './ResultGroup';
import { SearchResultCard } from './SearchResultCard';
import { SpecialityRow } from './SpecialityRow';
import { useResultPresses } from './useResultPresses';

type ConsultSearchedResultsProps = {
  reader: Reader;
  reports: SearchReports;
  /** The results, while the user searches. */
  found?: Found;
  /** The specialities to choose from without a search. */
  otherSpecialities?: readonly Speciality[];
  /** The heading over the specialities that a search finds; their number follows it. */
  specialitiesTitle?: string;
  /** The specialities that the screen shows above as tiles. */
  configSpecialities?: readonly TopSpeciality[];
  /**
   * Left undefined, it lets ResultGroup use its own default text.
   */
  viewAll?: string;
  isOnlineConsultMode: boolean;
  /** Where the page does not go by the tab that shows: whether the user looks for a video consult. */
  isVideo?: boolean;
  locationFlagOnlineConsultation?: boolean;
  consultTypeCta?: string;
};

/**
 * Must equal the default visibleDataCount of SearchResultCard, which does the cutting: if this
 * were larger, rows could be hidden with no link to reach them.
 */
const USUAL_ROWS = 2;

export function ConsultSearchedResults(props: ConsultSearchedResultsProps) {
  const { reader, found, configSpecialities } = props;
  const { specialitiesTitle = `${consultation.otherSpecialities} - `, viewAll } = props;
  // Both hooks have to run before the early return below, as React needs the same hooks in the
  // same order on each render.
  const press = useResultPresses(props);
  const data = useConsultData();

  // A missing found means that no search is on. A found without results goes on to the code below,
  // where just the padded container remains.
  if (!found) {
    const shown = withoutTop(props.otherSpecialities ?? [], configSpecialities);
    if (shown.length === 0) return null;
    return (
      <View style={styles.rowsEnd}>
        <ResultGroup title={consultation.otherSpecialities}>
          {shown.map((speciality) => (
            <SpecialityRow
              key={speciality.id}
              speciality={speciality}
              onPress={() => press.pressRow(speciality)}
            />
          ))}
        </ResultGroup>
      </View>
    );
  }

  const { doctors, specialities, procedures, symptoms } = found;
  // This list, and not the found one, decides whether the group appears and whether it gets a
  // link.
  const specialitiesShown = withoutTop(specialities, configSpecialities);
  // Doctors are cut differently: doctorRows gives the number of rows and whether more remain, so
  // their card gets visibleDataCount instead of showAllData.
  const doctorsShown = doctorRows(found, data.showAllSearchedDoctorData);
  // Gives the link's handler, or undefined, which makes ResultGroup drop the link. Three symptoms
  // with the flag unset give a handler, two give none, and once the flag is true neither does.
  // Specialities go by showAllSearchedSymptomsData and symptoms by showAllSearchedSymptoms; mixing
  // up the two would open the wrong group.
  const more = (rows: readonly unknown[], showsAll: boolean, showAll: (all: boolean) => void) =>
    !showsAll && rows.length > USUAL_ROWS ? () => showAll(true) : undefined;

  return (
    <View style={styles.end}>
      {!isEmpty(found) && (
        <ResultsFound count={doctors.length + specialities.length + procedures.length + symptoms.length} />
      )}
      {specialitiesShown.length > 0 && (
        <ResultGroup
          title={`${specialitiesTitle}${specialities.length}`}
          viewAll={viewAll}
          onViewAll={more(
            specialitiesShown,
            data.showAllSearchedSymptomsData,
            data.setShowAllSearchedSymptomsData,
          )}
        >
          <SearchResultCard
            componentName="speciality"
            data={specialitiesShown}
            showAllData={data.showAllSearchedSymptomsData}
            onPressCallback={press.pressSpeciality}
          />
        </ResultGroup>
      )}
      {doctors.length > 0 && (
        <ResultGroup
          title={`Matching Doctors — ${doctors.length}`}
          viewAll={viewAll}
          onViewAll={doctorsShown.hasMore ? () => data.setShowAllSearchedDoctorData(true) : undefined}
        >
          <SearchResultCard
            componentName="doctor"
            data={doctors}
            visibleDataCount={doctorsShown.count}
            onPressCallback={press.pressDoctor}
          />
        </ResultGroup>
      )}
      {procedures.length > 0 && (
        <ResultGroup
          title={`Matching Procedures — ${procedures.length}`}
          viewAll={viewAll}
          onViewAll={more(procedures, data.showAllSearchedProcedures, data.setShowAllSearchedProcedures)}
        >
          <SearchResultCard
            componentName="procedures"
            data={procedures}
            showAllData={data.showAllSearchedProcedures}
            onPressCallback={press.pressProcedure}
          />
        </ResultGroup>
      )}
      {symptoms.length > 0 && (
        <ResultGroup
          title={`Matching Symptoms — ${symptoms.length}`}
          viewAll={viewAll}
          onViewAll={more(symptoms, data.showAllSearchedSymptoms, data.setShowAllSearchedSymptoms)}
        >
          <SearchResultCard
            componentName="symptoms"
            data={symptoms}
            showAllData={data.showAllSearchedSymptoms}
            onPressCallback={press.pressSymptom}
            postSymptomTrackEvent={() => props.reports.trackedSymptoms(reader)}
          />
        </ResultGroup>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { paddingBottom: 16 },
  // Below each row there is as much again.
  rowsEnd: { paddingBottom: 8 },
});
