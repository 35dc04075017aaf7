import { CommonBugFender } from '@/platform/logging';

/**
 * The outcome of a call whose failures are recorded here, so that callers need not: `{ data }` with the
 * client's answer, or a rejection with `{ error }`.
 */
export async function logged<Answer>(name: string, call: Promise<Answer>): Promise<{ data: Answer }> {
  try {
    return { data: await call };
  } catch (error) {
    void CommonBugFender(`clientCalls_${name}`, error);
    return Promise.reject({ error });
  }
}
