/*
 * Connects the addresses of the content area to the functions that build the answers. A handler
 * takes the origin, the city or an id out of the request, calls a builder from a neighbouring
 * module and mostly wraps the result with `found`. The one state kept here is the set of session
 * tokens, which links the token route to the search for prescribed items. At the end the modules
 * with whole pages add their own routes to the same app.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import type { Domain } from '../core/domain.ts';
import { pictureAddress } from '../core/pictures.ts';
import { assessmentPage } from './assessment.ts';
import { packageDetails, packagesOnSale, storyPage, visualStories } from './consultations.ts';
import { doctorPage } from './doctors.ts';
import { guidelineDocument } from './guidelines.ts';
import { healthPages } from './healthPages.ts';
import {
  banners,
  cartItems,
  detailsOf,
  listingWidget,
  popularItems,
  prescribedItems,
  widgetsOf,
} from './labTests.ts';
import { membershipPages } from './membershipPages.ts';
import {
  brandPage,
  corporateMembership,
  explanations,
  loginTexts,
  signUpPictures,
  specialOffersWidgets,
  trendingSearches,
} from './others.ts';
import { sitePages } from './sitePages.ts';

/**
 * Links and pictures are built on the host that the request came to, so they work under whatever
 * address the client uses.
 */
const originOf = (c: Context) => new URL(c.req.url).origin;
/**
 * Without a `city` in the query this is NaN, which equals no city id, so sections bound to one
 * city stay out.
 */
const cityIn = (c: Context) => Number(c.req.query('city'));
/**
 * An empty list and null count as nothing found, yet the data still goes along. An object counts
 * as found even if a list inside it is empty.
 */
const found = (data: unknown) => ({
  success: Array.isArray(data) ? data.length > 0 : data !== null,
  data,
});

/** A session token allows one search. */
const sessionTokens = new Set<string>();

function routes(app: Hono) {
  // Adds the common prefix and sends JSON: "/app-config" answers at "/content/api/app-config".
  // Handlers that send text, a page or a redirect, or wait for a body, use `app` directly.
  const get = (path: string, answer: (c: Context) => object) =>
    app.get(`/content/api${path}`, (c) => c.json(answer(c)));

  get('/app-config', () => found(loginTexts));
  get('/reg-config', (c) => found(signUpPictures(originOf(c))));
  // The path itself demands the key, so the exclamation mark merely tells the type checker so.
  get('/brand-page/:key', (c) => found(brandPage(c.req.param('key')!, originOf(c))));
  get('/pharma-trending-search', () => found(trendingSearches));
  get('/special-offer/getwidget', () => found(specialOffersWidgets));

  get('/doctors-details/:id', (c) => found(doctorPage(c.req.param('id')!)));
  get('/banner/article', (c) => found({ articleVisualStory: visualStories(originOf(c)) }));
  get('/getpackages', (c) => found(packagesOnSale(originOf(c))));
  get('/getpackagestobuy', (c) => found(packagesOnSale(originOf(c))));
  // Stands for lab tests of a kind without a picture of its own.
  app.get('/assets/organs/ic_blood.png', (c) =>
    c.redirect(pictureAddress(originOf(c), 'tile', 'blood-cells')),
  );
  app.get('/content/api/getplandetail/:id', (c) => c.json(packageDetails(c.req.param('id'), originOf(c))));
  app.get('/content/stories/:id', (c) => {
    const page = storyPage(c.req.param('id'));
    return page ? c.html(page) : c.notFound();
  });
  // No `found` here, since the builder sets `success` itself. The same holds for the cart items
  // below.
  get('/corporate-package-benefit/:id', (c) => corporateMembership(c.req.param('id')!, originOf(c)));

  get('/banner/diagnostic', (c) => found(banners(cityIn(c), originOf(c))));
  get('/diagnostic/popular-test-search', () => found(popularItems()));
  get('/v2/diagnostic/getwidgets', (c) =>
    found(widgetsOf(c.req.query('page') ?? '', cityIn(c), originOf(c))),
  );
  // "101,201" becomes [101, 201].
  get('/v2/diagnostic/cart-items', (c) =>
    cartItems((c.req.query('itemId') ?? '').split(',').map(Number), originOf(c)),
  );
  // An id that is no number becomes NaN, and detailsOf can then find the item by its `ctag`.
  get('/v2/diagnostic-details/:id', (c) =>
    found(detailsOf(Number(c.req.param('id')), c.req.query('ctag') ?? '', originOf(c))),
  );
  get('/v2/diagnostic-list/:name', (c) => found(listingWidget(c.req.param('name')!, originOf(c))));

  app.get('/content/session/token', (c) => {
    const token = randomUUID();
    sessionTokens.add(token);
    return c.text(token);
  });
  app.post('/content/api/diagnostic/diagnosticdoctoritemsearch', async (c) => {
    // `delete` tells whether the token was there and removes it in the same step, so a second
    // request with it gets 403. This comes before the body is read, so a failing body uses the
    // token up too.
    if (!sessionTokens.delete(c.req.header('X-CSRF-Token') ?? '')) return c.json({ error: 'forbidden' }, 403);
    const { keyword = '' } = await c.req.json<{ keyword?: string }>();
    return c.json(found(prescribedItems(keyword)));
  });
  app.post('/content/api/post-phr-content', async (c) => {
    const { code = [] } = await c.req.json<{ code?: unknown[] }>();
    return c.json(found(explanations(code, originOf(c))));
  });
  // Hono tries handlers in the order of registration, so where two patterns fit an address, the
  // earlier one answers first.
  sitePages(app);
  healthPages(app);
  membershipPages(app);
  assessmentPage(app);
  guidelineDocument(app);
}

export const content: Domain = { name: 'content', routes };
