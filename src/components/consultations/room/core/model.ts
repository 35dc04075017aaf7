import { AppConfig } from '@/config/AppConfig';
import { DAY, instantRead } from '@/helpers/dates';
import { isCalledOff } from '../../appointments/changes/model';
import { followUpDaysIn } from '../../appointments/record';
import type { Room } from './types';

type Known = Pick<Room, 'entry' | 'appointment' | 'state'>;

const USUAL_DAYS = 7;

/** Whether the patient cannot write any more: there is no consultation, or the days for questions are over. */
export function isChatClosed({ entry, appointment, state }: Known) {
  const days = followUpDaysIn(state.caseSheets) ?? USUAL_DAYS;
  const end = instantRead(appointment.appointmentDateTime) + days * DAY;
  const isOver = end <= Date.now() || (days === 0 && state.status === 'COMPLETED');
  return Boolean(entry.disableChat) || isOver || isCalledOff(state);
}

/** How many texts a patient may send after the consultation before the doctor answers. */
export const followUpChatLimit = () => AppConfig.Configuration.FollowUp_Chat_Limit || 4;

/** The patient has questions to answer before the doctor comes. */
export const asksForDetails = ({ areQuestionsPending, status }: Room['state']) =>
  areQuestionsPending && status === 'PENDING';

export const isConsultUnderwayOrDone = (status: string) =>
  ['PRESCRIPTION_PENDING', 'COMPLETED', 'IN_PROGRESS'].includes(status);
