import { onSignOut } from '@/common/session';
import type { VeloraClient } from '@/graphql/client/client';

let signOuts = 0;
onSignOut(() => {
  signOuts += 1;
});

/** Fails what is still on its way when the user signs out: it must not reach the next one. */
export function forPresentUser(client: VeloraClient): VeloraClient {
  const user = signOuts;
  const check = <Answer>(answer: Answer) => {
    if (signOuts !== user) throw new Error('The user has signed out');
    return answer;
  };
  return {
    query: async (options) => check(await client.query(options)),
    mutate: async (options) => check(await client.mutate(options)),
  };
}
