import { getAge } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';

/** In upper case; a part of the name that is missing adds nothing. */
export const getPatientInitials = (patient?: Patient) =>
  `${patient?.firstName?.charAt(0) ?? ''}${patient?.lastName?.charAt(0) ?? ''}`.toUpperCase();

/** In whole years; nothing where the date of birth is not known. */
export const ageOf = ({ dateOfBirth }: Patient) => (dateOfBirth ? getAge(dateOfBirth as string) : undefined);
