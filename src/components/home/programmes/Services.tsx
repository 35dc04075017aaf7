/*
 * Shows the services section of home and, while a programme is open, the view of that programme.
 * Presses in ServicesForYou end up in handlers here, which post events and ask useProgrammes to
 * open something. The result comes back as `programme`, which mounts CareProgrammeView until
 * closeProgramme is called.
 */
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { CommonBugFender } from '@/platform/logging';
import { CareProgrammeView } from '@/platform/careProgramme';
import { getHomeCTAAction } from '@/components/shared/homePages/getHomeCTAAction';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { useHome } from '../HomeContext';
import { HOME_SOURCE } from '@/components/shared/homePages/types';
import { ServicesForYou } from './ServicesForYou';
import { useProgrammes } from './useProgrammes';
import { useVaccinationCta } from './useVaccinationCta';

/** Vaccination, and the care programme that fits the patient. */
export function Services() {
  const { isWelvioActive } = useHome();
  const { onBookVaccinePress } = useVaccinationCta();
  const { programme, closeProgramme, openDiabetesProgramme, openWelvioProgramme } = useProgrammes();
  const events = useHomeEvents();

  // Opening is not awaited, so the events are posted whether or not the programme opens in the
  // end.
  const manageDiabetes = () => {
    events.postCmSdkEvent(events.getCmSdkEventAttributes('Manage Diabetes'));
    void openDiabetesProgramme();
    void events.postHomeCleverTapEvent(CleverTapEventName.MANAGE_DIABETES, HOME_SOURCE);
  };

  const openWelvio = () => {
    events.postHomeFirebaseEvent(FirebaseEventName.WELVIO, HOME_SOURCE);
    events.postCmSdkEvent(events.getCmSdkEventAttributes('Welvio'));
    void openWelvioProgramme();
  };

  return (
    <>
      <SectionTitleHeader title="Services For You" />
      <ServicesForYou
        isWelvioActive={isWelvioActive}
        onBookVaccinePress={() => getHomeCTAAction(5, onBookVaccinePress)}
        onManageDiabetesPress={() => getHomeCTAAction(6, manageDiabetes)}
        onWelvioPress={openWelvio}
      />
      {programme && (
        <CareProgrammeView
          programme={programme}
          onClose={closeProgramme}
          onFailed={(error) => {
            // Closing comes first, so the failed view is taken away along with the alert. The
            // error itself goes only to the log; handleGraphQlError is called without it.
            closeProgramme();
            void CommonBugFender('ConsultRoom_careProgramme', error);
            handleGraphQlError();
          }}
        />
      )}
    </>
  );
}
