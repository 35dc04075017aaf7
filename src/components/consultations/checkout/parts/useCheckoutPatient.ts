import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes, type RouteName } from '@/common/routes';
import type { CheckoutParams } from '@/components/shared/booking/types';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import type { NewProfileRecord } from '@/components/shared/people/signUpForm/useSignUpForm';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { orderedProfiles } from '../../doctors/request/model';
import * as events from './events';

/** For whom a checkout books: whoever is chosen becomes the patient of the whole application. Until then nothing is booked. */
export function useCheckoutPatient(route: RouteName, params: CheckoutParams) {
  const navigation = useNavigation<Navigation>();
  const switchPatient = useSwitchPatient();
  const { currentPatient, allCurrentPatients: family } = useAllCurrentPatients();
  const [opener] = useState(currentPatient);
  const [added, setAdded] = useState<readonly Patient[]>([]);
  const [picked, setPicked] = useState<Patient>();

  const first = family.find(({ id }) => id === opener?.id) ?? currentPatient;
  const everybody = orderedProfiles(family, [...added, first]);
  // Only profiles with a hospital id can be booked for.
  const profiles = everybody.filter(({ uhid }) => uhid);
  // Another phone may have deleted them since.
  const isPicked = everybody.some(({ id }) => id === picked?.id);
  // Who is alone in the family is taken without a question.
  const only = everybody.length === 1 && !isPicked ? profiles[0] : undefined;
  const at = { route, params, patient: currentPatient, family };
  // Who is to visit a hospital is registered there.
  const isVisit = route === AppRoutes.PaymentCheckoutPhysical;
  const facilityId = (isVisit && params.doctor.doctorHospital?.[0]?.facility?.id) || undefined;

  function takeNew({ profileData }: NewProfileRecord) {
    setAdded((earlier) => [profileData, ...earlier]);
    setPicked(profileData);
    events.memberAdded(at, profileData);
  }

  const tellLanding = useEffectEvent(() => events.landed(at));
  useEffect(() => tellLanding(), []);

  function select(profile: Patient) {
    switchPatient(profile);
    events.patientSelected(at, profile);
  }
  const takeOnly = useEffectEvent(() => only && select(only));
  const onlyId = only?.id;
  useEffect(() => void takeOnly(), [onlyId]);

  return {
    profiles,
    /** Undefined until the user has chosen. */
    chosen: isPicked ? picked : only,
    choose(profile: Patient) {
      setPicked(profile);
      select(profile);
    },
    takeNew,
    facilityId,
    addMember() {
      events.addMemberPressed(at);
      navigation.navigate(AppRoutes.EditProfile, {
        isEdit: false,
        mobileNumber: currentPatient?.mobileNumber,
        facilityId,
        onNewProfileAdded: takeNew,
      });
    },
  };
}

export type CheckoutPatient = ReturnType<typeof useCheckoutPatient>;
