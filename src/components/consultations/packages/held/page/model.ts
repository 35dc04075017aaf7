import type { GET_PAST_CONSULTED_DOCTORS } from '@/graphql/documents/consultations/doctors';
import type { ResultOf } from '@/graphql/graphql';
import type { PackageSubscription } from '../../types';

/** The consultations of one speciality in a package, used and left. */
export type Speciality = { id: string; name: string; icon: string; total: number; left: number };

export function specialitiesOf({ benefits }: PackageSubscription): Speciality[] {
  return (benefits ?? []).map((benefit) => ({
    id: benefit._id,
    name: benefit.attribute ?? '',
    icon: benefit.cta_action?.meta?.benefit_icon_urls?.mobile_version ?? '',
    total: benefit.attribute_type?.total ?? 0,
    left: benefit.attribute_type?.remaining ?? 0,
  }));
}

export const bookedWith = ({ benefits }: PackageSubscription) =>
  (benefits ?? []).reduce((sum, { attribute_type }) => sum + (attribute_type?.used ?? 0), 0);

/** The facts about the package that the confirmation of a consultation needs. */
export const bookingDetailsOf = ({ subscription_details, name }: PackageSubscription) => ({
  ...subscription_details,
  packageName: name,
});

type Consulted = NonNullable<
  ResultOf<typeof GET_PAST_CONSULTED_DOCTORS>['getPlanConsultedDoctorsForPatient']
>[number];

/** Somebody whom the patient has consulted under the package. */
export type ConsultedDoctor = NonNullable<Consulted>;

/** Whether the package pays for no further consultation in the doctor's speciality. */
export function isUsedUp(doctor: ConsultedDoctor, specialities: readonly Speciality[]) {
  const id = doctor.onBoardingSpecialtiesOfDoctorInPlan?.[0]?.specialtyId;
  const speciality = specialities.find((one) => one.id === id);
  return speciality !== undefined && speciality.left <= 0;
}

/** The items in two rows, which scroll together. */
export function inTwoRows<Item>(items: readonly Item[]) {
  const columns = Math.ceil(items.length / 2);
  return [items.slice(0, columns), items.slice(columns)].filter((row) => row.length > 0);
}
