import { initGraphQLTada } from 'gql.tada';
import type { introspection } from '../../.generated/schema';

type Scalars = { Date: string; DateTime: string; Email: string; UUID: string; JSON: unknown };

/** Parses a document and types its variables and its answer by the back end's schema. */
export const graphql = initGraphQLTada<{ introspection: introspection; scalars: Scalars }>();

export type { ResultOf, VariablesOf } from 'gql.tada';
