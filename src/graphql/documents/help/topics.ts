/*
 * Typed documents for the help topic trees a patient walks through before raising a ticket. Two
 * trees exist: the query-based one with text and buttons, and the category-based one whose
 * metadata decides what may be done next. Fragments hold the parts repeated at each level, and
 * each query must list the fragments it spreads in its second argument. GraphQL forbids a fragment
 * from spreading itself, so the depth of both trees is written out by hand and deeper nodes are
 * simply not fetched. GET_DYNAMIC_KB then fetches an article for a chosen category and order.
 */
import { graphql } from '@/graphql/graphql';

const helpContent = graphql(`
  fragment HelpContent on HelpContent @_unmask {
    title
    text
    contentType
    cta {
      title
      appRoute
      webRoute
      appRouteParams
      webRouteParams
    }
    ctaNonOrvana {
      title
      appRoute
      webRoute
      appRouteParams
      webRouteParams
    }
    ctaOrvana {
      title
      appRoute
      webRoute
      appRouteParams
      webRouteParams
    }
  }
`);

/**
 * Fetches five levels, counting needHelpQueries as the first. message is selected only at the top,
 * and the fifth level has no content or further queries, so code that walks the tree must treat
 * both as absent there.
 */
export const GET_HELP_SECTION_QUERIES = graphql(
  `
    query GetHelpSectionQueries {
      getHelpSectionQueriesv2 {
        needHelpQueries {
          id
          title
          message
          nonOrderQueries
          queriesByOrderStatus
          content {
            ...HelpContent
          }
          queries {
            id
            title
            nonOrderQueries
            queriesByOrderStatus
            content {
              ...HelpContent
            }
            queries {
              id
              title
              nonOrderQueries
              queriesByOrderStatus
              content {
                ...HelpContent
              }
              queries {
                id
                title
                nonOrderQueries
                queriesByOrderStatus
                content {
                  ...HelpContent
                }
                queries {
                  id
                  title
                  nonOrderQueries
                  queriesByOrderStatus
                }
              }
            }
          }
        }
      }
    }
  `,
  [helpContent],
);

/**
 * Shared by the second to fourth category levels. The issueNotListedConfig block states whether a
 * ticket can be raised and with what wording.
 */
const topicDetails = graphql(`
  fragment TopicDetails on HelpTicketCategoryMetadata @_unmask {
    redirectToReturn
    nonOrderQuery
    visibleForStatus
    message
    kbs {
      id
      isDynamic
      visibleForStatus
      cta {
        text
        linkWeb
        linkApp
      }
      checkIssueNotListedConfig
      issueNotListedConfig {
        canRaiseTicket
        subTitle
        title
      }
    }
    isAttachment
  }
`);

/**
 * Four levels are fetched: the root categories and three layers of children. The root metadata is
 * written out without checkIssueNotListedConfig and issueNotListedConfig, so a helper typed for
 * TopicDetails does not fit root nodes.
 */
export const GET_HELP_TICKET_CATEGORIES = graphql(
  `
    query getHelpTicketCategoriesV2 {
      getHelpTicketCategoriesV2 {
        level
        codeKey
        children {
          level
          codeKey
          displayName
          metadata {
            ...TopicDetails
          }
          children {
            level
            codeKey
            displayName
            metadata {
              ...TopicDetails
            }
            children {
              level
              codeKey
              displayName
              metadata {
                ...TopicDetails
              }
            }
          }
        }
        metadata {
          redirectToReturn
          nonOrderQuery
          visibleForStatus
          message
          kbs {
            id
            isDynamic
            visibleForStatus
            cta {
              text
              linkWeb
              linkApp
            }
          }
          isAttachment
        }
        displayName
      }
    }
  `,
  [topicDetails],
);

/**
 * orderId is an Int, so a value above 2147483647 is rejected before the lookup runs.
 */
export const GET_DYNAMIC_KB = graphql(`
  query getCategoryKB(
    $orderId: Int!
    $orderType: HELP_TICKET_REQUEST_TYPE
    $categoryCodeKey: String!
    $patientId: String
  ) {
    getCategoryKB(
      orderId: $orderId
      orderType: $orderType
      categoryCodeKey: $categoryCodeKey
      patientId: $patientId
    ) {
      description
      id
      isDynamic
      visibleForStatus
      title
      cta {
        text
        linkWeb
        linkApp
      }
    }
  }
`);
