/*
 * Gathers the resolvers of the help pages and the route for attachments into one domain. Questions
 * and categories come as they are from the trees, the same for every caller, while tickets depend
 * on who is signed in.
 */
import { ownPerson, type Context } from '../core/context.ts';
import type { Domain } from '../core/domain.ts';
import { fileRoutes } from './files.ts';
import {
  addCommentHelpdeskTicketv2,
  createHelpTicket,
  createHelpTicketv2,
  getHelpdeskTicketConversationV2,
  getHelpdeskTicketsv2,
  getLatestOpenTicketv2,
  getRecentUnresolvedTicket,
  getTicketFeedbackData,
  updateFeedbackOnTicket,
  withWholeLinks,
} from './ticketQueries.ts';
import { articleOf, categories, queries } from './trees.ts';

function getCategoryKB(
  _: unknown,
  given: { orderId: number; categoryCodeKey: string; patientId?: string | null },
  context: Context,
) {
  // The result is dropped, as the article depends on the category and the order alone.
  if (given.patientId) ownPerson(context, given.patientId);
  const article = articleOf(given.categoryCodeKey, given.orderId);
  // A missing article is passed on as it is. A found one is copied, because its links are made
  // whole for the origin of this one request.
  return article && { ...article, description: withWholeLinks(article.description, context) };
}

export const help: Domain = {
  name: 'help',
  Query: {
    getHelpSectionQueriesv2: () => ({ needHelpQueries: queries }),
    getHelpTicketCategoriesV2: () => categories,
    getCategoryKB,
    getLatestOpenTicketv2,
    getRecentUnresolvedTicket,
    getHelpdeskTicketsv2,
    getHelpdeskTicketConversationV2,
    getTicketFeedbackData,
  },
  Mutation: {
    createHelpTicketv2,
    createHelpTicket,
    addCommentHelpdeskTicketv2,
    updateFeedbackOnTicket,
  },
  routes: fileRoutes,
};
