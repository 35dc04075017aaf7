/*
 * Plays a sign-in, a booking and the start of a payment, recording what goes over `fetch`, and
 * returns a function that renders one recorded exchange as Markdown. A second flow has the local
 * back end send a call message and takes it from the outbox. Values that differ between runs are
 * replaced while the JSON is written, so that the contract's text stays comparable.
 */
import { doctorWho } from '../../jest/doctorWho';
import { signInForTests } from '../../jest/signIn';
import { settings } from '@/config/settings';
import { billFor } from '@/components/shared/booking/amounts';
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { BOOK_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import { CREATE_AND_UPDATE_ORDER, CREATE_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';

const mobile = '9716300797';
const patientOfDoctor = '9800000797';
/**
 * Needs a time and the closing Z, so a bare date such as 2027-03-01 does not match.
 */
const MOMENT = /^\d{4}-\d\d-\d\dT[\d:.]+Z$/;

/** Signs in, books an appointment and begins to pay for it, as the application does. */
async function bookAndPay() {
  const doctor = await doctorWho(mobile, ({ displayName }) => displayName === 'Dr. Aditi Agarwal');
  const { client } = await signInForTests(mobile);
  const family = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: `+91${mobile}` },
  });
  const patientId = family.data.getPatientByMobileNumber!.patients![0]!.id;
  // A day has 86,400,000 milliseconds; the first ten characters of the ISO text are the date in
  // UTC.
  const inTenDays = new Date(Date.now() + 10 * 86_400_000).toISOString().slice(0, 10);
  const slots = await getNextAvailableSlots(client, [doctor.id], inTenDays);
  const price = Number(doctor.onlineConsultationFees);
  const { toPay } = billFor({ doctor, selectedTab: 'Video Consult', price, isMember: false });
  const booked = await client.mutate({
    mutation: BOOK_APPOINTMENT,
    variables: {
      bookAppointment: {
        patientId,
        doctorId: doctor.id,
        appointmentDateTime: slots.data[0]!.availableSlot!,
        appointmentType: 'ONLINE',
        hospitalId: doctor.doctorHospital?.[0]?.facility?.id,
        bookingSource: 'MOBILE',
        deviceType: 'ANDROID',
        couponCode: null,
        actualAmount: price,
        discountedAmount: price,
        healthRecordsConsent: 'GRANTED',
      },
    },
  });
  // The appointment's id serves as the order's id, and the internal order then yields the
  // `payment_order_id` for the last step, so the three changes can only run in this sequence.
  const order_id = booked.data.bookAppointment!.appointment!.id;
  const order = await client.mutate({
    mutation: CREATE_INTERNAL_ORDER,
    variables: {
      order: {
        orders: { consult: [{ order_id, amount: toPay, patient_id: patientId }] },
        total_amount: toPay,
      },
    },
  });
  const { payment_order_id } = order.data.createOrderInternal!;
  await client.mutate({
    mutation: CREATE_AND_UPDATE_ORDER,
    variables: {
      order_input: { payment_order_id, health_credits_used: 0, cash_to_collect: 0, prepaid_amount: toPay },
    },
  });
}

/** The push message with which a doctor calls. */
async function call() {
  await signInForTests(patientOfDoctor);
  // Each step is awaited before the next, and the outbox is read only after both.
  for (const step of ['now', 'videoCall'])
    await fetch(`${settings.localBackend}/dev/doctor`, {
      method: 'POST',
      body: JSON.stringify({ mobile: patientOfDoctor, step }),
    });
  const outbox = await fetch(`${settings.localBackend}/dev/outbox?mobile=${patientOfDoctor}`);
  const sent = (await outbox.json()) as { data?: Record<string, string> }[];
  // An outbox may hold several calls; the last one listed is taken. The title is dropped, and a
  // missing call makes this throw.
  const { title: _, ...data } = sent.findLast((one) => one.data?.type === 'call_start')!.data!;
  // Replacing in the JSON text also reaches names that stand inside longer strings.
  const message = JSON.stringify({ data });
  // Which of the appointments is the next one changes with the time of day.
  const named = message
    .replaceAll(data.doctorName!, 'Dr. Aditi Agarwal')
    .replaceAll(data.patientName!, 'Asha');
  return JSON.parse(named) as object;
}

/** Names, times and tokens that are the same in every run. */
function steady() {
  // Shared by all calls of one returned function: the first long id becomes (1), the next new one
  // (2), and a repeated id keeps its number, so the reader can still see which values belong
  // together.
  const known = new Map<string, string>();
  return (name: string, value: unknown) => {
    // `accessToken` becomes "(accessToken)", while `tokenExpiry` is left to the later rules. Only
    // strings are replaced, so an object under such a name is still walked through.
    if (/^(?!.*expiry).*token/i.test(name) && typeof value === 'string') return `(${name})`;
    if (/^(expiresAt|displayId)$/.test(name)) return 123_456;
    if (name === 'otp') return '123456';
    if (typeof value !== 'string') return value;
    if (MOMENT.test(value)) return '2027-03-01T04:30:00.000Z';
    // Ids shorter than eight characters stay as they are. `displayId` also ends in "id", but has
    // been answered above.
    if (!/id$/i.test(name) || value.length < 8) return value;
    if (!known.has(value)) known.set(value, `(${known.size + 1})`);
    return known.get(value);
  };
}

type Request = { query?: string; operationName?: string; variables?: object };

const block = (kind: string, text: string) => `\`\`\`${kind}\n${text}\n\`\`\``;

/** What goes over the wire from the sign-in to the payment, by the name of the operation or the path. */
export async function examples() {
  const send = globalThis.fetch;
  const seen = new Map<string, [asked: Request, answer: unknown]>();
  // Passes each request on unchanged and records only GraphQL and sign-in traffic. Requests
  // without an operation name are kept under their path; a repeated key keeps its latest exchange.
  globalThis.fetch = async (...given) => {
    const answer = await send(...given);
    const path = String(given[0]).replace(settings.localBackend, '');
    if (/^\/(graphql|services\/sign-in)/.test(path)) {
      const asked = JSON.parse(String(given[1]?.body)) as Request;
      // A body can be read only once, so the recorder reads a clone and leaves the original to the
      // caller.
      seen.set(asked.operationName ?? path, [asked, await answer.clone().json()]);
    }
    return answer;
  };
  // Restores `fetch` even if the flow fails, and before `call`, whose sign-in with another number
  // would otherwise replace the recorded one.
  await bookAndPay().finally(() => (globalThis.fetch = send));
  const message = await call();
  const names = steady();
  const json = (value: unknown, replace = names) =>
    block(
      'json',
      JSON.stringify(value, (name, one) => (name === '__typename' ? undefined : replace(name, one)), 2),
    );
  return (name: string) => {
    // A fresh numbering makes the ids of this message start at (1), whichever examples were
    // rendered before. The others share `names`, so an id keeps its number from one example to the
    // next.
    if (name === 'call_start') return json(message, steady());
    const [{ query, variables, ...body }, answer] = seen.get(name)!;
    // A GraphQL request is shown as query and variables, without the `__typename` lines; any other
    // as its whole JSON body.
    const asked = query
      ? [block('graphql', query.replace(/\n\s*__typename/g, '')), json(variables)]
      : [json(body)];
    return [...asked, 'is answered with', json(answer)].join('\n\n');
  };
}
