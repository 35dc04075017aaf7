import { lazy, Suspense, useState } from 'react';
import { patiently } from '@/common/patiently';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { CommonBugFender } from '@/platform/logging';
import { CareProgrammeView } from '@/platform/careProgramme';
import { getHomeCTAAction } from '@/components/shared/homePages/getHomeCTAAction';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { useCurrentPatient } from '@/providers/patients';
import { useHome } from '../HomeContext';
import { HOME_SOURCE } from '@/components/shared/homePages/types';
import { ServicesForYou } from './ServicesForYou';
import { useProgrammes } from './useProgrammes';
import { useVaccinationCta } from './useVaccinationCta';

const SignUpForm = lazy(async () => {
  const form = await patiently(() => import('@/components/shared/people/signUpForm/SignUpForm'));
  return { default: form.SignUpForm };
});

/** Vaccination, and the care programme that fits the patient. */
export function Services() {
  const { isWelvioActive } = useHome();
  const { onBookVaccinePress } = useVaccinationCta();
  const { programme, closeProgramme, openDiabetesProgramme, openWelvioProgramme } = useProgrammes();
  const events = useHomeEvents();
  const patient = useCurrentPatient();
  /** Counts how often a user without a hospital ID has asked for the programme: each time opens the form again. */
  const [asked, setAsked] = useState(0);

  const manageDiabetes = () => {
    events.postCmSdkEvent(events.getCmSdkEventAttributes('Manage Diabetes'));
    if (patient?.uhid) void openDiabetesProgramme();
    else setAsked((times) => times + 1);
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
      {asked > 0 && (
        <Suspense>
          <SignUpForm
            key={asked}
            open
            btn={null}
            onNewProfileAdded={({ profileData }) => void openDiabetesProgramme(profileData)}
          />
        </Suspense>
      )}
      {programme && (
        <CareProgrammeView
          programme={programme}
          onClose={closeProgramme}
          onFailed={(error) => {
            closeProgramme();
            void CommonBugFender('ConsultRoom_careProgramme', error);
            handleGraphQlError();
          }}
        />
      )}
    </>
  );
}
