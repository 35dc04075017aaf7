import { tellNews } from '@/common/news';
import { PATIENT_GONE, tellPatientGone } from '@/common/patientGone';
import { operationOf, type Operation, type TypedDocumentNode } from './document';
import type { Answer, Headers } from './httpLink';
import { Refusal } from './refusal';
import { noteChange } from './repeats';
import { changesPages, changesSomething } from './resend';

type Options<Variables> = {
  /** "cache-first" takes an answer that an equal query had within the last minute. */
  fetchPolicy?: 'cache-first';
  context?: { headers?: Headers };
} & (Record<string, never> extends Variables
  ? { variables?: NoInfer<Variables> }
  : { variables: NoInfer<Variables> });

type Query<Data, Variables> = { query: TypedDocumentNode<Data, Variables> } & Options<Variables>;
type Mutation<Data, Variables> = { mutation: TypedDocumentNode<Data, Variables> } & Options<Variables>;

/**
 * Runs documents on a back end. A failure rejects with a `Refusal`, or with the text
 * "Network error: ..." when no answer came. `query` and `mutate` take either kind of document.
 */
export type VeloraClient = {
  query: <Data, Variables>(options: Query<Data, Variables>) => Promise<{ data: Data }>;
  mutate: <Data, Variables>(options: Mutation<Data, Variables>) => Promise<{ data: Data }>;
};

/** How long an answer serves equal queries that take one from the cache. */
const KEPT_FOR = 60_000;

/** The client that screens see, over whatever delivers an operation. */
export function createClient(
  deliver: (operation: Operation, headers?: Headers) => Promise<Answer>,
): VeloraClient {
  let kept = new Map<string, { data: unknown; until: number }>();

  async function run(operation: Operation, headers?: Headers) {
    const isChange = changesSomething(operation);
    const noteAnswer = isChange ? noteChange(operation) : undefined;
    const answer = await deliver(operation, headers);
    noteAnswer?.(answer);
    const { data, errors, transportFailure } = answer;
    // What was known before may have changed. Queries still under way put their answers into the old map.
    if (isChange) kept = new Map();
    // Answered, refused or lost: open pages ask what has come of it.
    if (changesPages(operation)) tellNews();
    if (errors[0]?.message === PATIENT_GONE) tellPatientGone();
    if (errors.length) throw new Refusal(errors[0].message);
    if (transportFailure) throw new Error(`Network error: ${transportFailure.message}`);
    return data;
  }

  async function runOrRecall(operation: Operation, headers?: Headers) {
    if (changesSomething(operation)) return run(operation, headers);
    const key = operation.text + JSON.stringify(operation.variables);
    const answers = kept;
    const known = answers.get(key);
    if (known && known.until > Date.now()) return known.data;
    const data = await run(operation, headers);
    answers.set(key, { data, until: Date.now() + KEPT_FOR });
    return data;
  }

  return {
    async query<Data, Variables>({ query, variables, fetchPolicy, context }: Query<Data, Variables>) {
      const send = fetchPolicy === 'cache-first' ? runOrRecall : run;
      return { data: (await send(operationOf(query, variables), context?.headers)) as Data };
    },
    async mutate<Data, Variables>({ mutation, variables, context }: Mutation<Data, Variables>) {
      return { data: (await run(operationOf(mutation, variables), context?.headers)) as Data };
    },
  };
}
