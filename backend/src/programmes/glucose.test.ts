/*
 * Runs the glucose calls of the application against the backend as one signed-in user: saving,
 * refusals, answers added later, history and count. The steps build on each other, as the history
 * and the count at the end depend on which saves were accepted before.
 */
import { signInForTests } from '../../../jest/signIn';
import {
  getGlucoseReadingsCountForPatient,
  getPatientBloodGlucoseDetails,
  saveBloodGlucoseParametersForPatient,
  updateBloodGlucoseReadingForPatient,
} from '@/graphql/calls/glucose';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';

test('a reading is judged, kept once, and found on its day', async () => {
  const { client } = await signInForTests('9713000000');
  const family = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: '9713000000' },
  });
  const patientId = family.data.getPatientByMobileNumber!.patients![0]!.id;
  // Months count from 0, so this is 29 February, late in the evening by local time. The history
  // must find it on that local day, even where the UTC date differs.
  const at = new Date(2024, 1, 29, 23, 30).toISOString();
  const save = async (bloodGlucose: number, prickDateTimeInUTC: string | null = at) => {
    const input = {
      patientId,
      bloodGlucose,
      prickDateTimeInUTC,
      readingType: 'PRE_MEAL',
      mealType: 'DINNER',
    } as const;
    return (await saveBloodGlucoseParametersForPatient(client, input)).data.saveBloodGlucose;
  };
  const saved = await save(62);
  expect(saved).toMatchObject({ status: true, rangeType: 'OUT_OF_RANGE', deviationType: 'LOW' });
  // The application says in its own words that the value is there already.
  expect(await save(64)).toMatchObject({ status: false, message: '' });
  expect(await save(6000)).toMatchObject({ status: false, message: expect.stringContaining('600') });
  const tomorrow = new Date(Date.now() + 86_400_000).toISOString();
  expect(await save(120, tomorrow)).toMatchObject({
    status: false,
    message: expect.stringContaining('ahead'),
  });
  // Without a time the reading cannot be a double of the first. Its half also tests the judging,
  // which rounds 130.5 down to 130.
  expect(await save(130.5, null)).toMatchObject({
    status: true,
    rangeType: 'ACCEPTABLE',
    deviationType: null,
  });

  await updateBloodGlucoseReadingForPatient(client, saved!.id!, patientId, true, ['Hungry']);
  const day = { fromDate: '2024-02-29', toDate: '2024-02-29' };
  const asked = { patientId, readingType: 'PRE_MEAL', ...day } as const;
  const { data } = await getPatientBloodGlucoseDetails(client, asked);
  expect(data.getPatientBloodGlucoseHistory?.readings).toMatchObject([
    { id: saved!.id, isMedicineTaken: true, symptoms: ['Hungry'] },
  ]);
  const count = await getGlucoseReadingsCountForPatient(client, patientId);
  // The 62 and the 130.5 were saved, the other three refused. The undated one counts here although
  // the history left it out. The account must start without readings for this to hold.
  expect(count.data.getBloodGlucoseReadingsCount?.count).toBe(2);
});
