/*
 * Tests what becomes of appointments after they are booked: takeovers by a colleague, moves,
 * cancellations and refunds, a membership paid at the hospital, and invoices. The resolvers are
 * called directly with a handmade context, without a network. The tests share the accounts' live
 * objects with them and change these in place to reach a state, such as an offered transfer or a
 * completed visit. history.ts is imported for its side effects alone. Each test takes accounts of
 * its own, so their order doesn't matter to the appointments.
 */
import { accountOf } from '../core/accounts.ts';
import { creditsOf } from '../core/healthCredits.ts';
import { membershipOf } from '../core/membership.ts';
import { sentTo } from '../core/outbox.ts';
import { purchaseOfOrder } from '../core/purchases.ts';
import { settle } from '../core/settle.ts';
import { boughtPlansOf, CreateUserSubscription } from '../membership/subscriptions.ts';
import { consultOrders } from '../payments/history.ts';
import { beginPayment, openPaymentOrder } from '../payments/paymentOrders.ts';
import { appointmentRecord } from './appointmentRecords.ts';
import { paymentRows } from './appointmentQueries.ts';
import { appointmentsOf } from './appointments.ts';
import { bookAppointment } from './booking.ts';
import {
  bookRescheduleAppointment,
  bookTransferAppointment,
  cancelAppointment,
  checkIfReschedule,
} from './changes.ts';
import { doctors, type Doctor } from './doctors.ts';
import './history.ts';
import { getOrderInvoice } from './invoices.ts';
import { momentText, nextSlot } from './slots.ts';

/**
 * The transferId must equal the id of the transfer that the test puts on the appointment; both use
 * 'offered'.
 */
const transferOf = (existingAppointmentId: string, patientId: string, colleague: Doctor) => ({
  BookTransferAppointmentInput: {
    patientId,
    doctorId: colleague.id,
    appointmentDateTime: momentText(Date.now() + 86_400_000)!,
    existingAppointmentId,
    transferId: 'offered',
  },
});

test('members get their health credits also when a colleague took the consultation over', () => {
  const account = accountOf('9812000031');
  const context = { account, headers: new Headers() };
  const patientId = account.people[0]!.id;
  // The doctor must work online and have at least one price with cashback, or the credits at the
  // end could not rise.
  const givesCredits = ({ prices, shifts }: (typeof doctors)[number]) =>
    shifts.some(({ mode }) => mode === 'ONLINE') && prices.some(({ cashback }) => cashback > 0);
  const doctor = doctors.find(givesCredits)!;
  const colleague = doctors.find((one) => one !== doctor && one.speciality === doctor.speciality)!;
  // Looks for a free time from one day ahead on, so the booking can't fail because the time has
  // already passed.
  const timeOf = (one: typeof doctor) => ({
    patientId,
    doctorId: one.id,
    appointmentDateTime: momentText(nextSlot(one, 'ONLINE', Date.now() + 86_400_000))!,
  });

  const booked = bookAppointment(
    null,
    { appointmentInput: { ...timeOf(doctor), appointmentType: 'ONLINE' } },
    context,
  );
  const existingAppointmentId = booked.appointment.id as string;
  // The appointment's id serves as the order id, as bookAppointment registered it with the
  // purchase.
  const purchase = purchaseOfOrder(account, existingAppointmentId, ['consult'])!;
  // Settling calls the purchase's onSettled, which confirms the appointment; until then it only
  // waits for payment.
  settle(purchase, { status: 'TXN_SUCCESS', method: 'UPI', reference: 'R1' });
  const accept = () =>
    bookTransferAppointment(null, transferOf(existingAppointmentId, patientId, colleague), context);
  // No transfer has been offered yet, so the same call that works a few lines further down must
  // fail here.
  expect(accept).toThrow('INVALID_TRANSFER_ID');
  appointmentsOf(account).find(({ id }) => id === existingAppointmentId)!.transfer = {
    id: 'offered',
    doctor: colleague,
    at: Date.now() + 86_400_000,
  };
  const { appointment } = accept();
  // Read after the takeover but before completion, so that the rise can come only from the
  // colleague's consultation being completed.
  const before = creditsOf(account).available;
  // The completed appointment is the colleague's, not the one that was paid for; the credits are
  // found through the purchase that both share.
  appointmentsOf(account).find(({ id }) => id === appointment.id)!.status = 'COMPLETED';
  expect(creditsOf(account).available).toBeGreaterThan(before);
});

test.each(['cancelled', 'taken over by a colleague'])(
  'an appointment that the doctor wanted to move gives its money back once: %s',
  (ending) => {
    const account = accountOf(ending === 'cancelled' ? '9812000032' : '9812000033');
    const context = { account, headers: new Headers() };
    // Relies on the account already having an appointment that the doctor wants to move.
    const moved = appointmentsOf(account).find(({ state }) => state === 'AWAITING_RESCHEDULE')!;
    const cancel = (appointmentId: string) =>
      cancelAppointment(null, { cancelAppointmentInput: { appointmentId, cancelledBy: 'PATIENT' } }, context);
    // Changed in the second case, where the colleague's new appointment is the one to cancel.
    let { id } = moved;
    if (ending !== 'cancelled') {
      const { doctor, patient } = moved;
      const colleague = doctors.find((one) => one !== doctor && one.speciality === doctor.speciality)!;
      moved.transfer = { id: 'offered', doctor: colleague, at: Date.now() + 86_400_000 };
      const answer = bookTransferAppointment(null, transferOf(id, patient.id, colleague), context);
      id = String(answer.appointment.id);
    }
    cancel(id);
    // After a takeover these are two different appointments, and neither may be cancelled again.
    // In the plain case both ids are the same, so the repeated call is simply tried twice.
    for (const again of [id, moved.id]) expect(() => cancel(again)).toThrow('INVALID_APPOINTMENT_ID');
    expect(moved.purchase?.refunds).toHaveLength(1);
    // Gathers both appointments of a takeover, since each could list the refund; the rows of all
    // of them together must show it once.
    const paidWithIt = appointmentsOf(account).filter(({ purchase }) => purchase === moved.purchase);
    expect(paidWithIt.flatMap(paymentRows).filter(({ key }) => key.startsWith('Refund'))).toHaveLength(1);
  },
);

test('a move that a late doctor causes is free, also after three others', () => {
  const account = accountOf('9899900001');
  const context = { account, headers: new Headers() };
  // An appointment whose time has passed while it is still PENDING stands for a doctor who is
  // late.
  const late = appointmentsOf(account).find(({ status, at }) => status === 'PENDING' && at < Date.now())!;
  // Three moves would normally be the limit, so this shows that the free move is allowed in spite
  // of it.
  late.rescheduleCount = 3;
  const check = () => checkIfReschedule(null, { existAppointmentId: late.id }, context);
  // While the doctor is late, the count is reported as 2 although 3 is stored, and the move costs
  // nothing.
  expect(check()).toMatchObject({ isPaid: 0, isCancel: 0, rescheduleCount: 2 });
  const move = (days: number) =>
    bookRescheduleAppointment(
      null,
      {
        bookRescheduleAppointmentInput: {
          appointmentId: late.id,
          doctorId: late.doctor.id,
          patientId: late.patient.id,
          newDateTimeslot: momentText(nextSlot(late.doctor, 'ONLINE', Date.now() + days * 86_400_000))!,
        },
      },
      context,
    );
  // The free move leaves the count at 3. The new time lies ahead, so the usual rules hold again
  // and the next move is refused.
  expect(move(5).appointmentDetails).toMatchObject({ rescheduleCount: 3, status: 'PENDING' });
  expect(check()).toMatchObject({ isPaid: 1, isCancel: 1, rescheduleCount: 3 });
  expect(() => move(6)).toThrow('RESCHEDULE_COUNT_EXCEEDED');
});

test('a membership that is to be paid for at the hospital ends with its visit', () => {
  const account = accountOf('9712000033');
  const context = { account, headers: new Headers({ host: 'localhost' }) };
  const patientId = account.people[0]!.id;
  // A doctor who takes appointments only by request is passed over, because this test books a time
  // directly.
  const doctor = doctors.find(({ modes, byRequest }) => modes.includes('PHYSICAL') && !byRequest.length)!;
  const time = {
    doctorId: doctor.id,
    appointmentDateTime: momentText(nextSlot(doctor, 'PHYSICAL', Date.now() + 86_400_000))!,
  };
  const { appointment } = bookAppointment(
    null,
    { appointmentInput: { patientId, ...time, appointmentType: 'PHYSICAL' } },
    context,
  );
  const id = appointment.id as string;
  const fee = appointment.discountedAmount as number;
  const UserSubscription = {
    mobile_number: account.mobile,
    plan_id: 'ORVANAPlan',
    sub_plan_id: 'orvana-12',
  };
  CreateUserSubscription(null, { UserSubscription }, context);
  const [plan] = boughtPlansOf(account);
  // One payment order covers two purchases, the visit and the membership, which ties them together
  // for the cancellation below.
  const order = openPaymentOrder(account, [purchaseOfOrder(account, id, ['consult'])!, plan!.purchase]);
  // Everything is to be paid in cash: 499 is the membership's part, as the transaction below
  // confirms, and the rest is the visit's fee.
  beginPayment(order, { healthCredits: 0, cash: fee + 499, online: 0 });

  const transactions = () =>
    consultOrders(null, { patientId, pageNo: 1, pageSize: 8 }, context).appointments.filter(
      ({ orderType }) => orderType === 'SUBSCRIPTION',
    );
  // The reception asks for both.
  expect(appointmentRecord('', appointmentsOf(account)[0]!).discountedAmount).toBe(fee + 499);
  // The membership holds before the cash has been received; its transaction is still PENDING.
  expect(membershipOf(account)).not.toBeNull();
  expect(transactions()).toMatchObject([{ PaymentOrders: { paymentStatus: 'PENDING', amountPaid: 499 } }]);

  // Nothing has been paid yet, so cancelling the visit must also end the membership, remove its
  // transaction and tell the account in its last message.
  cancelAppointment(null, { cancelAppointmentInput: { appointmentId: id, cancelledBy: 'PATIENT' } }, context);
  expect(membershipOf(account)).toBeNull();
  expect(transactions()).toEqual([]);
  expect(sentTo(account.mobile).at(-1)!.text).toMatch(/ has ended with it\.$/);
});

test('an invoice goes to the patient of the appointment alone', () => {
  const account = accountOf('9812000034');
  const context = { account, headers: new Headers({ host: 'localhost' }) };
  const { id: appointmentId, patient } = appointmentsOf(account).find(
    ({ status }) => status === 'COMPLETED',
  )!;
  const ask = (patientId: string) => getOrderInvoice(null, { patientId, appointmentId }, context);
  expect(ask(patient.id)).toMatch(/^http:\/\/localhost\/documents\/.+\.pdf$/);
  // Someone else of the same account, which shows that belonging to the account isn't enough: the
  // invoice is refused unless the patient is the appointment's own.
  const relative = account.people.find((person) => person !== patient)!;
  expect(() => ask(relative.id)).toThrow('INVALID_PATIENT_ID');
});
