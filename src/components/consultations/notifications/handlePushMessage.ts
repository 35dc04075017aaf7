import { cmNotification } from '@/platform/careProgramme/messages';
import type { PushMessage } from '@/platform/push';
import { storage } from '@/platform/storage';
import { consultations } from './consultations';
import { labTests } from './labTests';
import { payments } from './payments';
import { pharmacy } from './pharmacy';
import type { Arrival } from './registerPushListeners';
import type { PushHost } from './types';
import { webPages } from './webPages';

const LAST_OPENING = 'lastNotification';

const handlers = new Map(
  Object.entries({ ...consultations, ...payments, ...pharmacy, ...labTests, ...webPages }),
);

/** They mean something only to somebody who taps their notification. */
const forTapsOnly = ['chat_room', 'call_started'];

/** Phones may hand the notification that opened the application out once more at a later start. */
async function isRepeated(messageId = '') {
  if (messageId && (await storage.get(LAST_OPENING)) === messageId) return true;
  await storage.set(LAST_OPENING, messageId);
  return false;
}

/** Does what a message asks for. Types that are not in the tables ask for nothing. */
export async function handlePushMessage(message: PushMessage, arrival: Arrival, host: PushHost) {
  const { messageId, data = {} } = message;
  const isInFront = arrival === 'inFront';
  if (isInFront) cmNotification(data);
  if (arrival === 'opening' && (await isRepeated(messageId))) return;
  const type = data.type ?? '';
  if (isInFront && forTapsOnly.includes(type)) return;
  await handlers.get(type)?.(data, host, isInFront);
}
