/*
 * Builds up to three titled groups of picture cards and may slip a symptom tracker card in after
 * the third card of a group. Doctors and past searches come from the shared consult data, the
 * specialities from a prop. trackerPlaces gets the list sizes and answers which groups are offered
 * the tracker; Cards then does the placing. Presses go to the handlers from useDefaultSearch.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConsultData } from '@/providers/ConsultData';
import { SectionHeaderComponent } from '@/components/ui/SectionHeaderComponent';
import { colors } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { useConfiguration } from '@/config/useConfiguration';
import { trackerPlaces, type KnownDoctor, type PastSearch } from './model';
import { PictureCard } from './PictureCard';
import { SymptomTrackerCard } from './SymptomTrackerCard';
import { useDefaultSearch, type DefaultSearchComponentProps } from './useDefaultSearch';

/** Doctors, past searches and specialities that are offered before the user has typed anything. */
export function DefaultSearchComponent(props: DefaultSearchComponentProps) {
  const data = useConsultData();
  const doctors = data.consultedDoctors as KnownDoctor[];
  // Null means that the list is not known yet. It is drawn like an empty list, but trackerPlaces
  // is told the difference through isSearchesListKnown.
  const searches = (data.pastSearches ?? []) as PastSearch[];
  // On the new home screen the group of specialities is dropped, and trackerPlaces counts none.
  const specialities = data.isNewConsultHomeScreen ? [] : props.topSpecialities;
  const press = useDefaultSearch(props);
  const hasTracker = trackerPlaces({
    doctors: doctors.length,
    searches: searches.length,
    specialities: specialities.length,
    isSearchesListKnown: data.pastSearches !== null,
  });
  const { SYMPTOM_TRACKER_VISIBILITY } = useConfiguration();
  // Falsy when the setting is off; then no group shows the tracker, whatever trackerPlaces
  // answers.
  const tracker = SYMPTOM_TRACKER_VISIBILITY && (
    <SymptomTrackerCard onPressTrack={props.postSymptomTrackEvent} />
  );

  return (
    <View style={styles.area}>
      <Cards title={common.consultedDoctors} afterThird={hasTracker.doctors && tracker}>
        {doctors.map((doctor) => (
          <PictureCard
            key={doctor.id ?? doctor.typeId}
            picture={doctor.photoUrl}
            fills
            name={doctor.displayName}
            detail={doctor.specialty?.name?.toUpperCase()}
            onPress={() => press.pressDoctor(doctor)}
          />
        ))}
      </Cards>
      <Cards title={common.pastSearches} afterThird={hasTracker.searches && tracker}>
        {searches.map((search, index) => (
          <PictureCard
            key={`${search.searchType} ${search.typeId ?? index}`}
            picture={search.image}
            name={search.name}
            detail={search.searchType === 'DOCTOR' ? search.specialty?.toUpperCase() : search.symptoms}
            onPress={() => press.pressSearch(search)}
          />
        ))}
      </Cards>
      <Cards title={common.topSpecialities} afterThird={hasTracker.specialities && tracker}>
        {specialities.map((speciality) => (
          <PictureCard
            key={speciality.id}
            picture={speciality.image}
            name={speciality.name}
            detail={speciality.symptoms}
            onPress={() => press.pressSpeciality(speciality)}
          />
        ))}
      </Cards>
    </View>
  );
}

type CardsProps = { title: string; afterThird: ReactNode; children: ReactNode[] };

/**
 * An empty list yields false, so its title is not drawn either. The children must stay one mapped
 * array: with a second child in the JSX, length and index would count expressions instead of
 * cards. Index 2 is the third card, so a group of two shows no tracker even when it is offered
 * one.
 */
const Cards = ({ title, afterThird, children }: CardsProps) =>
  children.length > 0 && (
    <View>
      <SectionHeaderComponent sectionTitle={title} />
      <View style={styles.cards}>
        {children.map((card, index) => (
          <Fragment key={index}>
            {card}
            {index === 2 && afterThird}
          </Fragment>
        ))}
      </View>
    </View>
  );

const styles = StyleSheet.create({
  area: { paddingBottom: 24, backgroundColor: colors.WHITE },
  cards: { gap: 8, marginHorizontal: 20 },
});
