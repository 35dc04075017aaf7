/*
 * Plays both sides of a consultation: the patient acts through the screens, the doctor through
 * posts to the back end, and the mobile number and appointment id tie the two together.
 */
import type { Journey } from '../journey.ts';

/** A doctor writes to a patient and calls, and the patient signs out afterwards. */
const call: Journey = async (start) => {
  const user = start();
  const mobile = '9800000091';
  await user.signIn(mobile);
  // Comes before the push and the doctor's other steps, because they carry the id it returns.
  const { id } = (await user.backend.post('doctor', { mobile, step: 'now' })) as { id: string };
  const doctor = (step: string, text?: string) =>
    user.backend.post('doctor', { mobile, appointment: id, step, text });
  await user.backend.post('push', {
    mobile,
    data: { type: 'Reminder_Appointment_15', appointmentId: id, content: 'Your consultation begins' },
  });
  await user.tap('CONSULT ROOM');
  await user.type(/^(Message|Type here…)$/, 'I have a headache');
  await user.tap('Send');
  await doctor('start');
  await doctor('write', 'Do you drink enough?');
  await user.see('Do you drink enough?');
  await user.tap(/^JOIN CALL/);
  await user.tap('End call');
  await user.open('MyAccount');
  await user.tap('button-Logout');
  await user.tap('button-CONFIRM');
  await user.see(/Enter Mobile Number/);
};

export default call;
