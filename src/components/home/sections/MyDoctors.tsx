import { useRoute } from '@react-navigation/native';
import { useAllCurrentPatients } from '@/providers/patients';
import { ConsultedDoctorsCard } from '@/components/consultations/home/ConsultedDoctorsCard';
import { HOME_SOURCE, type HomeRoute } from '../types';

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
