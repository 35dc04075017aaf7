import { signIn, type Journey } from './support.ts';

/** A doctor calls while the application starts; the patient rejects the call, can write instead, and goes home. */
const startup: Journey = async (given) => {
  const { page, backend } = given;
  const mobile = '9800000031';
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, mobile);
  const home = page.getByRole('tab', { name: /medicines/i });
  await home.waitFor();

  await page.reload({ waitUntil: 'commit' });
  const { id } = (await backend.post('doctor', { mobile, step: 'videoCall' })) as { id: string };
  const call = page.getByRole('dialog', { name: / is calling you$/ });
  // Only an application that listens already hears a push message; the doctor's side tries again, too.
  const ringing = setInterval(() => {
    void backend.post('push', { mobile, text: '', data: { type: 'call_start', appointmentId: id } });
  }, 100);
  try {
    await call.getByText('Video call').waitFor();
  } finally {
    clearInterval(ringing);
  }
  await call.getByText('REJECT').click();
  await call.waitFor({ state: 'detached' });
  await page.getByRole('textbox', { name: 'Message' }).waitFor();
  await page.getByRole('button', { name: /^(go )?back$/i }).click();
  await home.waitFor();

  for (const end = Date.now() + 20_000; ; await page.waitForTimeout(100)) {
    const heard = (await backend.events(mobile)).filter(({ service }) => service === 'doctor');
    if (JSON.stringify(heard).includes('^^#PATIENT_REJECTED_CALL')) break;
    if (Date.now() > end) throw new Error('The doctor never learned that the call was rejected.');
  }
};

export default startup;
