import type { Hono } from 'hono';
import type { Context } from './context.ts';

/** A resolver of a root field. Arguments are what the schema lets through. */
// eslint-disable-next-line typescript/no-explicit-any -- each domain names the arguments that its schema declares
type Resolver = (parent: unknown, args: any, context: Context) => unknown;

/** One business domain: its part of the schema stands in backend/schema/<name>.graphql. */
export type Domain = {
  name: string;
  Query?: Record<string, Resolver>;
  Mutation?: Record<string, Resolver>;
  /** Root fields that a request without a signed-in user may ask for. */
  beforeSignIn?: string[];
  /** REST services. */
  routes?: (app: Hono) => void;
};
