import { initGraphQLTada } from 'gql.tada';
import type { introspection } from '../../.generated/vaccination';

type Scalars = { Date: string; DateTime: string; JSON: unknown };

/** As `graphql`, by the schema of the vaccination back end. */
export const graphql = initGraphQLTada<{ introspection: introspection; scalars: Scalars }>();
