import type { VeloraClient } from '@/graphql/client/client';
import type { TypedDocumentNode } from '@/graphql/client/document';

/** The documents of a domain, each with the variables that the application sends about an owner's things. */
export function documentTable<Name extends string, Owner>(
  documents: Record<Name, object>,
  variables: Record<Name, (owner: Owner) => object>,
) {
  const names = Object.keys(variables) as Name[];
  const sent = (name: Name, owner: Owner) => JSON.stringify(variables[name](owner));
  const run = (client: VeloraClient, name: Name, owner: Owner) =>
    client.query({
      query: documents[name] as TypedDocumentNode<Record<string, unknown>, object>,
      variables: variables[name](owner),
    });

  return {
    names,
    run,

    /** The documents that fail, have a null for an answer or say that nothing was done. */
    async unanswered(client: VeloraClient, owner: Owner) {
      const found: string[] = [];
      for (const name of names) {
        const answer = await run(client, name, owner).then(
          ({ data }) => data,
          (error: Error) => error.message,
        );
        const text = JSON.stringify(answer);
        const isAnswered =
          typeof answer !== 'string' &&
          !Object.values(answer).includes(null) &&
          !text.includes('"status":false');
        if (!isAnswered) found.push(`${name}: ${text}`);
      }
      return found;
    },

    /** The documents that name something of the owner's which the other one does not have. */
    touching: (owner: Owner, other: Owner) => names.filter((name) => sent(name, owner) !== sent(name, other)),

    /**
     * What a stranger gets to hear of the owner's things instead of a refusal. With `own` each of the owner's
     * identifiers also goes out alone, among the stranger's own: one that is checked must not vouch for others.
     */
    async notRefused(stranger: VeloraClient, owner: Owner, asked: Name[], own?: Owner) {
      const found: string[] = [];
      const ask = (name: Name, about: Owner) =>
        run(stranger, name, about).then(
          ({ data }) => found.push(`${name}: ${JSON.stringify(data)}`),
          (error: Error) => expect(error.message).toMatch(/^GraphQL error: (INVALID_\w+|FORBIDDEN)$/),
        );
      for (const name of asked) await ask(name, owner);
      if (!own) return found;
      for (const key of Object.keys(own) as (keyof Owner)[]) {
        const mixed = { ...own, [key]: owner[key] };
        for (const name of asked)
          if (![sent(name, own), sent(name, owner)].includes(sent(name, mixed))) await ask(name, mixed);
      }
      return found;
    },
  };
}
