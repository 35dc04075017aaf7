/*
 * Typed documents that create help tickets and look up existing ones. Two creation mutations exist
 * with different input types and result shapes, so their variables and response handling are not
 * interchangeable.
 */
import { graphql } from '@/graphql/graphql';

/**
 * Despite the constant's name, the root field creates a ticket. Its fields sit directly under
 * createHelpTicketv2, with isDuplicate among them.
 */
export const SEND_HELP_EMAIL = graphql(`
  mutation SendHelpMail($HelpEmailInput: HelpEmailInputType) {
    createHelpTicketv2(helpEmailInput: $HelpEmailInput) {
      statusType
      subject
      type
      category
      createdTime
      ticketNumber
      modifiedTime
      closedTime
      id
      status
      isDuplicate
    }
  }
`);

/**
 * Here the ticket is nested one level deeper, under createHelpTicket.ticket, and there is no
 * isDuplicate.
 */
export const CREATE_HELP_TICKET = graphql(`
  mutation TicketNumberMutation($createHelpTicketHelpEmailInput: HelpEmailInput) {
    createHelpTicket(helpEmailInput: $createHelpTicketHelpEmailInput) {
      ticket {
        ticketNumber
        createdTime
        customerResponseTime
        modifiedTime
        statusType
        subject
        channel
        closedTime
        description
        id
        status
        customFields {
          Business
        }
      }
    }
  }
`);

/**
 * OrderId is a Float, so an id such as 3000000000 passes, though it exceeds the 2147483647 limit
 * of a GraphQL Int. The variable keeps its capital O.
 */
export const GET_LATEST_OPEN_TICKET = graphql(`
  query getLatestOpenTicketv2($OrderId: Float!) {
    getLatestOpenTicketv2(OrderId: $OrderId) {
      ticketNumber
      channel
      category
      contactId
      closedTime
      createdTime
      customerResponseTime
      subject
      status
      statusType
      description
      isDuplicate
      type
      id
    }
  }
`);

/**
 * Takes no variables, so whose ticket is returned cannot be chosen through the arguments.
 */
export const GET_RECENT_UNRESOLVED_TICKET = graphql(`
  query getRecentUnresolvedTicket {
    getRecentUnresolvedTicket {
      ticketNumber
      status
      subject
      id
      category
      description
      createdTime
      type
      isDuplicate
      channel
      contactId
      tags
    }
  }
`);

export const GET_HELPDESK_TICKETS = graphql(`
  query getHelpdeskTicketsv2 {
    getHelpdeskTicketsv2 {
      tickets {
        statusType
        subject
        createdTime
        ticketNumber
        modifiedTime
        closedTime
        id
        status
        type
        category
      }
      count
    }
  }
`);
