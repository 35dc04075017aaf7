/*
 * Answers which glucose programme a person follows or may begin, and takes in the questionnaire
 * about diabetes. The dates of the plan are worked out from the clock on each request, so nothing
 * about progress is stored here. The questionnaire goes to the outbox instead of into the plan.
 */
import { glucoseWeek, programme } from '../../demo/glucose.ts';
import { ageOf } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { DAY } from '../core/dates.ts';
import { record } from '../core/outbox.ts';

/** The plan of a programme that began at a moment. */
function programmeFrom(start: number) {
  // The first element of each entry is dropped, and every day of the plan repeats all the
  // readings.
  const readings = glucoseWeek.map(([, readingType, mealType]) => ({ readingType, mealType }));
  // A day counts as logged once it has ended. With a start at midnight a week ago, day 7 ended at
  // today's midnight and is LOGGED, while day 8 is today and PENDING. A plan that starts now is
  // PENDING throughout.
  return {
    ...programme,
    schedule: Array.from({ length: programme.duration }, (_, at) => ({
      date: new Date(start + at * DAY).toLocaleDateString('en-CA'),
      day: at + 1,
      readings: readings.map((one) => ({
        ...one,
        logStatus: start + (at + 1) * DAY < Date.now() ? 'LOGGED' : 'PENDING',
      })),
    })),
  };
}

const GROWN_UP = 18;

/** The member follows the programme since a week; other grown-ups can begin it. */
export function getPatientProgramRecommendations(
  _: unknown,
  { patientId }: { patientId: string },
  context: Context,
) {
  const person = ownPerson(context, patientId);
  const { kind, people } = signedIn(context);
  // This compares object identity, so ownPerson has to return the very object that stands in
  // people. An unknown age counts as 18, so that person is offered the programme.
  if (kind !== 'member' || person !== people[0])
    return {
      status: true,
      message: '',
      activeSubscriptions: [],
      programRecommendations: (ageOf(person) ?? GROWN_UP) < GROWN_UP ? [] : [programmeFrom(Date.now())],
    };
  // setHours moves the moment to local midnight and returns milliseconds, so the days of the plan
  // begin at midnight.
  const start = new Date(Date.now() - 7 * DAY).setHours(0, 0, 0, 0);
  const end = start + programme.duration * DAY;
  return {
    status: true,
    message: '',
    activeSubscriptions: [
      {
        id: `${programme.id}-${person.id}`,
        smbgProgramId: programme.id,
        patientId,
        status: 'ACTIVE',
        renewAfterDate: new Date(end).toISOString(),
        scheduleStartDate: new Date(start).toISOString(),
        scheduleEndDate: new Date(end).toISOString(),
        smbgProgram: programmeFrom(start),
      },
    ],
    programRecommendations: [],
  };
}

type Questionnaire = {
  addDiabeticQuestionnaireInput?: { patientId?: string | null; [answer: string]: unknown } | null;
};

/** The answers reach the care team, whose desk stands where the events of the application are. */
export function addDiabeticQuestionnaire(
  _: unknown,
  { addDiabeticQuestionnaireInput: answers }: Questionnaire,
  context: Context,
) {
  // The result is not used. The call comes first so that nothing is recorded if it throws.
  ownPerson(context, answers?.patientId);
  record(signedIn(context).mobile, { service: 'careTeam', name: 'DIABETIC_QUESTIONNAIRE', data: answers });
  return { success: true };
}
