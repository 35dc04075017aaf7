/*
 * Reads and writes the results of the last search in the shared consult data, so that screens
 * using this hook see the same lists.
 */
import type { ClinicalResult } from '@/api/symptoms';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { useConsultData } from '@/providers/ConsultData';
import type { Found, Speciality } from './model';

/** What the last search found. The consult screens share it. */
export function useFound() {
  const data = useConsultData();
  const found: Found = {
    doctors: data.doctorsList as DoctorRecord[],
    specialities: data.searchSpecialities as Speciality[],
    procedures: data.procedures as ClinicalResult[],
    symptoms: data.symptoms as ClinicalResult[],
  };
  // Replaces just the lists that are given. An empty array counts as given and clears its list,
  // while undefined leaves the old one. The copies turn readonly lists into ones the store
  // accepts.
  const setFound = ({ doctors, specialities, procedures, symptoms }: Partial<Found>) => {
    if (doctors) data.setDoctorsList([...doctors]);
    if (specialities) data.setSearchSpecialities([...specialities]);
    if (procedures) data.setProcedures([...procedures]);
    if (symptoms) data.setSymptoms([...symptoms]);
  };
  return { found, setFound };
}
