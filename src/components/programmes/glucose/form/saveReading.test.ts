/*
 * Checks, in each zone that `inTimeZones` supplies, that `saveReading` reports success for a
 * reading taken at 05:00 or 23:00 yesterday although the answer to its mutation is lost.
 */
import dayjs from 'dayjs';
import { disturb, familyOf } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { inTimeZones } from '../../../../../jest/timeZones';
import { saveReading } from './saveReading';

inTimeZones((zone) =>
  test.each([5, 23])('a reading of %d o’clock is found when its answer was lost', async (hour) => {
    const mobile = `98003181${zone.length}`;
    const { client } = await signInForTests(mobile);
    const [person] = await (await familyOf(mobile))();
    const at = dayjs().subtract(1, 'day').hour(hour).startOf('hour');
    const recover = disturb('mutation saveBloodGlucose', 'lostAnswer');
    const saved = saveReading(client, {
      patientId: person!.id,
      bloodGlucose: 181,
      readingType: 'RANDOM',
      mealType: 'SNACKS',
      prickDateTimeInUTC: at.toISOString(),
    });
    // `finally` ends the disturbance whether the save resolves or rejects, so it can't reach the
    // next hour or zone.
    await expect(saved.finally(recover)).resolves.toMatchObject({ status: true });
  }),
);
