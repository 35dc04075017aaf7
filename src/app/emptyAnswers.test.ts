/*
 * Puts changes of many kinds through a client whose mutation succeeds but answers with nulls, and
 * expects each to be recognised as made all the same. A row supplies the change, the empty answer
 * and the state that queries report afterwards. The client is built on a small function that tells
 * mutations from queries and remembers whether a mutation has been sent, so the same query can
 * answer differently before and after it.
 */
import { renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { moveAppointment } from '@/components/consultations/appointments/changes/calls';
import { bookPackageConsult } from '@/components/consultations/packages/booking/bookConsult';
import { bookTransfer } from '@/components/consultations/transfer/bookTransfer';
import { createTicketSending } from '@/components/help/ticketForm/sendTicket';
import { switchPatient } from '@/components/labTests/orders/again/switchPatient';
import { moveVisit } from '@/components/labTests/orders/change/changes';
import { createActivation } from '@/components/membership/corporate/activation';
import { deleteCard } from '@/components/payments/instruments/saved/accounts';
import { useOrderUpdate } from '@/components/payments/pay/paying/useOrderUpdate';
import { fillCart } from '@/components/pharmacy/orders/parts/fillCart';
import { book, type Order } from '@/components/vaccination/booking/book';
import { createClient } from '@/graphql/client/adapter';
import type { VeloraClient } from '@/graphql/client/client';
import { ClientProvider } from '@/graphql/client/context';
import { proceedToOneClickPayment } from '@/store/pharmacyCart/creditPayment';

/**
 * 05:06 UTC is 10:36 in the morning in India, five and a half hours ahead. The row for the lab
 * test visit passes that local time as "10:36 AM", so the two must be changed together.
 */
const at = '2027-03-04T05:06:00.000Z';
/**
 * The ticket in the row for enquiries carries `category` as its `type` and `reason` as its
 * `category`. It is built from this object, so the two cannot drift apart.
 */
const enquiry = { patientId: 'p', category: 'Pharmacy', reason: 'Late', comments: 'Where is it?' };
const slot = { id: 'slot', start_date_time: at, payment_type: 'CASH' };
/**
 * The site, the start time and the way of paying come back in the appointment of the vaccination
 * row, under other field names. Changing one here without the other would describe a different
 * booking.
 */
const order = { wish: { dose: '' }, site: { id: 'site' }, slot, params: {} } as unknown as Order;
/**
 * Its row passes this card both as the one to delete and as the whole list of saved cards. The
 * list held afterwards is empty, which is what shows that it is gone.
 */
const card = { card_reference: 'card' } as Parameters<typeof deleteCard>[2];

/**
 * Paying by credits comes out of a hook, which can only run inside a component. It is therefore
 * rendered under a provider that holds the row's client, and the function that it returns is
 * called from outside.
 */
async function payWithCredits(client: VeloraClient) {
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(ClientProvider, { value: client }, children);
  const payment = { order: { paymentId: 'o' } } as Parameters<typeof useOrderUpdate>[0];
  const { result } = await renderHook(() => useOrderUpdate(payment), { wrapper });
  return result.current.payByCredits();
}

/** A change, what its answer holds, and what the back end holds once the change is made. */
type Row = [string, (client: VeloraClient) => Promise<unknown>, object, object];

/**
 * Every row has to end in a truthy value. Where a function resolves to an object, the row picks
 * out the part that proves success: the order, the id, or the absence of a refusal. An object
 * alone would be truthy even if it reported a failure.
 */
const changes: Row[] = [
  [
    'an appointment was moved',
    (client) => moveAppointment(client, { id: 'a', patientId: 'p' } as never, at, false),
    { bookRescheduleAppointment: { appointmentDetails: null } },
    { getAppointmentData: { appointmentsHistory: [{ appointmentDateTime: at }] } },
  ],
  [
    'a colleague has taken over',
    (client) =>
      bookTransfer(client, { appointmentId: 'a', patientId: 'p', doctorId: 'd', time: at, transferId: 't' }),
    { bookTransferAppointment: { appointment: null } },
    { getAppointmentHistory: { appointmentsHistory: [{ appointmentDateTime: at, status: 'PENDING' }] } },
  ],
  [
    'a vaccination is booked',
    (client) => book(client, order),
    { CreateAppointment: { success: true, response: null } },
    {
      GetAllAppointments: {
        success: true,
        response: [
          {
            id: 'v',
            status: 'ORDER_INITIATED',
            resource_id: 'site',
            payment_type: 'CASH',
            dose_number: 'FIRST',
            resource_session_details: { start_date_time: at },
          },
        ],
      },
    },
  ],
  [
    'an enquiry is raised',
    (client) => createTicketSending(client)(enquiry),
    { createHelpTicketv2: null },
    { getHelpdeskTicketsv2: { tickets: [{ id: 't', type: enquiry.category, category: enquiry.reason }] } },
  ],
  [
    'an order is for somebody else',
    (client) => switchPatient(client, { id: 'o' } as never, 'p'),
    { switchDiagnosticOrderPatientID: { status: null } },
    { getDiagnosticOrderDetails: { ordersList: { id: 'o', patientId: 'p' } } },
  ],
  [
    'the visit for a lab test was moved',
    (client) =>
      moveVisit(client, { id: 'o' } as never, {
        day: '2027-03-04',
        slot: { startTime: '10:36 AM' } as never,
        reason: '',
      }),
    { rescheduleDiagnosticsOrderv2: { status: null } },
    { getDiagnosticOrderDetails: { ordersList: { id: 'o', slotDateTimeInUTC: at } } },
  ],
  [
    'a card is forgotten',
    (client) => deleteCard(client, 'p', card, [card]),
    { deleteCardFromLockerV2: { deleted: null } },
    { getSavedCardList: { cards: [] } },
  ],
  [
    'an order is paid with health credits',
    payWithCredits,
    { createAndUpdateOrder: { payment_status: null } },
    { getOrderInternal: { payment_status: 'TXN_SUCCESS' } },
  ],
  [
    'a cart is paid with health credits',
    (client) =>
      proceedToOneClickPayment(client, { oneClickPayment: { patientID: 'p' } as never }).then(
        (paid) => paid?.order,
      ),
    { oneClickPayment: { status: true, data: null } },
    {
      getMedicineOrdersOMSList: { medicineOrdersList: [{ orderAutoId: 7 }] },
      getMedicineOrderOMSDetailsWithAddress: {
        medicineOrderDetails: { medicineOrderPayments: [{ healthCreditsRedeemed: 5 }] },
      },
    },
  ],
  [
    'medicines are ordered again',
    (client) => fillCart(client, 'p', { medicineOrderLineItems: [{ medicineSKU: 'a', price: 10 }] } as never),
    { pharmaReOrder: { success: null } },
    { fetchCartV2: { data: { medicineOrderCartLineItems: [{ sku: 'a' }] } } },
  ],
  [
    'the package of an employer is active',
    (client) =>
      createActivation()
        .activate(client, { mobile_number: '', email: '', otp: '' })
        .then(({ refusal }) => refusal === undefined),
    { VerifyCorporateEmailOtpAndActivateSubscription: { success: null } },
    {
      GetAllUserSubscriptionsWithPlanBenefitsV2: {
        response: { EMPLOYER: [{ _id: 's', subscriptionStatus: 'current', status: 'active' }] },
      },
    },
  ],
  [
    'a package has paid for a consultation',
    (client) => bookPackageConsult(client, { subscriptionDetails: {} } as never, 'p').then(({ id }) => id),
    { bookFreeAppointmentForPharmacy: { appointmentId: null } },
    {
      getPatientAllAppointments: {
        activeAppointments: [{ id: 'a', patientId: 'p', appointmentType: 'ONLINE' }],
      },
    },
  ],
];

test.each(changes)('%s, although the answer says nothing', async (_, change, answer, held) => {
  // Set up afresh in each row, so that one change does not count as made in the next.
  let isMade = false;
  const client = createClient(async ({ kind }) => {
    // Once true it stays true: the queries that follow the mutation must not reset it.
    isMade ||= kind === 'mutation';
    // A mutation gets the empty answer. A query gets nothing before the mutation and the held
    // state after it, so a function that looks beforehand does not find its change already there.
    // The moved appointment, for example, shows its new time only once the mutation has gone out.
    return { data: kind === 'mutation' ? answer : isMade ? held : {}, errors: [] };
  });
  // A rejected promise fails here as well, so an error thrown over the missing data does not go
  // unnoticed.
  await expect(change(client)).resolves.toBeTruthy();
});
