/*
 * Answers the GraphQL requests about help tickets. Tickets are looked up in the list of the
 * signed-in account, changed in place, and turned into the shape of the schema by `answerOf`.
 * Raising a ticket either starts a new one or, if the caller asks for the check, goes on with an
 * open one about the same matter. Status and times are worked out anew for each answer from the
 * messages that may be seen by then.
 */
import { originOf, ownPerson, signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { send } from '../core/outbox.ts';
import type { Attachment } from './files.ts';
import {
  addFiles,
  agentAnswers,
  isOpen,
  newTicket,
  ownTicket,
  reply,
  statusOf,
  tickets,
  visible,
  type Ticket,
} from './tickets.ts';

function answerOf(ticket: Ticket, isDuplicate = false) {
  const status = statusOf(ticket);
  // An agent's answer may already be in the list with a time ahead. Reading `ticket.messages`
  // directly would give it away early and put `modifiedTime` into the future.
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
  const { id: patientId } = ownPerson(context, given?.patientId);
  const { category, reason, subReason, orderId, comments, email, attachments, checkDuplicate } = given!;
  const account = signedIn(context);
  // A missing sub-reason counts as an empty one and a missing order as 0, which is how `newTicket`
  // is given it below. The list has the newest first, so the newest match is taken.
  const same = tickets(account).find(
    (one) =>
      isOpen(one) &&
      one.patientId === patientId &&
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
    {
      patientId,
      category: category || 'Others',
      reason: reason || 'Others',
      subReason,
      orderId: orderId ?? 0,
    },
    comments?.trim() ?? '',
  );
  // Files come before the ticket is listed: a refused one throws here, and no half-made ticket
  // stays in the account.
  addFiles(ticket, attachments, context);
  // This puts the agent's first answer into the messages at once, but 1.5 seconds ahead, so the
  // ticket returned below is still `Open`.
  agentAnswers(ticket, account);
  // Put in front, since the searches for the latest ticket take the first that fits.
  tickets(account).unshift(ticket);
  // The address goes out with this message and is not noted in the ticket.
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

/**
 * An `orderId` of 0 stands for no order, so tickets without one are passed over, even when 0 is
 * asked for.
 */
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

/** The texts name pages of this back end by their path alone. */
export const withWholeLinks = (html: string, context: Context) =>
  html.replaceAll('<a href="/', `<a href="${originOf(context)}/`);

/**
 * What users write is escaped when it is stored, so a link typed by them no longer begins with
 * `<a` and stays as text; the links in the back end's own messages are made whole.
 */
export const getHelpdeskTicketConversationV2 = (
  _: unknown,
  { ticketId }: { ticketId: string },
  context: Context,
) => ({
  conversations: visible(ownTicket(context, ticketId)).map((one) => ({
    ...one,
    comment: withWholeLinks(one.comment, context),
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
  // A resolved ticket has no `closedTime` yet and still takes a comment, which opens it again; a
  // closed one is final.
  if (ticket.closedTime) throw refuse('TICKET_CLOSED');
  // Blank text will do as long as a file comes with it.
  if (!comment?.trim() && !attachments?.length) throw refuse('EMPTY_COMMENT');
  reply(ticket, comment, attachments, context);
  return { status: true };
}

export function getTicketFeedbackData(_: unknown, { ticketId }: { ticketId: string }, context: Context) {
  const ticket = ownTicket(context, ticketId);
  const { feedbackScore } = ticket;
  // Null means that nobody has been asked or has answered since the last reply. A score of 0, left
  // by skipping, is an answer too and ends the asking.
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
  // Skipping stores 0 and not null, so that `allowFeedback` turns false. The ticket then stays
  // `Resolved` and can be written to, whereas a score of 1 closes it for good.
  ticket.feedbackScore = isFeedbackSkipped ? 0 : (feedbackScore ?? 0);
  if (ticket.feedbackScore > 0) ticket.closedTime = new Date().toISOString();
  return { ticketId, feedbackScore: ticket.feedbackScore, isFeedbackSkipped: !!isFeedbackSkipped };
}
