/*
 * Puts a search field above three alternative contents: a loading sign during a search, past
 * searches and top specialities while the empty field has focus, and otherwise the results or the
 * remaining specialities. The search hook owns the text and the focus, and the flags it returns
 * decide which content is drawn. The reader and the set of reports are shared by the search and
 * its results, so both report in the same way. Leaving goes through one function, used by the
 * arrow and by the phone's back key.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { useConsultData } from '@/providers/ConsultData';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeaderComponent } from '@/components/ui/SectionHeaderComponent';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { consultation } from '@/config/strings/consultations';
import { onBackPress } from '@/platform/back';
import { publish } from '@/platform/bus';
import { useReader } from '@/components/shared/booking/useReader';
import { ConsultSearchBar } from './ConsultSearchBar';
import { ConsultSearchedResults } from './ConsultSearchedResults';
import { DefaultSearchComponent } from './DefaultSearchComponent';
import {
  allSpecialitiesReports,
  postEventClickSelectLocation,
  postSpecialityEvent,
  postSymptomTrackEvent,
} from './events';
import { topSpecialitiesOf, type TopSpeciality } from './model';
import { TopSpecialitiesCard } from './TopSpecialitiesCard';
import { useConsultSearch } from './useConsultSearch';
import { useSpecialities } from './useSpecialities';

export type AllSpecialitiesParams = {
  isOnlineConsultMode?: boolean;
  /** Opened by a link, the screen loads its lists itself. */
  isDeeplink?: boolean;
  sectionTitle?: string;
  consultTypeCta?: string;
  locationFlagOnlineConsultation?: boolean;
  /**
   * When given, these replace the top specialities taken from the selected tab.
   */
  metadataSpecialities?: readonly TopSpeciality[];
};

/** The way to a doctor by speciality, name, procedure or symptom. */
export function AllSpecialities() {
  // The screen can be opened without params, and the empty default lets the reads below work in
  // that case too.
  const { params = {} } = useRoute<RouteProp<{ AllSpecialities: AllSpecialitiesParams | undefined }>>();
  const { consultTypeCta, isOnlineConsultMode = false } = params;
  const { selectedTabSection } = useConsultData();
  const reader = useReader();
  const search = useConsultSearch(reader, allSpecialitiesReports);
  const specialities = useSpecialities(params);
  // Falls back only when the param is null or undefined; an empty list is kept as it is.
  const configured = params.metadataSpecialities ?? topSpecialitiesOf(selectedTabSection);
  // Neither searching nor about to. The card of top specialities and the full spinner are limited
  // to this state, so a slow load of specialities does not cover the search.
  const isBrowsing = !search.isSearch && !search.isFocused;
  const leave = useLeave(search);

  return (
    <View style={[styles.screen, search.isSearch && styles.withResults]}>
      <Header title={consultation.specialities} leftIcon="backArrow" onPressLeftIcon={leave} />
      <View style={styles.page}>
        <ConsultSearchBar search={search} />
        {search.isSearching ? (
          <ActivityIndicator
            size="large"
            color={colors.APP_GREEN}
            accessibilityLabel="Loading"
            style={styles.page}
          />
        ) : (
          <ScrollView keyboardDismissMode="on-drag">
            {isBrowsing && specialities.top.length > 0 && configured && (
              <>
                <SectionHeaderComponent sectionTitle={params.sectionTitle || consultation.topSpecialities} />
                <TopSpecialitiesCard specialities={configured} />
              </>
            )}
            {search.isFocused && !search.isSearch ? (
              <DefaultSearchComponent
                topSpecialities={specialities.top}
                isOnlineConsultMode={isOnlineConsultMode}
                locationFlagOnlineConsultation={params.locationFlagOnlineConsultation}
                postSymptomTrackEvent={() => postSymptomTrackEvent(reader)}
                postSpecialityEvent={(...speciality) => postSpecialityEvent(reader, ...speciality)}
                postEventClickSelectLocation={(name, id, _screen, placeName) =>
                  postEventClickSelectLocation(reader, { name, id }, placeName, isOnlineConsultMode)
                }
              />
            ) : (
              <ConsultSearchedResults
                reader={reader}
                reports={allSpecialitiesReports}
                found={search.isSearch ? search.found : undefined}
                otherSpecialities={specialities.others}
                configSpecialities={configured}
                isOnlineConsultMode={isOnlineConsultMode}
                consultTypeCta={consultTypeCta}
              />
            )}
          </ScrollView>
        )}
      </View>
      <Spinner visible={specialities.isLoading && isBrowsing} />
    </View>
  );
}

/** The arrow leaves the search first and then the screen; the phone's back key leaves both at once. */
function useLeave({ text, isFocused, clear }: ReturnType<typeof useConsultSearch>) {
  // Screens below the top one stay mounted in a stack. Without this flag they would go on handling
  // the back key while another screen is shown.
  const isOnTop = useIsFocused();
  function leave() {
    // With "knee" in the field, the first call clears it and returns false; the next finds no text
    // and no focus, publishes Back and returns true.
    if (!isFocused && !text) {
      publish(PubSubTypes.Back);
      return true;
    }
    clear();
    // Clearing the search and hiding the keyboard are separate steps, so both are needed to get
    // back to browsing.
    Keyboard.dismiss();
    return false;
  }
  // An effect event sees the text and focus of the latest render, so the key handler need not be
  // registered again at each letter typed.
  const pressKey = useEffectEvent(leave);
  // What onBackPress returns becomes the effect's cleanup, run when the screen loses focus or
  // unmounts.
  useEffect(() => (isOnTop ? onBackPress(() => pressKey()) : undefined), [isOnTop]);
  return leave;
}

/**
 * "withResults" is applied after "screen", so its background replaces the white one during a
 * search.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  withResults: { backgroundColor: colors.DEFAULT_BACKGROUND_COLOR },
  page: { flex: 1 },
});
