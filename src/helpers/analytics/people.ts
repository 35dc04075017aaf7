import dayjs from 'dayjs';
import type { Maybe } from '@/common/maybe';

/** What events tell of a patient profile. */
export type Profile = {
  id?: Maybe<string>;
  firstName?: Maybe<string>;
  lastName?: Maybe<string>;
  uhid?: Maybe<string>;
  relation?: Maybe<string>;
  gender?: Maybe<string>;
  dateOfBirth?: Maybe<string>;
  mobileNumber?: Maybe<string>;
};

export type UserTypeAttributes = { User_Type?: unknown };

export const nameOf = (patient: Maybe<Profile>) =>
  patient ? `${patient.firstName ?? ''} ${patient.lastName ?? ''}`.trim() : undefined;

/**
 * Rounded to the nearest whole year, unlike the completed years that screens show. The reports count an unknown birth
 * date from 1970.
 */
export const roundedAge = (patient: Maybe<Profile>) =>
  Math.round(dayjs().diff(patient?.dateOfBirth || 0, 'year', true));

/** "DD-MM-YYYY", as events tell a birth date. */
export const birthDate = (patient: Maybe<Profile>) =>
  patient?.dateOfBirth ? dayjs(patient.dateOfBirth).format('DD-MM-YYYY') : undefined;
