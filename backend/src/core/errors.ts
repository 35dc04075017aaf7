import { GraphQLError } from 'graphql';

/** A refusal that the application knows by its text. */
export const refuse = (message: string, code = message) =>
  new GraphQLError(message, { extensions: { code } });

export const unauthenticated = () => refuse('UNAUTHENTICATED');
