import { signIn, type Journey } from './support.ts';

/** The appointment that a member would be called for, and its patient. */
async function appointmentOf(backend: string, session: string, mobile: string) {
  const post = async <Answer>(path: string, body: object, token = '') => {
    const headers = { 'Content-Type': 'application/json', Authorization: token };
    const answer = await fetch(`${backend}${path}`, { method: 'POST', headers, body: JSON.stringify(body) });
    return (await answer.json()) as Answer;
  };
  const { refreshToken } = JSON.parse(session) as { refreshToken: string };
  const { idToken } = await post<{ idToken: string }>('/services/sign-in/refresh', { refreshToken });
  const { data } = await post<{
    data: { getPatientAllAppointments: { appointments: { id: string; patientId: string }[] } };
  }>(
    '/graphql',
    {
      query: `query ($mobile: String!) {
        getPatientAllAppointments(patientId: "", patientMobile: $mobile, offset: 0, limit: 1) {
          appointments { id patientId }
        }
      }`,
      variables: { mobile: `+91${mobile}` },
    },
    idToken,
  );
  return data.getPatientAllAppointments.appointments[0]!;
}

/** A doctor calls while the application starts; the patient rejects the call, can write instead, and goes home. */
const startup: Journey = async (given) => {
  const { page, backend } = given;
  const mobile = '9800000031';
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, mobile);
  const home = page.getByRole('tab', { name: /medicines/i });
  await home.waitFor();
  const session = await page.evaluate(() => localStorage.getItem('signInSession') ?? '');
  const { id: appointmentId, patientId } = await appointmentOf(backend.url, session, mobile);

  await page.reload({ waitUntil: 'commit' });
  const call = page.getByRole('alertdialog', { name: 'Velorahub' });
  // Only an application that listens already hears a push message; the doctor's side tries again, too.
  const ringing = setInterval(() => {
    const data = { type: 'call_start', appointmentId, patientId, isVideo: 'true', name: 'Dr. Kavya Menon' };
    void backend.post('push', { mobile, text: '', data });
  }, 100);
  try {
    await call.getByText('Dr. Kavya Menon is calling you (video call).').waitFor();
  } finally {
    clearInterval(ringing);
  }
  await call.getByText('Reject').click();
  await call.waitFor({ state: 'detached' });
  await page.getByRole('textbox', { name: 'Message' }).waitFor();
  await page.getByRole('button', { name: /^(go )?back$/i }).click();
  await home.waitFor();

  for (const end = Date.now() + 5000; ; await page.waitForTimeout(100)) {
    const heard = (await backend.events(mobile)).filter(({ service }) => service === 'doctor');
    if (JSON.stringify(heard).includes('^^#PATIENT_REJECTED_CALL')) break;
    if (Date.now() > end) throw new Error('The doctor never learned that the call was rejected.');
  }
};

export default startup;
