/*
 * Searches the appointments handed over by the route, without asking the server. A typed text goes
 * at once into the field and, after a pause, through `filterAppointments` into the results.
 * Booking from a card does need the server: `book` fetches the full doctor, and setting that
 * doctor opens the overlay, which closes again when the doctor is cleared. A spinner covers the
 * fetch, and its failures go to `handleGraphQlError`.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { FlatList } from '@/components/ui/FlatList';
import { Header } from '@/components/ui/Header';
import { SearchInput } from '@/components/ui/SearchInput';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { useClient } from '@/graphql/client/context';
import { GET_DOCTOR_DETAILS_BY_ID } from '@/graphql/documents/consultations/doctors';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { isSearch } from '@/helpers/consultations/searching';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';
import { useSaving } from '@/helpers/useSaving';
import { useCurrentPatient } from '@/providers/patients';
import { ConsultOverlay } from '../bookAgain/ConsultOverlay';
import { BookFirst } from '../card/BookFirst';
import type { AppointmentRecord } from '../record';
import { filterAppointments } from './model';
import { ResultCard } from './ResultCard';

export type SearchParams = {
  /** The appointments to search. */
  valAllAppointments?: AppointmentRecord[];
  /**
   * Called in addition to going back, not instead of it, and before it.
   */
  onPressBack?: () => void;
};

const PAUSE = 300;

/** Finds appointments by the doctor or the speciality. */
export function SearchAppointmentScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ search: SearchParams | undefined }>>();
  const { height } = useWindowDimensions();
  const client = useClient();
  const patient = useCurrentPatient();
  const searches = useNewestWins();
  // Kept from the first render: a later change of the route's parameters does not alter what is
  // searched.
  const [appointments] = useState(params?.valAllAppointments ?? []);
  const [query, setQuery] = useState('');
  // May hold the matches of an earlier text. The list therefore shows them only while `query`
  // itself is long enough to search.
  const [results, setResults] = useState<AppointmentRecord[]>([]);
  /** The doctor with whom the user books again. */
  const [doctor, setDoctor] = useState<DoctorRecord>();
  const { isBusy, run } = useSaving(handleGraphQlError);

  /** Appointments tell neither how their doctor consults nor what members pay. */
  async function book({ doctorId, doctorInfo }: AppointmentRecord) {
    const variables = { id: doctorId ?? doctorInfo?.id ?? '' };
    const { data } = await client.query({ query: GET_DOCTOR_DETAILS_BY_ID, variables });
    // Throwing leaves `doctor` as it was, so no overlay opens, and `run` gets the failure to
    // report.
    if (!data.getDoctorDetailsById) throw new Error('There is no such doctor');
    setDoctor(data.getDoctorDetailsById);
  }

  // The field must follow each keystroke, so `query` is set outside the delayed run. The filter
  // uses `text`, since `query` in this closure is still the value before the keystroke. A text too
  // short to search leaves the old results in place, hidden by the check at the list.
  function search(text: string) {
    setQuery(text);
    searches.run(
      async () => text,
      { onAnswer: () => isSearch(text) && setResults(filterAppointments(appointments, text)) },
      PAUSE,
    );
  }

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        title="SEARCH APPOINTMENTS"
        onPressLeftIcon={() => {
          params?.onPressBack?.();
          navigation.goBack();
        }}
      />
      <View style={{ padding: 20, paddingBottom: 0 }}>
        <SearchInput
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen is opened to type it
          autoFocus
          _isSearchFocused
          placeholder="Search by doctor name or speciality"
          value={query}
          onChangeText={search}
        />
      </View>
      <FlatList
        data={isSearch(query) ? results : []}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ResultCard
            appointment={item}
            onBook={() => void run('SearchAppointmentScreen_fetchDoctorDetails', () => book(item))}
          />
        )}
        ListEmptyComponent={<BookFirst />}
      />
      {doctor && (
        <ConsultOverlay
          doctor={doctor}
          clinics={doctor.doctorHospital ?? []}
          patientId={patient?.id ?? ''}
          consultModeSelected="ONLINE"
          callSaveSearch="true"
          mainContainerStyle={{ maxHeight: height - 200 }}
          setdisplayoverlay={() => setDoctor(undefined)}
        />
      )}
      <Spinner visible={isBusy} />
    </View>
  );
}
