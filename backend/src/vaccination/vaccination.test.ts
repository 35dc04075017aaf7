/*
 * Tries vaccination bookings, their payment and the registry in two ways. Some tests go through
 * the application's own GraphQL calls as a signed-in member, prepared by member, freeSlot and
 * booking. Others call the backend's functions directly, prepared by inPayment or by hand, where
 * they need to play the bank or move the clock. The tests that book use different mobile numbers,
 * because a second booking for the same dose is refused while the first stands.
 */
import { signInForTests } from '../../../jest/signIn';
import { certificateRequest } from '@/api/vaccinationRegistry';
import { brokenRule } from '@/components/vaccination/booking/model';
import { AppConfig } from '@/config/AppConfig';
import { settings } from '@/config/settings';
import * as calls from '@/graphql/calls/vaccination';
import { createInternalOrder } from '@/graphql/calls/payments';
import { buildVaccineGraphQLClient } from '@/graphql/client/vaccinationClient';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { fetchAndActivate, remoteValue } from '@/platform/remoteSettings';
import { corporateBenefits } from '../../demo/memberships.ts';
import { accountOf } from '../core/accounts.ts';
import { sentTo } from '../core/outbox.ts';
import { purchaseOfOrder } from '../core/purchases.ts';
import { benefitRecord } from '../membership/benefits.ts';
import { corporatePlanOf } from '../membership/corporate.ts';
import { beginPayment, finishPayment, paymentOrderOf } from '../payments/paymentOrders.ts';
import { bookingWith, CancelAppointment, CreateAppointment } from './bookings.ts';
import { dates, sitesIn, slotsOn } from './sites.ts';

/**
 * Takes the first patient of the account as the member. The sign-in wants the bare ten digits, the
 * query the same number with +91. The vaccination client is built from the id token of that
 * sign-in, so both clients speak for the same person.
 */
async function member(number: string) {
  const { client, idToken } = await signInForTests(number);
  const variables = { mobileNumber: `+91${number}` };
  const { data } = await client.query({ query: GET_PATIENTS_MOBILE, variables });
  const [self] = data.getPatientByMobileNumber!.patients!;
  return { client, vaccination: buildVaccineGraphQLClient(idToken), self: self! };
}

type Member = Awaited<ReturnType<typeof member>>;

/** The first free slot some days ahead, at a hospital or at a clinic, where one pays at the desk. */
async function freeSlot({ vaccination, self }: Member, payment: string) {
  const asked = { patient_id: self.id, is_retail: true, dose_number: 'FIRST' } as const;
  const sites = await calls.getVaccinationSites(vaccination, { city: 'Delhi', ...asked });
  for (const site of sites?.response ?? []) {
    // Takes the fourth of the days marked as available. A site with fewer leaves day undefined,
    // and the slots are then asked for without a date.
    const day = site.session_dates?.filter(({ available }) => available)[3];
    const slots = await calls.getVaccinationSlots(vaccination, {
      resource_id: site.id,
      session_date: day?.date,
      ...asked,
    });
    // How a slot is paid depends on the kind of site, so a site without a match only moves the
    // search on to the next one.
    const slot = slots.find((one) => one.payment_type === payment && one.available_for_booking);
    if (slot) return slot;
  }
  throw new Error(`No slot with ${payment}`);
}

const booking = ({ self }: Member, slotId: string) => ({
  patient_id: self.id,
  resource_session_id: slotId,
  dose_number: 'FIRST' as const,
  booking_source: 'MOBILE' as const,
  subscription_inclusion_id: '',
  user_subscription_id: '',
});

test('a vaccination is booked once, found and cancelled by its owner alone', async () => {
  const asha = await member('9813000021');
  const other = await member('9813000022');
  const slot = await freeSlot(asha, 'COD');
  const booked = await calls.bookVaccination(asha.vaccination, booking(asha, slot.id));
  expect(booked?.success).toBe(true);
  const { id, display_id } = booked!.response!;
  // A repeated booking is answered, not thrown: success is false and the message names the
  // patient. Ids that belong to somebody else make the call reject instead, as below.
  const again = await calls.bookVaccination(asha.vaccination, booking(asha, slot.id));
  expect(again).toMatchObject({ success: false, message: 'Asha already has a booking for this dose.' });

  // toMatchObject overlooks further fields but not further elements, so this also shows that the
  // refused second try left no booking behind.
  expect((await calls.getVaccinationBookings(asha.vaccination))?.response).toMatchObject([
    { id, status: 'BOOKED', patient_info: { firstName: 'Asha', relation: 'ME' } },
  ]);
  expect((await calls.getVaccinationBookings(other.vaccination))?.response).toEqual([]);
  // The three calls start together while the array is built. Two carry the id of Asha's booking
  // and the third her patient id, which is why the pattern allows either error.
  for (const call of [
    calls.getVaccinationBooking(other.vaccination, id),
    calls.cancelVaccination(other.vaccination, id, display_id!),
    calls.bookVaccination(other.vaccination, booking(asha, slot.id)),
  ])
    await expect(call).rejects.toThrow(/INVALID_(APPOINTMENT|PATIENT)_ID/);

  // Comes after the other member's calls, which need a booking that still stands.
  expect(await calls.cancelVaccination(asha.vaccination, id, display_id!)).toBe(true);
  expect((await calls.getVaccinationBooking(asha.vaccination, id))?.status).toBe('CANCELLED');
  // The page is asked for after the cancellation and must still show the display id.
  const page = await fetch(`${settings.hosts.site}/vaccine-booking/${id}`);
  expect(await page.text()).toContain(String(display_id));
});

test('a slot that is paid in the application waits for its payment', async () => {
  const asha = await member('9813000023');
  const slot = await freeSlot(asha, 'IN_APP_PURCHASE');
  const booked = await calls.bookVaccination(asha.vaccination, booking(asha, slot.id));
  const { id } = booked!.response!;
  // The booking paid at the desk was BOOKED at once; this one stays at ORDER_INITIATED until money
  // arrives.
  expect((await calls.getVaccinationBooking(asha.vaccination, id))?.status).toBe('ORDER_INITIATED');
  // The order goes through the general client, not the vaccination one. It holds a single booking,
  // so its amount and the total are the same price.
  const order = await createInternalOrder(asha.client, {
    orders: { vaccination: [{ order_id: id, amount: slot.selling_price, patient_id: asha.self.id }] },
    total_amount: slot.selling_price,
  });
  expect(order.data.createOrderInternal?.success).toBe(true);
});

const bank = { type: 'NB', method: 'NB' };

/** A booking whose payment has begun. */
function inPayment(mobile: string) {
  // The backend's functions take the account from the context, so no sign-in is needed here.
  const account = accountOf(mobile);
  const context = { account, headers: new Headers() };
  // The dates ascend, so findLast picks a slot on the latest day that has one, far from ending
  // while the test runs. Ending the condition with places skips full sessions, as 0 is falsy.
  const slot = dates()
    .flatMap((date) => sitesIn('Delhi').flatMap((site) => slotsOn(site, date, false)))
    .findLast(({ paymentType, places }) => paymentType === 'IN_APP_PURCHASE' && places)!;
  const appointmentInput = { patient_id: account.people[0]!.id, resource_session_id: slot.id };
  const { id } = CreateAppointment(null, { appointmentInput }, context).response as { id: string };
  // Booking a slot that is paid in the application leaves a purchase behind. It is found by the
  // booking's id and leads to the payment order that the bank decides on.
  const { paymentOrderId } = purchaseOfOrder(account, id, ['vaccination'])!;
  const order = paymentOrderOf(account, paymentOrderId)!;
  // The whole price is paid online, with no credits or cash. pay runs once here and is also
  // returned, so that a test can begin the same order again.
  const pay = () => beginPayment(order, { healthCredits: 0, cash: 0, online: slot.price });
  pay();
  return { account, context, id, order, pay };
}

test('whoever closes the page of the bank can pay once more', () => {
  const { id, order, pay } = inPayment('9813000027');
  // An aborted payment is not the end of its order: pay() begins the same one again, and the
  // success that follows must still turn the booking to BOOKED.
  finishPayment(order, 'aborted', bank);
  pay();
  expect(finishPayment(order, 'success', bank)).toBe('success');
  expect(bookingWith(id)?.status).toBe('BOOKED');
});

test('a bank that answers after the cancellation takes no money', () => {
  const { account, context, id, order } = inPayment('9813000026');
  // A pending answer leaves the payment undecided, so that the bank still has something to answer
  // after the cancellation.
  expect(finishPayment(order, 'pending', bank)).toBe('pending');

  expect(CancelAppointment(null, { appointment_id: id }, context).success).toBe(true);
  // The bank reports success, yet the result is failure: what finishPayment returns is the outcome
  // that counts, and a cancelled booking outweighs the bank's word.
  expect(finishPayment(order, 'success', bank)).toBe('failure');
  expect(bookingWith(id)?.status).toBe('CANCELLED');
  // Read after the bank's late answer, so the last message being the cancellation shows that no
  // confirmation followed it.
  expect(sentTo(account.mobile).at(-1)!.text).toMatch(/^Velorahub: the vaccination of .+ is cancelled\.$/);
});

test('an employer pays for no more than promised, though a booking is cancelled in the next month', () => {
  // Months count from 0, so this is 31 January 2027. The slot of 3 February, a Wednesday, lies
  // within the days that slotsOn offers, and one day later the clock is already in the next month.
  jest.useFakeTimers({ now: new Date(2027, 0, 31, 10), doNotFake: ['performance'] });
  const account = accountOf('9899600029');
  const context = { account, headers: new Headers() };
  const [slot] = sitesIn('Delhi').flatMap((site) =>
    slotsOn(site, '2027-02-03', true).filter(({ places }) => places),
  );
  // Books for the third person of the account under the employer's plan; the benefit looked at
  // below is the one for dependents.
  const appointmentInput = {
    patient_id: account.people[2]!.id,
    resource_session_id: slot!.id,
    user_subscription_id: corporatePlanOf(account)!.id,
  };
  const { id } = CreateAppointment(null, { appointmentInput }, context).response as { id: string };
  jest.setSystemTime(new Date(2027, 1, 1, 10));
  expect(CancelAppointment(null, { appointment_id: id }, context).success).toBe(true);
  const benefit = corporateBenefits.find(({ action }) => action === 'DEPENDENT_VACCINATION_REG')!;
  // Exactly 0 is wanted. A 1 would mean that the cancelled booking still counts, and a number
  // below 0 that the employer would pay for more than the plan allows.
  expect(benefitRecord('', account, benefit).attribute_type).toMatchObject({ used: 0 });
  jest.useRealTimers();
});

test('the registry tells a certificate to whoever reads the one-time code', async () => {
  const asha = await member('9813000024');
  const mobileNumber = '+919713000025';
  const people = () => calls.getBeneficiaries(asha.vaccination, mobileNumber);
  // The number asked about is not the one that Asha signed in with, so her sign-in alone is not
  // enough. The same call succeeds further down, once the code has been verified.
  await expect(people()).rejects.toThrow('FORBIDDEN');
  const step = { operationType: 'GENERATE_OTP', mobileNumber, otp: '', txnId: '' } as const;
  const sent = await calls.loginToRegistry(asha.vaccination, step);
  // The code went to the number asked about, so it is read from the development outbox of that
  // number.
  const outbox = await fetch(`${settings.localBackend}/dev/outbox?mobile=9713000025`);
  const [message] = (await outbox.json()) as { text: string }[];
  const otp = /\d{6}/.exec(message!.text)![0];
  const verify = (code: string) =>
    calls.loginToRegistry(asha.vaccination, {
      operationType: 'VERIFY_OTP',
      mobileNumber,
      otp: code,
      txnId: sent?.response?.txnId,
    });
  // The order matters: a wrong code gives 400 and leaves the transaction open for the right one,
  // while the right code works once and gives 401 when it is repeated.
  expect((await verify('000000'))?.code).toBe(400);
  const token = (await verify(otp))?.response?.token ?? '';
  expect((await verify(otp))?.code).toBe(401);

  const [first] = (await people()) ?? [];
  // The certificate is fetched with the headers made from the registry's token; the bare address
  // answers 401.
  const { url, headers } = certificateRequest(first!.beneficiary_reference_id!, token);
  const certificate = await fetch(url, { headers });
  expect(certificate.headers.get('content-type')).toBe('application/pdf');
  expect((await fetch(url)).status).toBe(401);
});

test('the booking of whoever has registered is verified, has an invoice, and can still be cancelled', async () => {
  const asha = await member('9813000030');
  const slot = await freeSlot(asha, 'COD');
  const { id, display_id } = (await calls.bookVaccination(asha.vaccination, booking(asha, slot.id)))!
    .response!;
  // Registers under the number and uhid of the member who holds the booking, which is how the
  // registration can turn that booking to VERIFIED.
  const registration = {
    mobileNumber: '9813000030',
    name: 'Asha Rao',
    birth_year: '1988',
    uhid: asha.self.uhid,
  };
  // Serves both steps: the first goes without a code or transaction, the second brings the code
  // from the outbox and the txnId that the first returned.
  const register = (step: 'GENERATE_OTP' | 'VERIFY_OTP', otp = '', txnId = '') =>
    calls.registerWithRegistry(asha.vaccination, { ...registration, operationType: step, otp, txnId });
  const txnId = (await register('GENERATE_OTP'))?.response?.txnId ?? '';
  const outbox = await fetch(`${settings.localBackend}/dev/outbox?mobile=9813000030`);
  const texts = ((await outbox.json()) as { text: string }[]).map(({ text }) => text);
  // The outbox of this number can hold other messages too, so the right one is chosen by its words
  // before its leading six digits are read.
  const otp = /^\d{6}/.exec(texts.find((text) => text.includes('vaccination registry'))!)![0];
  expect((await register('VERIFY_OTP', otp, txnId))?.code).toBe(200);
  expect((await calls.getVaccinationBooking(asha.vaccination, id))?.status).toBe('VERIFIED');
  expect((await fetch(`${settings.hosts.site}/vaccine-booking/invoice/${id}`)).status).toBe(200);
  expect(await calls.cancelVaccination(asha.vaccination, id, display_id!)).toBe(true);
});

test('nobody is answered without signing in', async () => {
  const nobody = buildVaccineGraphQLClient('');
  await expect(calls.getVaccinationBookings(nobody)).rejects.toThrow('GraphQL error: UNAUTHENTICATED');
});

test('a relative is registered with the code that their own phone received', async () => {
  const asha = await member('9813000027');
  const registration = {
    operationType: 'GENERATE_OTP',
    mobileNumber: '+919713000028',
    name: 'Rohan Rao',
    birth_year: '1986',
  } as const;
  // Sent with Asha's sign-in but the relative's number. The code must land in the outbox of the
  // number in the request.
  const sent = await calls.registerWithRegistry(asha.vaccination, registration);
  expect(sent).toMatchObject({ code: 200, response: { txnId: expect.any(String) } });
  const own = await fetch(`${settings.localBackend}/dev/outbox?mobile=9713000028`);
  expect(await own.json()).toMatchObject([{ text: expect.stringMatching(/one-time code/) }]);
});

test('the rules of every city keep the vaccines for grown-ups from a child', async () => {
  await fetchAndActivate();
  // Puts the fetched rules into the application's configuration before brokenRule is asked about
  // them.
  AppConfig.Configuration.Vacc_City_Rule = remoteValue(
    'Vacc_City_Rule_QA',
  ) as typeof AppConfig.Configuration.Vacc_City_Rule;
  const cities = remoteValue('Vaccination_Cities_QA') as string[];
  const { self } = await member('9813090000');
  const bornIn = (year: number) => ({ ...self, dateOfBirth: `${year}-01-01` });
  // Gives one entry for each pair of city and dose that breaks no rule. With 5 cities, somebody
  // who may have both doses everywhere gets 10 entries, and somebody who may have none gets an
  // empty list.
  const offered = (year: number) =>
    cities.flatMap((city) =>
      (['Dose 1', 'Dose 2'] as const).filter(
        (dose) => !brokenRule({ patient: bornIn(year), dose, city, vaccine: '', isRetail: true }),
      ),
    );
  // Birthdays are on 1 January, so the ages are 3 and 30 on whatever day of the year the test
  // runs.
  const thisYear = new Date().getFullYear();
  expect(offered(thisYear - 3)).toEqual([]);
  expect(offered(thisYear - 30)).toHaveLength(2 * cities.length);
});
