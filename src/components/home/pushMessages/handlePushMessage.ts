import { askForLatest } from '@/components/consultations/appointments/latestAppointments';
import { isRepeated } from '@/helpers/openingMessage';
import { cmNotification } from '@/platform/careProgramme/messages';
import type { PushMessage } from '@/platform/push';
import { consultations } from './consultations';
import { labTests } from './labTests';
import { payments } from './payments';
import { pharmacy } from './pharmacy';
import type { Arrival } from './registerPushListeners';
import type { PushHost } from './types';
import { webPages } from './webPages';

const handlers = new Map(
  Object.entries({ ...consultations, ...payments, ...pharmacy, ...labTests, ...webPages }),
);

/** Types of messages that do something only when the user taps their notification. */
const forTapsOnly = ['chat_room', 'call_started'];

/** Does what a message asks for. Types that are not in the tables ask for nothing. */
export async function handlePushMessage(message: PushMessage, arrival: Arrival, host: PushHost) {
  const { messageId, data = {} } = message;
  const isInFront = arrival === 'inFront';
  if (isInFront) cmNotification(data);
  if (arrival === 'opening' && (await isRepeated(messageId))) return;
  const type = data.type ?? '';
  // Brings the appointment up to date wherever it shows; if that fails, it is when the appointment is next opened.
  if (isInFront && data.appointmentId && type in consultations)
    void askForLatest(host.client, data.appointmentId).catch(() => {});
  if (isInFront && forTapsOnly.includes(type)) return;
  await handlers.get(type)?.(data, host, isInFront);
}
