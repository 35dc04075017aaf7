/*
 * Builds the HTTP application of the back end: one GraphQL endpoint put together from the schema
 * folder and the resolvers of `domains`, with plain routes beside it. `createBackend` reads the
 * schema, wraps the resolvers with the sign-in check and returns the app without listening on a
 * port. The time zone import stands first because modules are evaluated in the order of their
 * imports.
 */
import './src/core/timeZone.ts';
import { readdirSync, readFileSync } from 'node:fs';
import { createSchema, createYoga } from 'graphql-yoga';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { domains } from './domains.ts';
import { browserHeaders } from './src/core/browserHeaders.ts';
import { contextOf, signedIn, type Context } from './src/core/context.ts';
import type { Domain } from './src/core/domain.ts';
import { documentRoute } from './src/core/documents.ts';
import { pictureRoutes } from './src/core/pictures.ts';
import { withoutFragments } from './src/core/withoutFragments.ts';
import { services } from './src/services/routes.ts';

/**
 * The slash at the end matters: without it `new URL(name, schemaFolder)` would replace `schema`
 * instead of looking inside it.
 */
const schemaFolder = new URL('./schema/', import.meta.url);

/** Vaccination has a schema and an endpoint of its own. */
const typeDefs = () =>
  readdirSync(schemaFolder)
    .filter((name) => name.endsWith('.graphql') && name !== 'vaccination.graphql')
    .toSorted()
    .map((name) => readFileSync(new URL(name, schemaFolder), 'utf8'));

/** Without a signed-in user only the fields answer that a domain names in `beforeSignIn`. */
function guarded(kind: 'Query' | 'Mutation') {
  const entries = domains.flatMap((domain: Domain) =>
    Object.entries(domain[kind] ?? {}).map(([field, resolve]) => [
      field,
      domain.beforeSignIn?.includes(field)
        ? resolve
        : (parent: unknown, args: unknown, context: Context) => {
            // The result is dropped, so only an error thrown here keeps the resolver from running.
            signedIn(context);
            return resolve(parent, args, context);
          },
    ]),
  );
  // If two domains name the same field, the later one in `domains` wins without a warning.
  return Object.fromEntries(entries);
}

export function createBackend() {
  const yoga = createYoga<object, Context>({
    graphqlEndpoint: '/graphql',
    logging: 'error',
    landingPage: false,
    plugins: [withoutFragments],
    // The largest file that a patient may add, written in base64, and what goes with it.
    maxRequestBodySize: 35_000_000,
    schema: createSchema<Context>({
      typeDefs: typeDefs(),
      resolvers: { Query: guarded('Query'), Mutation: guarded('Mutation') },
    }),
    context: ({ request }) => contextOf(request),
  });
  const app = new Hono();
  // Hono runs handlers in the order they are added, so these must stay above the routes to cover
  // them.
  app.use(cors(), browserHeaders, compress());
  app.all('/graphql', (c) => yoga.fetch(c.req.raw));
  services(app);
  pictureRoutes(app);
  documentRoute(app);
  for (const domain of domains) domain.routes?.(app);
  return app;
}
