import { AppConfig } from '@/config/AppConfig';
import { DAY, instantRead } from '@/helpers/dates';
import { followUpDaysIn } from '../../appointments/record';
import type { Room } from './types';

type Known = Pick<Room, 'entry' | 'appointment' | 'state'>;

const USUAL_DAYS = 7;

/** Whether the days are over in which the patient may write. */
export function isChatClosed({ entry, appointment, state }: Known) {
  const days = followUpDaysIn(state.caseSheets) ?? USUAL_DAYS;
  const end = instantRead(appointment.appointmentDateTime) + days * DAY;
  return Boolean(entry.disableChat) || end <= Date.now() || (days === 0 && state.status === 'COMPLETED');
}

/** How many texts a patient may send after the consultation before the doctor answers. */
export const followUpLimit = () => AppConfig.Configuration.FollowUp_Chat_Limit || 4;

/** An appointment can neither be moved nor cancelled shortly before its start, and while the doctor may come. */
export const isSoon = (minutesToStart: number) => minutesToStart > 0 && minutesToStart <= 15;
export const isJustPast = (minutesToStart: number) => minutesToStart > -10 && minutesToStart <= 0;

/** The patient has questions to answer before the doctor comes. */
export const asksForDetails = ({ areQuestionsPending, status }: Room['state']) =>
  areQuestionsPending && status === 'PENDING';

export const isUnderwayOrDone = (status: string) =>
  ['PRESCRIPTION_PENDING', 'COMPLETED', 'IN_PROGRESS'].includes(status);
