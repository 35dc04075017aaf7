import { doctors } from '../backend/src/consultations/doctors.ts';
import { signIn, type Journey } from './support.ts';

/** A push message shows in the open application, and its button leads to what it is about. */
const push: Journey = async (given) => {
  const { page, backend } = given;
  const mobile = '9800000768';
  await signIn(given, mobile);
  await page.getByRole('tab').first().waitFor();

  const doctor = doctors[0]!;
  const data = { type: 'Appointment_Payment_Pending_Failure', doctorId: doctor.id, content: 'Not paid' };
  const button = page.getByText('BOOK AGAIN', { exact: true });
  // A journey cannot see when the application has begun to listen, so it tries again.
  for (let tries = 0; tries < 10 && !(await button.isVisible()); tries++) {
    await backend.post('push', { mobile, data });
    await button.waitFor({ timeout: 2000 }).catch(() => {});
  }
  await page.getByText('Not paid').waitFor();
  await button.click();
  await page.getByText(doctor.name).first().waitFor();
};

export default push;
