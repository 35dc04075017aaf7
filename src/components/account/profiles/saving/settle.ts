import type { Patient } from '@/providers/appCommonValues';
import { patientsOf } from '@/providers/auth/profiles';
import { within } from '@/common/within';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { getNetStatus } from '@/helpers/deviceFacts';
import { storage } from '@/platform/storage';

const LIMIT = 20_000;

/** `refused`: the back end said no. `notSaved`: it holds no such change. `unsure`: it cannot be asked. */
export type SaveOutcome = 'refused' | 'notSaved' | 'unsure';

export class SaveError extends Error {
  constructor(
    readonly outcome: SaveOutcome,
    message: string = outcome,
  ) {
    super(message);
  }
}

/** The family as the back end has it at this moment. */
export async function askForFamily(client: VeloraClient): Promise<Patient[]> {
  const mobileNumber = `+91${await storage.get('phoneNumber')}`;
  const query = client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber },
    fetchPolicy: 'no-cache',
  });
  return patientsOf(
    await within(LIMIT, query, 'Fetching the profiles').catch((error: Error) => {
      throw new SaveError('unsure', error.message);
    }),
  );
}

/**
 * Sends a change. When no answer comes, the back end is asked for what it holds by now, so that nobody has to
 * guess whether the change was made. Fails with a `SaveError`.
 */
export async function settleBy<Held, Result>(
  ask: () => Promise<Held>,
  send: () => Promise<Result>,
  resultIn: (held: Held) => Result | undefined,
): Promise<Result> {
  if ((await getNetStatus()) === false) throw new SaveError('notSaved', 'There is no connection');
  try {
    return await within(LIMIT, send(), 'Saving');
  } catch (error) {
    if (error instanceof SaveError) throw error;
    const { message } = error as Error;
    if (message.startsWith('GraphQL error')) throw new SaveError('refused', message);
    const result = resultIn(await ask());
    if (result === undefined) throw new SaveError('notSaved', message);
    return result;
  }
}

/** The same for a change of the family. */
export const settle = <Result>(
  client: VeloraClient,
  send: () => Promise<Result>,
  resultIn: (family: Patient[]) => Result | undefined,
) => settleBy(() => askForFamily(client), send, resultIn);
