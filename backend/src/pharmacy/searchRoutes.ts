/*
 * Serves the medicine search over HTTP, both the suggestions shown while typing and the full
 * result page with its filters. Both run the same search over the catalogue and turn products into
 * the record the client expects, with the stock state depending on the pincode. The full search
 * then narrows, sorts and cuts the results into pages, while its filter choices are drawn from the
 * results before narrowing. Some further routes give fixed answers.
 */
import type { Hono } from 'hono';
import { mobileOfIdToken } from '../core/tokens.ts';
import type { Product } from './catalogue.ts';
import { deliveryOf } from './delivery.ts';
import {
  brandsIn,
  categoriesIn,
  discountOf,
  filtered,
  page,
  search,
  sortChoices,
  sorted,
} from './listing.ts';
import { packRecord, pictureOf, specialPrice } from './records.ts';

/** The search service has names of its own for what a product is. */
const found = (product: Product, pincode?: string) => ({
  type: 'product',
  sku: product.sku,
  name: product.name,
  url_key: product.urlKey,
  status: !product.sellOnline
    ? 'banned'
    : deliveryOf(product, pincode || '500033').exists
      ? 'in-stock'
      : 'out-of-stock',
  price: product.price,
  special_price: specialPrice(product) ?? '',
  thumbnail: pictureOf(product),
  is_prescription_required: product.needsPrescription ? 1 : 0,
  pack_form: product.packForm,
  ...packRecord(product),
  suggested_qty: String(product.monthly),
  maxOrderQty: product.maxQuantity,
  category: product.type,
  subCategory: product.category,
});

/** Substances and categories whose names hold the typed text. */
function keywords(text: string, results: Product[]) {
  // The set keeps a name shared by many products from filling the three places. An empty text is
  // contained in any name, so it lets the first three through.
  const names = new Set(results.flatMap(({ substance, category }) => [substance, category]));
  return [...names].filter((name) => name.toLowerCase().includes(text.toLowerCase())).slice(0, 3);
}

/** A name with what was typed marked in it. */
function marked(name: string, text: string) {
  // Typing 'CET' for 'Paracetamol' finds position 4 and gives 'Para<span>cet</span>amol', in the
  // spelling of the name. Empty text would be found at 0 and mark nothing, hence the -1.
  const at = text ? name.toLowerCase().indexOf(text.toLowerCase()) : -1;
  if (at < 0) return name;
  const end = at + text.length;
  return `${name.slice(0, at)}<span>${name.slice(at, end)}</span>${name.slice(end)}`;
}

/**
 * Words come first, then up to ten products. The words are drawn from the whole result, so one may
 * belong to a product that is not among those ten.
 */
function suggestions(text: string, pincode?: string) {
  const results = search(text);
  const words = keywords(text, results).map((name) => ({ type: 'suggestion', name }));
  const products = results.slice(0, 10).map((product) => found(product, pincode));
  return [...words, ...products].map((one) => ({ ...one, name: marked(one.name, text.trim()) }));
}

type Selection = { id?: string; selValues?: (string | number)[]; selMin?: number; selMax?: number };

function fullSearch(body: Record<string, unknown>) {
  const selections = Array.isArray(body.filters) ? (body.filters as Selection[]) : [];
  const chosen = (id: string) => selections.find((one) => one.id === id);
  // A side that is not given becomes 0, so a selMax of 200 alone gives [0, 200]. With both sides
  // absent or 0 there is no range to filter by.
  const range = (id: string): [number, number] | undefined => {
    const { selMin, selMax } = chosen(id) ?? {};
    return selMin || selMax ? [Number(selMin ?? 0), Number(selMax ?? 0)] : undefined;
  };
  // Kept apart from the narrowed list, because the filters below describe this one: choosing one
  // brand must not make the other brands vanish from the choices.
  const all = search(body.query);
  const matching = sorted(
    filtered(all, {
      brands: chosen('brand')?.selValues?.map(String),
      categories: chosen('category')?.selValues?.map(String),
      price: range('price'),
      discount: range('discount'),
    }),
    body.selSortBy,
  );
  // Limits are rounded outwards so that no product falls outside: 12.40 and 98.10 give 12 to 99.
  // With no results, Math.min would give Infinity, so the filters are then left empty.
  const prices = all.map(({ sellingPrice }) => sellingPrice);
  const list = (id: string, name: string, values: object[]) => ({ id, name, type: 'list', values });
  return {
    products: page(matching, body.page, body.productsPerPage).map((product) =>
      found(product, String(body.pincode ?? '')),
    ),
    matchingProducts: matching.length,
    search_heading: `Results for "${String(body.query ?? '')}"`,
    sortBy: sortChoices,
    filters: all.length
      ? [
          list(
            'category',
            'Category',
            categoriesIn(all).map(({ id, title }) => ({ id, name: title })),
          ),
          list(
            'brand',
            'Brand',
            brandsIn(all).map((name) => ({ id: name, name })),
          ),
          {
            id: 'price',
            name: 'Price',
            type: 'range',
            min: Math.floor(Math.min(...prices)),
            max: Math.ceil(Math.max(...prices)),
          },
          { id: 'discount', name: 'Discount', type: 'range', min: 0, max: Math.max(...all.map(discountOf)) },
        ]
      : [],
  };
}

export function searchRoutes(app: Hono) {
  // Has to be registered before the search routes, since Hono runs handlers in the order in which
  // they were added.
  app.use('/search/*', async (c, next) =>
    mobileOfIdToken(c.req.header('X-TOKEN') ?? '') ? next() : c.json({ error: 'unauthorized' }, 401),
  );
  app.get('/search/search', (c) =>
    c.json({ data: suggestions(c.req.query('query') ?? '', c.req.query('pincode')) }),
  );
  app.post('/search/fullSearch', async (c) =>
    c.json({ data: fullSearch(await c.req.json<Record<string, unknown>>()) }),
  );
  app.get('/search/init', (c) => c.json({}));
  app.get('/search/addToCart', (c) => c.json({}));
  // Only counts what is found: what people looked for is saved by the application, with the patient.
  app.get('/search/hit', (c) => c.json({}));
  app.post('/search-events/v1/analytics/events/track', (c) => c.json({ status: 'OK' }));
}
