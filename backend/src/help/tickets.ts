/*
 * Keeps the help tickets of each account and plays the agent who answers them. The status of a
 * ticket is not stored: it follows from the messages shown so far, unless `closedTime` is set. The
 * agent's answers are added at once with a later time, so whoever reads messages for a user has to
 * go through `visible`. A reply drops an answer still waiting, adds what the user wrote and has
 * the agent answer again: the first answer seen asks for more, the next resolves the ticket.
 */
import { randomUUID } from 'node:crypto';
import { perAccount, type Account } from '../core/accounts.ts';
import { originOf, signedIn, type Context } from '../core/context.ts';
import { DAY, HOUR } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { send } from '../core/outbox.ts';
import { keepFiles, type Attachment } from './files.ts';

type Status = 'Open' | 'Awaiting Customer Reply' | 'Resolved' | 'Closed';

type Message = {
  id: string;
  comment: string;
  commenterName: string;
  commenterTypeV2: 'END_USER' | 'AGENT' | 'SYSTEM';
  createdTime: string;
  isAttachment: boolean;
  /** What becomes of the ticket with this message. */
  status?: Status;
};

type Subject = {
  /** Whom it is about. */
  patientId?: string;
  category: string;
  reason: string;
  subReason?: string | null;
  orderId: number;
};

export type Ticket = Subject & {
  id: string;
  createdTime: string;
  /** Those of the agent may lie ahead: nobody sees them before their time. */
  messages: Message[];
  feedbackScore: number | null;
  closedTime: string | null;
};

/** An agent takes a moment to answer. */
const AGENT_ANSWERS_AFTER = 1500;

/**
 * Counted up before use and shared by all accounts, so the first ticket is 480101.
 */
let lastNumber = 480_100;

/**
 * The ampersand has to go first, or the one in `&lt;` would be escaped again. `<b>` becomes
 * `&lt;b&gt;`.
 */
const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('\n', '<br>');

function message(
  commenterTypeV2: Message['commenterTypeV2'],
  comment: string,
  time: number,
  more: Partial<Message> = {},
): Message {
  return {
    id: randomUUID(),
    comment,
    commenterTypeV2,
    commenterName: { END_USER: 'You', AGENT: 'Priya', SYSTEM: 'Velorahub' }[commenterTypeV2],
    createdTime: new Date(time).toISOString(),
    isAttachment: false,
    ...more,
  };
}

export const visible = (ticket: Ticket) => {
  // ISO times in UTC have the same form throughout, so comparing them as text compares them in
  // time.
  const now = new Date().toISOString();
  return ticket.messages.filter((one) => one.createdTime <= now);
};

/**
 * Messages without a status, such as files or the user's first text, are passed over: the last one
 * shown that has a status decides.
 */
export const statusOf = (ticket: Ticket): Status =>
  ticket.closedTime ? 'Closed' : (visible(ticket).findLast((one) => one.status)?.status ?? 'Open');

export const isOpen = (ticket: Ticket) => !['Resolved', 'Closed'].includes(statusOf(ticket));

export function newTicket(subject: Subject, comment: string, time = Date.now()): Ticket {
  // The number is needed twice, as the id and within the confirmation. That message is dated a
  // millisecond after the user's text, to stay behind it in time.
  const id = String(++lastNumber);
  return {
    ...subject,
    id,
    createdTime: new Date(time).toISOString(),
    messages: [
      ...(comment ? [message('END_USER', escaped(comment), time)] : []),
      message('SYSTEM', `We have received your enquiry. Its number is <b>${id}</b>. ${faqs}`, time + 1, {
        status: 'Open',
      }),
    ],
    feedbackScore: null,
    closedTime: null,
  };
}

const faqs = 'Until we answer you may look into our <a href="/site/faq">FAQs</a>.';
const askForMore =
  'Hello, I am looking into this for you. Is there anything else that I should know? Please write it here.';
const thanks =
  'Thank you. I have passed this on to the team in charge, and they will contact you. I am marking this enquiry as resolved; write here if you still need help.';

export function agentAnswers(ticket: Ticket, { mobile }: Account) {
  const time = Date.now() + AGENT_ANSWERS_AFTER;
  // An answer that was dropped before it showed is no longer in the list, so it does not count as
  // having asked.
  const hasAsked = ticket.messages.some((one) => one.commenterTypeV2 === 'AGENT');
  const answer = hasAsked
    ? message('AGENT', thanks, time, { status: 'Resolved' })
    : message('AGENT', askForMore, time, { status: 'Awaiting Customer Reply' });
  ticket.messages.push(answer);
  // Found by identity: `reply` makes a new array but keeps the same message objects, so an answer
  // that has been shown is still found here and one that was dropped is not.
  const tell = () => {
    // The user may have written again meanwhile.
    if (!ticket.messages.includes(answer)) return;
    const text = `Your enquiry ${ticket.id} has an answer.`;
    const link = `vudovuderovozi://helpchatscreen?${ticket.id}`;
    send(mobile, { channel: 'push', text, data: { title: 'Help', link } });
  };
  // `unref` lets the process end without waiting for this timer.
  setTimeout(tell, AGENT_ANSWERS_AFTER).unref();
}

function demoTicket(subject: Subject, comment: string, daysAgo: number) {
  const time = Date.now() - daysAgo * DAY;
  const ticket = newTicket(subject, comment, time);
  ticket.messages.push(message('AGENT', thanks, time + HOUR, { status: 'Resolved' }));
  return ticket;
}

/** The tickets of an account, the newest first. */
export const tickets = perAccount(({ kind }: Account): Ticket[] => {
  // Other kinds of account start with an empty list.
  if (kind !== 'member') return [];
  const closed = demoTicket(
    { category: 'Medicines', reason: 'An item is missing', orderId: 0 },
    'One strip of tablets was not in the parcel.',
    41,
  );
  closed.feedbackScore = 1;
  // Asked 41 days ago, answered an hour later and closed 40 days ago, so the times stay in order.
  closed.closedTime = new Date(Date.now() - 40 * DAY).toISOString();
  const resolved = demoTicket(
    { category: 'Lab Tests', reason: 'My report is delayed', orderId: 0 },
    'When will my report arrive?',
    6,
  );
  return [resolved, closed];
});

/**
 * The search covers the account's own list alone, so the id of somebody else's ticket gives the
 * same error as one that does not exist.
 */
export function ownTicket(context: Context, id: string) {
  const ticket = tickets(signedIn(context)).find((one) => one.id === id);
  if (!ticket) throw refuse('INVALID_TICKET_ID');
  return ticket;
}

export function addFiles(ticket: Ticket, attachments: Attachment[] | null | undefined, context: Context) {
  if (!attachments?.length) return;
  const addresses = keepFiles(attachments, originOf(context));
  // Several files make one message, with one address on each line.
  ticket.messages.push(message('END_USER', addresses.join('\n'), Date.now(), { isAttachment: true }));
}

export function reply(
  ticket: Ticket,
  comment: string | null | undefined,
  attachments: Attachment[] | null | undefined,
  context: Context,
) {
  // An agent's answer that has not shown yet would no longer fit.
  ticket.messages = visible(ticket);
  addFiles(ticket, attachments, context);
  const text = comment?.trim();
  if (text) ticket.messages.push(message('END_USER', escaped(text), Date.now()));
  // Set on the text, or on the files where there is no text. Without it, the `Resolved` of an
  // earlier answer would still be the last status. It has to happen before the agent's answer is
  // added, which would otherwise be the last message.
  ticket.messages.at(-1)!.status = 'Open';
  // Cleared so that the user can be asked again once the ticket is resolved anew.
  ticket.feedbackScore = null;
  agentAnswers(ticket, signedIn(context));
}
