import dayjs from 'dayjs';
import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { vaccineBooking } from '@/config/strings/vaccination';
import { DOSE_NUMBER, VACCINE_TYPE } from '@/graphql/enums/help';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';

const { title_dose_1: DOSE_1, title_dose_2: DOSE_2, title_dose_booster: BOOSTER } = vaccineBooking;

/** How a dose is called on the way to a booking, also in the rules that the operator sets for a city. */
export type DoseLabel = typeof DOSE_1 | typeof DOSE_2 | typeof BOOSTER;

const doses: Record<DoseLabel, keyof typeof DOSE_NUMBER> = {
  [DOSE_1]: DOSE_NUMBER.FIRST,
  [DOSE_2]: DOSE_NUMBER.SECOND,
  [BOOSTER]: DOSE_NUMBER.BOOSTER_DOSE,
};
export const doseNumberOf = (label: DoseLabel | '') => (label ? doses[label] : DOSE_NUMBER.FIRST);

/** Nothing for a vaccine that the back end does not know. */
export const vaccineTypeOf = (label: string) =>
  Object.values(VACCINE_TYPE).find((type) => type === label.toUpperCase());

/** How a booking is paid. */
export const modeOf = (paymentType: Maybe<string>) =>
  paymentType === 'IN_APP_PURCHASE' ? 'Payment' : (paymentType ?? '');

type Site = { name?: Maybe<string>; city?: Maybe<string>; state?: Maybe<string> } & Partial<
  Record<'street_line1' | 'street_line2' | 'street_line3', Maybe<string>>
>;
const filled = (parts: Maybe<string>[], separator: string) => parts.filter(Boolean).join(separator);

export const siteLine = (site: Maybe<Site>) =>
  filled(
    [
      filled([site?.name, site?.street_line1, site?.street_line2, site?.street_line3], ' '),
      site?.city,
      site?.state,
    ],
    ', ',
  );

const hoursToCancel = () => AppConfig.Configuration.Cancel_Threshold_Pre_Vaccination || 12;

/** How long before its slot a booking can be cancelled. */
export const cancellationWindow = () => `${hoursToCancel()} hours`;

/** The booking of a slot can no longer be cancelled. */
export const isLate = ({ start_date_time }: { start_date_time?: Maybe<string> }) =>
  dayjs(start_date_time).diff(dayjs(), 'hour', true) < hoursToCancel();

/** The times of a session are those at the site, and so is its day. */
export const dateOfVisit = (begin: Maybe<string>) =>
  begin ? dateFormatterDDMM(storedDayRead(begin), 'DD MMM, YYYY') : '';
