/** The back end has answered, and refuses. */
export class Refusal extends Error {
  constructor(readonly code: string) {
    super(`GraphQL error: ${code}`);
  }
}
