/*
 * Connects the card of consulted doctors to the patients and to the route. A route without
 * parameters leaves isDeeplink undefined, since the parameters are optional. Home is named as the
 * source.
 */
import { useRoute } from '@react-navigation/native';
import { useAllCurrentPatients } from '@/providers/patients';
import { ConsultedDoctorsCard } from '@/components/shared/homePages/doctors/ConsultedDoctorsCard';
import { HOME_SOURCE, type HomeRoute } from '@/components/shared/homePages/types';

export function MyDoctors() {
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const isDeeplink = useRoute<HomeRoute>().params?.isDeeplink;
  return (
    <ConsultedDoctorsCard
      currentPatient={currentPatient}
      allCurrentPatients={allCurrentPatients}
      navSource={HOME_SOURCE}
      isDeeplink={isDeeplink}
    />
  );
}
