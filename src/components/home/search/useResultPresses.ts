/*
 * Gives each search result its press action: report the choice with the text that was searched
 * for, then navigate. Rows and the "view all" buttons share these actions, and everything that
 * leads to consult screens goes through openConsult. The offered consult rows are passed in
 * because reports on a doctor or speciality name all that was on offer, not only the one chosen.
 */
import { useNavigation } from '@react-navigation/native';
import type { Open } from '@/common/navigation';
import { useConsultData } from '@/providers/ConsultData';
import { AppRoutes } from '@/common/routes';
import { CleverTapEventName, DIAGNOSTICS_SEARCH_PAGE_SOURCES } from '@/helpers/analytics/names';
import type { Attributes } from '@/platform/analytics';
import { useHomeEvents } from '@/components/shared/homePages/events';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { postDoctorProfileViewedEvent } from './events';
import { suggestionsIn, type Doctor, type Found, type LabTest, type Speciality } from './model';

/** Where the results of a search lead. */
export function useResultPresses(keyword: string, { CONSULTATION: consults }: Found) {
  const navigation = useNavigation<HomeNavigation>();
  const { shouldCallConsultConfigApi: reloadRef } = useConsultData();
  const { postHomeCleverTapEvent } = useHomeEvents();

  // The report is not waited for, so it cannot delay the navigation.
  const tell = (Vertical: string, about: Attributes = {}) =>
    void postHomeCleverTapEvent(CleverTapEventName.OPTION_FROM_SEARCH_BAR_CLICKED, 'Search bar', {
      Keyword: keyword,
      Vertical,
      ...about,
    });

  const openConsult: Open = (name, ...given) => {
    // Set before navigating, so that the flag is already up when the consult screen opens. It is a
    // ref, so setting it draws nothing again.
    reloadRef.current = true;
    navigation.navigate(name, ...given);
  };

  // Takes a partial doctor so that a speciality can be reported the same way, with no doctor name.
  function tellOfConsult({ displayName, specialtydisplayName }: Partial<Doctor>) {
    tell('Consult', {
      'Doctor Name': displayName,
      Speciality: specialtydisplayName,
      ...suggestionsIn(consults),
    });
  }

  // Serves both the single medicine row and its "view all", since that row is nothing but the
  // searched text.
  function openMedicines() {
    tell('Pharmacy');
    navigation.navigate(AppRoutes.MedicineSearchListing, {
      searchText: keyword,
      navSrcForSearchSuccess: 'Searchbar',
    });
  }

  return {
    openMedicines,

    openTest({ diagnostic_item_id: itemId, diagnostic_item_name: testName }: LabTest) {
      tell('Diagnostic', { 'Test Name': testName });
      const source = 'Homepage Search';
      navigation.navigate(AppRoutes.TestDetails, {
        itemId: itemId ?? undefined,
        source,
        comingFrom: AppRoutes.TabBar,
      });
    },

    // Opening a doctor sends two events, the chosen option and the viewed profile; a speciality
    // sends only the first.
    openDoctor(doctor: Doctor) {
      tellOfConsult(doctor);
      postDoctorProfileViewedEvent(doctor);
      openConsult(AppRoutes.DoctorDetails, {
        doctorId: doctor.id,
      });
    },

    // The listing gets the name in a list and the id beside it. A missing name becomes an empty
    // text, so the list still has one entry.
    openSpeciality({ id, specialtydisplayName }: Speciality) {
      tellOfConsult({ specialtydisplayName });
      openConsult(AppRoutes.DoctorSearchListing, {
        specialities: [specialtydisplayName ?? ''],
        MoveDoctor: 'MoveDoctor',
        specialityId: id,
      });
    },

    /** Opens all results of a line of business. */
    viewAll: {
      MEDICATION: openMedicines,
      TEST_REPORT() {
        tell('Diagnostic');
        navigation.navigate(AppRoutes.SearchTestScene, {
          searchText: keyword,
          movedFrom: DIAGNOSTICS_SEARCH_PAGE_SOURCES.HOME_PAGE,
        });
      },
      CONSULTATION: () => openConsult(AppRoutes.ConsultHomeScreen, { searchText: keyword }),
    },
  };
}
