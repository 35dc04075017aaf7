import { onSignOut } from '@/app/session';
import type { VeloraClient } from '@/graphql/client/client';

let signOuts = 0;
onSignOut(() => {
  signOuts += 1;
});

/** Fails what is still on its way when the user signs out: it must not reach the next one. */
export function forPresentUser(client: VeloraClient): VeloraClient {
  const user = signOuts;
  return {
    ...client,
    async query(options) {
      const answer = await client.query(options);
      if (signOuts !== user) throw new Error('The user has signed out');
      return answer;
    },
  };
}
