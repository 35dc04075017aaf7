import { moveAppointment } from '@/components/consultations/appointments/changes/calls';
import { bookTransfer } from '@/components/consultations/transfer/bookTransfer';
import { createTicketSending } from '@/components/help/ticketForm/sendTicket';
import { switchPatient } from '@/components/labTests/orders/again/switchPatient';
import { deleteCard } from '@/components/payments/instruments/saved/accounts';
import { book, type Order } from '@/components/vaccination/booking/book';
import { createClient } from '@/graphql/client/adapter';
import type { VeloraClient } from '@/graphql/client/client';

const at = '2027-03-04T05:06:00.000Z';
const enquiry = { patientId: 'p', category: 'Pharmacy', reason: 'Late', comments: 'Where is it?' };
const slot = { id: 'slot', start_date_time: at, payment_type: 'CASH' };
const order = { wish: { dose: '' }, site: { id: 'site' }, slot, params: {} } as unknown as Order;
const card = { card_reference: 'card' } as Parameters<typeof deleteCard>[2];

/** A change, what its answer holds, and what the back end holds once the change is made. */
type Row = [string, (client: VeloraClient) => Promise<unknown>, object, object];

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
    'a card is forgotten',
    (client) => deleteCard(client, 'p', card, [card]),
    { deleteCardFromLockerV2: { deleted: null } },
    { getSavedCardList: { cards: [] } },
  ],
];

test.each(changes)('%s, although the answer says nothing', async (_, change, answer, held) => {
  let isMade = false;
  const client = createClient(async ({ kind }) => {
    isMade ||= kind === 'mutation';
    return { data: kind === 'mutation' ? answer : isMade ? held : {}, errors: [] };
  });
  await expect(change(client)).resolves.toBeTruthy();
});
