import type { Browser, Page } from 'playwright-core';
import { openBrowser } from '../scripts/browser.ts';
import { signIn, type Journey } from './support.ts';

/** Fails unless what a video shows changes. */
async function moves(page: Page, label: string) {
  const video = page.locator(`video[aria-label="${label}"]`);
  await video.waitFor();
  const isMoving = () =>
    video.evaluate(async (element) => {
      const { currentTime } = element as HTMLVideoElement;
      await new Promise((resolve) => setTimeout(resolve, 500));
      const { currentTime: later, videoWidth } = element as HTMLVideoElement;
      return videoWidth > 0 && later > currentTime;
    });
  for (let tries = 0; tries < 30; tries++) if (await isMoving()) return;
  throw new Error(`"${label}" stands still.`);
}

/** A browser whose pages are halted answers nothing, as one without a connection: none can be told to cut a call. */
async function signalPages(browser: Browser, signal: 'SIGSTOP' | 'SIGCONT') {
  const session = await browser.newBrowserCDPSession();
  const { processInfo } = await session.send('SystemInfo.getProcessInfo');
  for (const { type, id } of processInfo) if (type === 'renderer') process.kill(id, signal);
  await session.detach();
}

/**
 * Patient and doctor see each other, lose the connection and find each other again. The patient goes to the chat to
 * read what the doctor writes, comes back and hangs up.
 */
const call: Journey = async (given) => {
  const { page, backend } = given;
  const mobile = '9800000142';
  const context = page.context();
  const post = (what: 'push' | 'doctor', more: object) => backend.post(what, { mobile, ...more });
  await context.grantPermissions(['camera', 'microphone']);
  await signIn(given, mobile);
  await page.getByRole('tab').first().waitFor();

  const { id } = (await post('doctor', { step: 'now' })) as { id: string };
  await post('doctor', { appointment: id, step: 'start' });
  const enter = page.getByRole('button', { name: 'CONSULT ROOM' });
  // A journey cannot see when the application has begun to listen, so it tries again.
  for (let tries = 0; tries < 10 && !(await enter.isVisible()); tries++) {
    await post('push', { data: { type: 'Reminder_Appointment_15', appointmentId: id, content: 'Soon' } });
    await enter.waitFor({ timeout: 2000 }).catch(() => {});
  }
  await enter.click();
  await page.getByRole('button', { name: /^JOIN CALL/ }).click();
  await page.getByRole('button', { name: 'End call' }).waitFor();

  await using clinic = (await openBrowser())!;
  const doctor = await clinic.newPage({ permissions: ['camera', 'microphone'] });
  await doctor.goto(`${backend.url}/dev/doctor?mobile=${mobile}`);
  await doctor.getByRole('button', { name: 'Call with picture' }).click();
  await page.getByText(/^Connected\s+\d\d : \d\d$/).waitFor();
  await moves(page, 'Your picture');
  const other = await page.locator('video[aria-label^="Picture of"]').getAttribute('aria-label');
  await moves(page, other!);
  await moves(doctor, 'Patient');

  await signalPages(clinic, 'SIGSTOP');
  await page.getByText('Reconnecting Call...').waitFor();
  await signalPages(clinic, 'SIGCONT');
  await page.getByText('Reconnected').waitFor();
  await moves(page, other!);
  await moves(doctor, 'Patient');

  await post('doctor', { appointment: id, step: 'write', text: 'Please take the test' });
  await page.getByRole('button', { name: 'Back to the chat' }).click();
  await page.getByText('Please take the test').waitFor();
  await page.getByRole('button', { name: /Tap to return to call$/ }).click();
  await moves(page, other!);

  await page.getByRole('button', { name: 'End call' }).click();
  await page.getByText('You Disconnected the call').waitFor();
  await page.getByText('Video call ended').first().waitFor();
  await doctor.getByText('Video call ended').first().waitFor();
};

export default call;
