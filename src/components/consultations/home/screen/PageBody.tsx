import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { FailureCard } from '@/components/ui/FailureCard';
import { colors } from '@/components/ui/theme';
import { consultation } from '@/config/strings/consultations';
import { ConsultSearchedResults } from '../../doctors/search/ConsultSearchedResults';
import { DefaultSearchComponent } from '../../doctors/search/DefaultSearchComponent';
import { postEventClickSelectLocation, postSymptomTrackEvent } from '../../doctors/search/events';
import { usualSpecialities } from '../loads/model';
import { consultHomeReports, postSpecialityClicked } from '../search/events';
import { TabbedSections, type PageBodyProps } from './TabbedSections';

/** The results of a search, what could be searched for, or the tabs with their sections. */
export function PageBody({ home, page }: PageBodyProps) {
  const { search, isInFront } = home;
  // Other screens share the text: while one of them is in front, this page stays as it was.
  const isSearching = isInFront && !search.isIdle;
  if (isSearching && search.isSearching)
    return (
      <ActivityIndicator
        size="large"
        color={colors.APP_GREEN}
        accessibilityLabel="Loading"
        style={styles.body}
      />
    );
  const searched = search.isSearch ? 'results' : 'suggestions';
  const content = isSearching ? searched : 'sections';
  const Content = contents[content];
  return (
    <ScrollView
      // Each begins at its top.
      key={content}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.body}
    >
      <Content home={home} page={page} />
    </ScrollView>
  );
}

function Results({ home: { search }, page }: PageBodyProps) {
  return (
    <>
      {search.hasFailed && (
        <FailureCard text="The search could not be finished." onPress={search.searchAgain} />
      )}
      <ConsultSearchedResults
        reader={page.reader}
        reports={consultHomeReports}
        found={search.found}
        specialitiesTitle={consultation.matchingSpecialities}
        isOnlineConsultMode={page.isOnlineConsultMode}
        locationFlagOnlineConsultation={page.locationFlagOnlineConsultation}
        consultTypeCta={page.params.consultTypeCta}
      />
    </>
  );
}

const Suggestions = ({ home, page: { reader, ...page } }: PageBodyProps) => (
  <DefaultSearchComponent
    topSpecialities={usualSpecialities(home.start.specialities, reader.patient?.gender)}
    isOnlineConsultMode={page.isOnlineConsultMode}
    locationFlagOnlineConsultation={page.locationFlagOnlineConsultation}
    postSymptomTrackEvent={() => postSymptomTrackEvent(reader)}
    postSpecialityEvent={(...speciality) => postSpecialityClicked(reader, ...speciality)}
    postEventClickSelectLocation={(name, id, _screen, placeName) =>
      postEventClickSelectLocation(reader, { name, id }, placeName, page.isOnlineConsultMode)
    }
  />
);

const contents = { results: Results, suggestions: Suggestions, sections: TabbedSections };

const styles = StyleSheet.create({ body: { flex: 1 } });
