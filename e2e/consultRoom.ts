/*
 * Plays both sides of one consultation: the patient acts through the page, the doctor through
 * posts to the backend that carry the same mobile number and appointment id. Waits on the page
 * keep the two sides in step. At the end the chat is read from the backend as well, to count what
 * really arrived.
 */
import { signIn, type Journey } from './support.ts';

/** A patient writes to the doctor, loses the connection on the way, and gets a prescription and an answer. */
const consultRoom: Journey = async (given) => {
  const { page, backend } = given;
  const mobile = '9800000141';
  const post = (what: 'push' | 'doctor', more: object) => backend.post(what, { mobile, ...more });
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, mobile);
  await page.getByRole('tab').first().waitFor();

  const { id } = (await post('doctor', { step: 'now' })) as { id: string };
  const doctor = (step: string, text?: string) => post('doctor', { appointment: id, step, text });
  // From here on the doctor does nothing by itself.
  await doctor('autoReply');
  const enter = page.getByRole('button', { name: 'CONSULT ROOM' });
  // A journey cannot see when the application has begun to listen, so it tries again.
  for (let tries = 0; tries < 10 && !(await enter.isVisible()); tries++) {
    await post('push', { data: { type: 'Reminder_Appointment_15', appointmentId: id, content: 'Soon' } });
    // A timeout here only means that this push brought no button, so it is swallowed and the loop
    // sends another, at most ten; the click below fails if none worked.
    await enter.waitFor({ timeout: 2000 }).catch(() => {});
  }
  await enter.click();
  await page.getByText(/^Please follow these simple steps/).waitFor();

  const field = page.getByRole('textbox', { name: 'Message' });
  const send = page.getByRole('button', { name: 'Send', exact: true });
  const write = async (text: string) => {
    await field.fill(text);
    await send.click();
  };
  // The text area is left out, so words still waiting in the field do not pass for a message in
  // the chat.
  const said = (text: string) => page.getByText(text, { exact: true }).and(page.locator(':not(textarea)'));
  await write('I have a headache');
  await said('I have a headache').waitFor();
  await doctor('startJunior');
  await page.getByText(/'s team doctor has joined$/).waitFor();
  await doctor('endJunior');

  await page.context().setOffline(true);
  await write('Since yesterday');
  const alert = page.getByRole('alertdialog');
  await alert.getByText(/^Your message was not sent/).waitFor();
  await alert.getByRole('button').click();
  await doctor('start');
  // Written while the patient is offline, so seeing it later shows that messages missed in between
  // still arrive.
  await doctor('write', 'Do you drink enough?');
  await page.context().setOffline(false);
  await said('Do you drink enough?').waitFor();
  // Nothing is filled in again: the unsent text must have stayed in the field for this to send it.
  await send.click();
  await said('Since yesterday').waitFor();

  await page.getByRole('button', { name: 'Upload Records' }).click();
  await page.getByText(/HEALTH RECORDS$/).click();
  await page.getByRole('heading', { name: 'Discharge Summary' }).waitFor();
  await page.getByRole('checkbox', { name: /Kavita Menon/ }).click();
  await page.getByRole('button', { name: 'UPLOAD', exact: true }).click();
  await page.getByText(/^Date of Hospitalization/).waitFor();
  await page.getByRole('button', { name: /^Open / }).waitFor();

  await doctor('end');
  await page.getByText('We value your feedback! :)').waitFor();
  await page.keyboard.press('Escape');
  await doctor('complete');
  await doctor('prescribe');
  // The doctor may have been consulted before: prescriptions of earlier appointments offer no orders.
  await page.getByText(/^Order Medicines in one click/).waitFor();
  await write('For how long?');
  await page.getByText(/^We have notified the query/).waitFor();
  // What the doctor writes meanwhile takes nobody's words away.
  const typing = field.pressSequentially('Should we go to the hospital if it gets worse?', { delay: 60 });
  await doctor('write', 'For a week');
  await said('For a week').waitFor();
  await typing;
  // These keys go to whatever has the focus, so the journey also fails if the arriving message
  // took it from the field.
  await page.keyboard.type(' Tonight?');
  await send.click();
  await said('Should we go to the hospital if it gets worse? Tonight?').waitFor();

  const { chosen } = (await (
    await fetch(`${backend.url}/dev/doctor/state?mobile=${mobile}&appointment=${id}`)
  ).json()) as { chosen: { messages: { isFromPatient: boolean; message: { message: string } }[] } };
  const texts = chosen.messages.map(({ message }) => message.message);
  // Zero means that the text was lost, two that both the offline attempt and the second press
  // delivered it.
  const arrived = texts.filter((text) => text === 'Since yesterday').length;
  if (arrived !== 1) throw new Error(`What was written without a connection arrived ${arrived} times.`);
};

export default consultRoom;
