import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone.js';
import utc from 'dayjs/plugin/utc.js';
import type { Page } from 'playwright-core';
import { appointmentsOf } from '../backend/src/consultations/appointments.ts';
import { accountOf } from '../backend/src/core/accounts.ts';
import { decide } from './bank.ts';
import { anotherPhone, signIn, type Journey } from './support.ts';

dayjs.extend(utc);
dayjs.extend(timezone);

const HOSPITAL = 'Asia/Kolkata';

/** Each asks a doctor of their own: the first free time of one is given once. */
type Family = { mobile: string; zone: string; doctor: string };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const text = (page: Page, shown: string | RegExp) => page.getByText(shown).last();
const answerBank = (page: Page, answer: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: answer, exact: true }).click();

/** Whoever books for the first time says who they are on the way. */
async function introduce(page: Page) {
  await page.getByTestId('textInput-First Name *').fill('Tara');
  await page.getByTestId('textInput-Last Name *').fill('Sen');
  await page.getByTestId('button-dob').click();
  await page.getByText('Confirm', { exact: true }).click();
  await page.getByTestId('button-GenderOption').filter({ hasText: 'Female' }).click();
  await page.getByTestId('skuReminderList').last().click();
  // A menu that is left before it has quite opened makes its library complain.
  await page.waitForTimeout(300);
  await page.getByRole('menuitem', { name: 'Self', exact: true }).click();
  await button(page, 'SAVE').click();
  await page.getByText('Add Patient details').waitFor({ state: 'detached' });
}

/** The bank refuses at first. What is paid for is told in the time of the phone. */
async function bookDoctor(page: Page, { mobile, zone, doctor }: Family) {
  await page.getByRole('tab', { name: 'Consult' }).click();
  await page.getByText('Top Specialities').waitFor();
  await page.getByPlaceholder(/Search Doctors/).fill(doctor);
  await page.getByText(`Dr. ${doctor}`).first().click();
  await button(page, /Book Video Consult/i).click();
  await introduce(page);
  await button(page, 'PROCEED').click();
  await button(page, /^PAY ₹/).click();
  await text(page, 'Deccan Bank').click();
  await answerBank(page, 'Refuse');
  await button(page, /^RETRY WITH ANOTHER/).click();
  await page.getByText('Payment Failed').waitFor({ state: 'detached' });
  await text(page, 'Coastal Bank').click();
  await answerBank(page, 'Pay');
  await text(page, 'Payment Successful').waitFor();
  const booked = appointmentsOf(accountOf(mobile)).find(({ status }) => status === 'PENDING')!;
  await text(page, dayjs(booked.at).tz(zone).format('DD MMM YYYY, h:mm A')).waitFor();
  return booked;
}

/**
 * A test before breakfast at seven, as the hospital's clocks show it. The application is closed while the bank decides,
 * and tells of it afterwards.
 */
async function bookTest(page: Page, url: string, mobile: string) {
  // The page asks where they are as soon as it has looked for an address.
  const whereabouts = page.getByTestId('button-nonServiceable');
  await page.addLocatorHandler(whereabouts, async () => {
    await whereabouts.getByText('SELECT LOCATION').click();
    await page.getByPlaceholder('Search for street name').fill('Sunbird Hill');
    await button(page, 'Sunbird Hill').click();
  });
  await page.getByRole('tab', { name: 'Tests' }).click();
  await button(page, /search/i).click();
  await page.getByRole('textbox', { name: 'Search tests & packages' }).last().fill('fasting');
  await button(page, /^ADD Glucose, Fasting/).click();
  await button(page, 'GO TO CART').click();
  await button(page, 'CONTINUE').click();
  await button(page, 'CONFIRM LOCATION AND PROCEED').click();
  await page.getByTestId('textInput-Enter House & Society Details').fill('7, Sea View');
  await page.getByTestId('button-HOME').click();
  await page.getByTestId('button-SAVE ADDRESS').click();
  // The first day is the hospital's today, where seven may be over.
  await page.getByTestId('button-testSlotSelection').nth(1).click();
  await page.getByRole('radio', { name: /^07:00 AM/ }).click();
  await button(page, 'CHECKOUT').click();
  await button(page, 'MAKE PAYMENT').click();
  await text(page, 'Google Pay').click();
  await answerBank(page, 'Leave pending');
  await page.getByText(/^(Please Wait|Payment Pending)$/).waitFor();
  decide(mobile, 'success');
  await page.goto(url);
  await text(page, 'Payment Successful').waitFor();
  await button(page, 'CLOSE').click();
}

/** By the third day the consultation is over, and the doctor is asked again in the same way. */
async function bookFollowUp(page: Page, { doctor }: Family) {
  await page.getByRole('tab', { name: 'Consult' }).click();
  await button(page, 'My Appointments').click();
  await button(page, 'Search appointments').click();
  await page.getByRole('textbox', { name: /^Search by doctor/ }).fill(doctor);
  await button(page, 'BOOK FOLLOW UP').click();
  await text(page, 'Consult Online').waitFor();
  await button(page, 'PROCEED').click();
  await text(page, 'Online Consultation').waitFor();
}

/**
 * Three days of a family that is new, wherever their phone is: hospitals name their slots by their own clocks, and
 * what is booked is told as the same moment in the time of the phone, but for who comes to take a sample.
 */
async function live(given: Parameters<Journey>[0], family: Family) {
  const { mobile } = family;
  const { page, url, backend } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, mobile);
  const booked = await bookDoctor(page, family);

  await page.goto(url);
  await bookTest(page, url, mobile);
  const seven = dayjs().tz(HOSPITAL).add(1, 'day').startOf('day').hour(7);
  await page.getByRole('tab', { name: 'Tests' }).click();
  await text(page, seven.format('DD MMM, hh:mm a')).waitFor();
  const sent = (await backend.sent(mobile)).map((one) => one.text).join('\n');
  if (!sent.includes(`We come on ${seven.format('ddd, DD MMM, h:mm A')}.`))
    throw new Error(`The hospital comes at another time:\n${sent}`);

  Object.assign(booked, { at: booked.at - 10 * 86_400_000, status: 'COMPLETED' });
  await bookFollowUp(page, family);
}

const newFamily: Journey = async (given) => {
  const { page } = given;
  const [inGreenwich, inNewYork] = [
    await anotherPhone(page, 'UTC'),
    await anotherPhone(page, 'America/New_York'),
  ];
  await Promise.all([
    live(given, { mobile: '8758000101', zone: HOSPITAL, doctor: 'Fatima Jain' }),
    live({ ...given, page: inGreenwich }, { mobile: '8758000102', zone: 'UTC', doctor: 'Tarun Gowda' }),
    live(
      { ...given, page: inNewYork },
      { mobile: '8758000103', zone: 'America/New_York', doctor: 'Preeti Desai' },
    ),
  ]);
  await inGreenwich.context().close();
  await inNewYork.context().close();
};

export default newFamily;
