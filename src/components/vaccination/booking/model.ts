import { AppConfig } from '@/config/AppConfig';
import { vaccineBooking } from '@/config/strings/vaccination';
import { getAge } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import type { Slot } from '../choosers/records';
import type { DoseLabel } from '../labels';
import type { VaccineBookingParams } from './params';

const { title_dose_2, title_dose_booster } = vaccineBooking;

/** What the user wishes to book: sites and slots are asked for by it. */
export type Wish = {
  patient?: Patient;
  dose: DoseLabel | '';
  city: string;
  vaccine: string;
  /** The user pays, not the employer. */
  isRetail: boolean;
};

/** A site, and the day there. */
export type ChosenSite = { id: string; date: string; name: string; address: string };
export const noSite: ChosenSite = { id: '', date: '', name: '', address: '' };

/** Who comes for the second dose has to say what the first one was. */
export const lacksVaccine = ({ dose, vaccine }: Wish) => dose === title_dose_2 && !vaccine;

/** What the user has to agree to before choosing some of the doses. */
export const cautions: Record<string, { title: string; description: string }> = {
  [title_dose_2]: { title: 'Alert!', description: vaccineBooking.dose_2_alert },
  [title_dose_booster]: { title: vaccineBooking.disclaimer, description: vaccineBooking.dose_booster_alert },
};

/** Whether the employer pays for no further booking. While their number is not known, the user may still try. */
export const isUsedUp = ({ remainingVaccineSlots }: VaccineBookingParams) =>
  remainingVaccineSlots !== undefined && Number(remainingVaccineSlots) < 1;

/** Whether the user pays, until they choose otherwise. */
export const paysSelf = ({ isCorporateSubscription, remainingVaccineSlots }: VaccineBookingParams) =>
  !isCorporateSubscription || !(Number(remainingVaccineSlots) >= 1);

/** What keeps the operator from giving somebody this dose in this city. */
export function brokenRule({ patient, dose, city, vaccine }: Wish) {
  const age = getAge(patient?.dateOfBirth);
  return (AppConfig.Configuration.Vacc_City_Rule ?? [])
    .filter((rule) => rule.city === city)
    .flatMap(({ constraint }) => constraint)
    .find(
      (rule) =>
        rule.restrict &&
        rule.dose === dose &&
        (age < rule.minAge || rule.forbiddenVaccineType?.includes(vaccine)),
    );
}

const payTitles: Record<string, string> = { IN_APP_PURCHASE: 'Proceed to Pay', COD: 'Pay on site' };
export const confirmTitle = ({ payment_type }: Slot) => payTitles[payment_type ?? ''] ?? 'Confirm Booking';
