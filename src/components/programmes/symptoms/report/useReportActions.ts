/*
 * Turns the taps on a symptom report into analytics events and into what follows them: a search
 * for doctors, a booking of lab tests, a download or a new start. The caller passes the report and
 * the callbacks in, and the actions come back as plain functions for buttons. Navigation and the
 * download are handled here, whereas booking and restarting go back to the caller.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import type { SymptomReport } from '@/api/symptoms';
import { AppRoutes } from '@/common/routes';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { showAlert } from '@/platform/alerts';
import type { Patient } from '@/providers/appCommonValues';
import { reportEvents } from './events';
import { bookableTests, specialityNames } from './model';
import { useSummary } from './useSummary';

export type SymptomReportProps = {
  symptomReport?: SymptomReport;
  chatId: string;
  /** For whom the questions were answered. */
  selectedPatient?: Patient;
  /** Shows or hides the layer that takes every touch. */
  setLoading: (isLoading: boolean) => void;
  /** Books lab tests by their ids. */
  navigateToDiagCart: (itemIds: number[]) => void;
  onRestartClick: () => void;
};

export function useReportActions(props: SymptomReportProps) {
  // A report that is absent becomes an empty object, so the events and the model helpers are given
  // an object in either case.
  const { symptomReport = {}, chatId, selectedPatient } = props;
  const navigation = useNavigation<Navigation>();
  const openSummary = useSummary(props.setLoading);
  const events = reportEvents(symptomReport, selectedPatient);

  return {
    consult() {
      events.consultClicked();
      navigation.navigate(AppRoutes.DoctorSearchListing, {
        MoveDoctor: 'MoveDoctor',
        specialities: specialityNames(symptomReport),
      });
    },
    bookTests() {
      events.bookingClicked();
      // With no bookable test the user gets an alert and navigateToDiagCart is not called, so the
      // caller is not handed an empty list from here.
      const itemIds = bookableTests(symptomReport);
      if (!itemIds.length) return showAlert('', symptomChecker.testUnavailable);
      return props.navigateToDiagCart(itemIds);
    },
    download() {
      events.downloadClicked();
      openSummary(chatId);
    },
    restart() {
      props.onRestartClick();
      // The event still carries the report and patient of this render, even though the caller has
      // already been told to restart.
      events.restartClicked();
    },
  };
}
