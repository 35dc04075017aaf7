import { randomUUID } from 'node:crypto';
import { perAccount, type Account } from '../core/accounts.ts';
import { type Context, originOf, ownPerson, signedIn } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { send } from '../core/outbox.ts';
import { keep, type Attachment } from './files.ts';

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
  category: string;
  reason: string;
  subReason?: string | null;
  orderId: number;
};

type Ticket = Subject & {
  id: string;
  createdTime: string;
  /** Those of the agent may lie ahead: nobody sees them before their time. */
  messages: Message[];
  feedbackScore: number | null;
  closedTime: string | null;
};

/** An agent takes a moment to answer. */
const AGENT_ANSWERS_AFTER = 1500;

let lastNumber = 480_100;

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

const visible = (ticket: Ticket) => {
  const now = new Date().toISOString();
  return ticket.messages.filter((one) => one.createdTime <= now);
};

const statusOf = (ticket: Ticket): Status =>
  ticket.closedTime ? 'Closed' : (visible(ticket).findLast((one) => one.status)?.status ?? 'Open');

const isOpen = (ticket: Ticket) => !['Resolved', 'Closed'].includes(statusOf(ticket));

function newTicket(subject: Subject, comment: string, time = Date.now()): Ticket {
  const id = String(++lastNumber);
  return {
    ...subject,
    id,
    createdTime: new Date(time).toISOString(),
    messages: [
      ...(comment ? [message('END_USER', escaped(comment), time)] : []),
      message('SYSTEM', `We have received your enquiry. Its number is <b>${id}</b>.`, time + 1, {
        status: 'Open',
      }),
    ],
    feedbackScore: null,
    closedTime: null,
  };
}

const askForMore =
  'Hello, I am looking into this for you. Is there anything else that I should know? Please write it here.';
const thanks =
  'Thank you. I have passed this on to the team in charge, and they will contact you. I am marking this enquiry as resolved; write here if you still need help.';

function agentAnswers(ticket: Ticket, { mobile }: Account) {
  const time = Date.now() + AGENT_ANSWERS_AFTER;
  const hasAsked = ticket.messages.some((one) => one.commenterTypeV2 === 'AGENT');
  const answer = hasAsked
    ? message('AGENT', thanks, time, { status: 'Resolved' })
    : message('AGENT', askForMore, time, { status: 'Awaiting Customer Reply' });
  ticket.messages.push(answer);
  const tell = () => {
    // The user may have written again meanwhile.
    if (!ticket.messages.includes(answer)) return;
    const text = `Your enquiry ${ticket.id} has an answer.`;
    const link = `vudovuderovozi://helpchatscreen?${ticket.id}`;
    send(mobile, { channel: 'push', text, data: { title: 'Help', link } });
  };
  setTimeout(tell, AGENT_ANSWERS_AFTER).unref();
}

function demoTicket(subject: Subject, comment: string, daysAgo: number) {
  const time = Date.now() - daysAgo * 86_400_000;
  const ticket = newTicket(subject, comment, time);
  ticket.messages.push(message('AGENT', thanks, time + 3_600_000, { status: 'Resolved' }));
  return ticket;
}

/** The newest first. */
const tickets = perAccount(({ kind }: Account): Ticket[] => {
  if (kind !== 'member') return [];
  const closed = demoTicket(
    { category: 'Medicines', reason: 'An item is missing', orderId: 0 },
    'One strip of tablets was not in the parcel.',
    41,
  );
  closed.feedbackScore = 1;
  closed.closedTime = new Date(Date.now() - 40 * 86_400_000).toISOString();
  const resolved = demoTicket(
    { category: 'Lab Tests', reason: 'My report is delayed', orderId: 0 },
    'When will my report arrive?',
    6,
  );
  return [resolved, closed];
});

function ownTicket(context: Context, id: string) {
  const ticket = tickets(signedIn(context)).find((one) => one.id === id);
  if (!ticket) throw refuse('INVALID_TICKET_ID');
  return ticket;
}

function answerOf(ticket: Ticket, isDuplicate = false) {
  const status = statusOf(ticket);
  const shown = visible(ticket);
  return {
    id: ticket.id,
    ticketNumber: ticket.id,
    type: ticket.category,
    category: ticket.reason,
    subject: ticket.subReason || ticket.reason,
    description: shown.find((one) => one.commenterTypeV2 === 'END_USER')?.comment ?? null,
    status,
    statusType: status,
    channel: 'App',
    contactId: null,
    tags: [],
    createdTime: ticket.createdTime,
    modifiedTime: shown.at(-1)?.createdTime ?? ticket.createdTime,
    closedTime: ticket.closedTime,
    customerResponseTime: shown.findLast((one) => one.commenterTypeV2 === 'END_USER')?.createdTime ?? null,
    isDuplicate,
    customFields: { Business: ticket.category },
  };
}

function addFiles(ticket: Ticket, attachments: Attachment[] | null | undefined, context: Context) {
  if (!attachments?.length) return;
  const addresses = keep(attachments, originOf(context));
  ticket.messages.push(message('END_USER', addresses.join('\n'), Date.now(), { isAttachment: true }));
}

function reply(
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
  ticket.messages.at(-1)!.status = 'Open';
  ticket.feedbackScore = null;
  agentAnswers(ticket, signedIn(context));
}

type Raised = {
  patientId: string;
  email?: string | null;
  category?: string | null;
  reason?: string | null;
  subReason?: string | null;
  comments?: string | null;
  orderId?: number | null;
  attachments?: Attachment[] | null;
  checkDuplicate?: boolean | null;
};

function raise(given: Raised | undefined, context: Context) {
  ownPerson(context, given?.patientId);
  const { category, reason, subReason, orderId, comments, email, attachments, checkDuplicate } = given!;
  const account = signedIn(context);
  const same = tickets(account).find(
    (one) =>
      isOpen(one) &&
      one.category === category &&
      one.reason === reason &&
      (one.subReason ?? '') === (subReason ?? '') &&
      one.orderId === (orderId ?? 0),
  );
  if (checkDuplicate && same) {
    // What the user wrote this time goes into the conversation that is open already.
    reply(same, comments, attachments, context);
    return answerOf(same, true);
  }
  const ticket = newTicket(
    { category: category || 'Others', reason: reason || 'Others', subReason, orderId: orderId ?? 0 },
    comments?.trim() ?? '',
  );
  addFiles(ticket, attachments, context);
  agentAnswers(ticket, account);
  tickets(account).unshift(ticket);
  if (email)
    send(account.mobile, {
      channel: 'email',
      text: `We have received your enquiry ${ticket.id}.`,
      data: { email },
    });
  return answerOf(ticket);
}

export const createHelpTicketv2 = (
  _: unknown,
  { helpEmailInput }: { helpEmailInput?: Raised },
  context: Context,
) => raise(helpEmailInput, context);

export const createHelpTicket = (
  _: unknown,
  { helpEmailInput }: { helpEmailInput?: Raised },
  context: Context,
) => ({ ticket: raise(helpEmailInput, context) });

export function getLatestOpenTicketv2(_: unknown, { OrderId }: { OrderId: number }, context: Context) {
  const ticket = tickets(signedIn(context)).find(
    (one) => isOpen(one) && one.orderId && one.orderId === OrderId,
  );
  return ticket ? answerOf(ticket) : null;
}

export function getRecentUnresolvedTicket(_: unknown, _args: unknown, context: Context) {
  const ticket = tickets(signedIn(context)).find(isOpen);
  return ticket ? answerOf(ticket) : null;
}

export function getHelpdeskTicketsv2(_: unknown, _args: unknown, context: Context) {
  const all = tickets(signedIn(context)).map((ticket) => answerOf(ticket));
  return { tickets: all, count: all.length };
}

export const getHelpdeskTicketConversationV2 = (
  _: unknown,
  { ticketId }: { ticketId: string },
  context: Context,
) => ({
  conversations: visible(ownTicket(context, ticketId)).map((one) => ({
    ...one,
    type: 'comment',
    contentType: 'html',
    commenterType: one.commenterTypeV2,
  })),
});

export function addCommentHelpdeskTicketv2(
  _: unknown,
  {
    addCommentHelpdeskTicketInput: { ticketId, comment, attachments },
  }: {
    addCommentHelpdeskTicketInput: {
      ticketId: string;
      comment?: string | null;
      attachments?: Attachment[] | null;
    };
  },
  context: Context,
) {
  const ticket = ownTicket(context, ticketId);
  if (ticket.closedTime) throw refuse('TICKET_CLOSED');
  if (!comment?.trim() && !attachments?.length) throw refuse('EMPTY_COMMENT');
  reply(ticket, comment, attachments, context);
  return { status: true };
}

export function getTicketFeedbackData(_: unknown, { ticketId }: { ticketId: string }, context: Context) {
  const ticket = ownTicket(context, ticketId);
  const { feedbackScore } = ticket;
  return {
    ticketId,
    feedbackScore,
    allowFeedback: statusOf(ticket) === 'Resolved' && feedbackScore === null,
  };
}

export function updateFeedbackOnTicket(
  _: unknown,
  {
    UpdateTicketFeedbackInput: { ticketId, feedbackScore, isFeedbackSkipped },
  }: {
    UpdateTicketFeedbackInput: {
      ticketId: string;
      feedbackScore?: number | null;
      isFeedbackSkipped?: boolean | null;
    };
  },
  context: Context,
) {
  const ticket = ownTicket(context, ticketId);
  if (statusOf(ticket) !== 'Resolved') throw refuse('FEEDBACK_NOT_ALLOWED');
  ticket.feedbackScore = isFeedbackSkipped ? 0 : (feedbackScore ?? 0);
  if (ticket.feedbackScore > 0) ticket.closedTime = new Date().toISOString();
  return { ticketId, feedbackScore: ticket.feedbackScore, isFeedbackSkipped: !!isFeedbackSkipped };
}
