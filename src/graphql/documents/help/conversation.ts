/*
 * Typed documents for working with one existing help ticket: reading its thread, adding a comment,
 * and asking for or recording feedback. The ticket id links them.
 */
import { graphql } from '@/graphql/graphql';

export const GET_HELPDESK_TICKET_CONVERSATION = graphql(`
  query getHelpdeskTicketConversationV2($ticketId: String!) {
    getHelpdeskTicketConversationV2(ticketId: $ticketId) {
      conversations {
        id
        type
        contentType
        comment
        commenterName
        commenterType
        commenterTypeV2
        createdTime
        isAttachment
      }
    }
  }
`);

/**
 * Only a status comes back, not the new comment, so refetch GET_HELPDESK_TICKET_CONVERSATION to
 * show it in the thread.
 */
export const ADD_COMMENTS_HELPDESK_TICKET = graphql(`
  mutation addCommentHelpdeskTicket($AddCommentHelpdeskTicketInputType: AddCommentHelpdeskTicketInputType!) {
    addCommentHelpdeskTicketv2(addCommentHelpdeskTicketInput: $AddCommentHelpdeskTicketInputType) {
      status
    }
  }
`);

/**
 * The ticket's status is required beside its id. Check allowFeedback before offering the form that
 * leads to UPDATE_FEEDBACK_ON_TICKET.
 */
export const GET_TICKET_FEEDBACK_DATA = graphql(`
  query getTicketFeedbackData($ticketId: String!, $ticketStatus: String!) {
    getTicketFeedbackData(ticketId: $ticketId, ticketStatus: $ticketStatus) {
      allowFeedback
      feedbackScore
      ticketId
    }
  }
`);

/**
 * isFeedbackSkipped is returned only here, so a skipped request cannot be recognised from
 * GET_TICKET_FEEDBACK_DATA.
 */
export const UPDATE_FEEDBACK_ON_TICKET = graphql(`
  mutation updateFeedbackOnTicket($UpdateTicketFeedbackInput: UpdateTicketFeedbackInput!) {
    updateFeedbackOnTicket(UpdateTicketFeedbackInput: $UpdateTicketFeedbackInput) {
      feedbackScore
      isFeedbackSkipped
      ticketId
    }
  }
`);
