/*
 * Puts together the vaccination domain: a GraphQL server with its own schema and resolvers, the
 * pages of bookings and the certificate download. Calling routes adds all three to the given Hono
 * app.
 */
import { readFileSync } from 'node:fs';
import { createSchema, createYoga } from 'graphql-yoga';
import type { Hono } from 'hono';
import { contextOf, signedIn, type Context } from '../core/context.ts';
import type { Domain } from '../core/domain.ts';
import { withoutFragments } from '../core/withoutFragments.ts';
import {
  CancelAppointment,
  CreateAppointment,
  GetAllAppointments,
  GetAppointmentDetails,
  getResourcesList,
  getResourcesSessionAvailableByDate,
} from './bookings.ts';
import { bookingPages } from './pages.ts';
import { certificateRoute, cowinLoginVerify, cowinRegistration, getCowinBeneficiary } from './registry.ts';

/**
 * The doubled slash is part of the path. Yoga and the Hono route share this constant because yoga
 * answers only at its own endpoint.
 */
const endpoint = '/vaccination//graphql';
const schemaFile = new URL('../../schema/vaccination.graphql', import.meta.url);

/** The vaccination back end, which has a schema and a client of its own. */
function ownBackend(app: Hono) {
  // The schema is read once, when the routes are set up, so a change to it needs a restart.
  const yoga = createYoga<object, Context>({
    graphqlEndpoint: endpoint,
    logging: 'error',
    landingPage: false,
    plugins: [withoutFragments],
    schema: createSchema<Context>({
      typeDefs: readFileSync(schemaFile, 'utf8'),
      resolvers: {
        Query: {
          getCowinBeneficiary,
          getResourcesList,
          getResourcesSessionAvailableByDate,
          GetAllAppointments,
          GetAppointmentDetails,
        },
        Mutation: { cowinRegistration, cowinLoginVerify, CreateAppointment, CancelAppointment },
      },
    }),
    context: ({ request }) => {
      const context = contextOf(request);
      // The account is not used here; the call makes a request without one fail before any
      // resolver runs.
      signedIn(context);
      return context;
    },
  });
  app.all(endpoint, (c) => yoga.fetch(c.req.raw));
}

export const vaccination: Domain = {
  name: 'vaccination',
  routes: (app) => {
    ownBackend(app);
    bookingPages(app);
    certificateRoute(app);
  },
};
