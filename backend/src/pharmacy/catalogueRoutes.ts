/*
 * Serves the catalogue over HTTP: product pages, category lists with filters, related products,
 * search by name, stores and the home page's content. Request bodies are loosely typed, so the
 * small helpers at the top first turn their values into strings, lists and ranges. The routes then
 * look products up, select and sort them through the catalogue and listing modules, and turn them
 * into records for the pin code that was sent. Nothing is kept between requests, and a product
 * that is not found gives an empty result, not an error status.
 */
import type { Context, Hono } from 'hono';
import {
  alikeTo,
  boughtWith,
  brands,
  categories,
  productOf,
  substitutesOf,
  type Product,
} from './catalogue.ts';
import { storeOf } from './delivery.ts';
import { popular } from './discovery.ts';
import {
  brandTiles,
  categoryTree,
  homeBanners,
  homeWidgets,
  listBanner,
  offerBrands,
  offerCategories,
} from './home.ts';
import {
  brandsIn,
  categoriesIn,
  discountOf,
  filtered,
  page,
  partsOf,
  productsIn,
  sortChoices,
  sorted,
} from './listing.ts';
import { catalogueRecord, pageRecord } from './records.ts';

type Body = Record<string, unknown>;
/**
 * A body that cannot be parsed counts as an empty one, so the routes go on with their defaults
 * instead of failing.
 */
const bodyOf = (c: Context) => c.req.json<Body>().catch((): Body => ({}));
const originOf = (c: Context) => new URL(c.req.url).origin;
/**
 * Numbers are accepted beside strings, so a pin code may come as either. Everything else, missing
 * values included, becomes the empty string.
 */
const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
/**
 * A single value is treated as a list of one. Empty entries are dropped, but the number 0 stays,
 * since it has become the string "0" by then.
 */
const texts = (value: unknown) => (Array.isArray(value) ? value : [value]).map(text).filter(Boolean);

/**
 * Needs two values that are not empty: [10, 50] gives the range 10 to 50, while ["", 50] shrinks
 * to one value and sets no limit. Text that is no number counts as 0.
 */
const range = (value: unknown): [number, number] | undefined => {
  const [from, to] = texts(value);
  return to === undefined ? undefined : [Number(from) || 0, Number(to) || 0];
};

/** A value of a filter, as the catalogue names its parts. */
const choice = (value: string, label = value, child: object[] = []) => ({ value, label, child });
/**
 * Several values can be picked at once unless the caller says "single".
 */
const filter = (attribute: string, name: string, values: object[], select_type = 'multi') => ({
  attribute,
  name,
  select_type,
  values,
});

/**
 * The choices offered are drawn from the whole category, not from what was found, so picking one
 * brand does not make the others vanish from the list.
 */
function categoryPage(body: Body, c: Context) {
  const filters = (body.filters ?? {}) as Body;
  const listId = text(body.category_id);
  const inCategory = productsIn(listId);
  const banner = listBanner(originOf(c), listId);
  const found = sorted(
    filtered(inCategory, {
      brands: texts(filters.brand),
      categories: texts(filters.category),
      form: texts(filters.pack_form)[0],
      price: range(filters.price),
      discount: range(filters.discount_percentage),
    }),
    body.sort_by,
  );
  // The count covers all that was found, while the products are only the page asked for; a client
  // needs both to know whether more follow.
  return {
    count: found.length,
    products: page(found, body.page_id, body.size).map((product) =>
      catalogueRecord(product, text(body.pincode)),
    ),
    design: banner ? [{ mobile_banner_image: banner }] : [],
    filters: [
      filter(
        'category',
        'Category',
        categoriesIn(inCategory).map(({ id, title }) => choice(id, title, partsOf(id))),
      ),
      filter(
        'brand',
        'Brand',
        brandsIn(inCategory).map((name) => choice(name)),
      ),
      filter(
        'pack_form',
        'Packed as',
        [...new Set(inCategory.map(({ packForm }) => packForm))].map((name) => choice(name)),
        'single',
      ),
      filter('price', 'Price', []),
      filter('discount_percentage', 'Discount', []),
    ],
    sort_by: { values: sortChoices.map(({ id, name }) => ({ value: id, label: name })) },
  };
}

/** The pharmacy's catalogue. Its texts and prices are for everybody. */
export function catalogueRoutes(app: Hono) {
  const get = (path: string, answer: (c: Context) => object) =>
    app.get(`/pharmacy${path}`, (c) => c.json(answer(c)));
  // The body is read before the handler runs, so handlers stay synchronous and get a plain object.
  const post = (path: string, answer: (body: Body, c: Context) => object) =>
    app.post(`/pharmacy${path}`, async (c) => c.json(answer(await bodyOf(c), c)));

  const productPage = ({ params, pincode }: Body) => {
    const product = productOf(text(params));
    return product
      ? { productdp: [pageRecord(product, text(pincode))] }
      : { productdp: [], message: 'There is no such product.' };
  };
  // Three versions of the path share one handler, so a change to the product page reaches all of
  // them.
  post('/popcsrchpdp_api.php', productPage);
  post('/popcsrchpdpv2_api.php', productPage);
  post('/popcsrchpdpv3_api.php', productPage);

  const listed = (list: Product[], body: Body) =>
    list.map((product) => catalogueRecord(product, text(body.pincode)));
  // Wraps a search for related products into a handler: it looks the product up, runs `find` and
  // makes records. An unknown product gives an empty list, and `find` is not called.
  const related = (find: (product: Product) => Product[]) => (body: Body) => {
    const product = productOf(text(body.params));
    return product ? listed(find(product), body) : [];
  };
  post('/popcsrchprdsubt_api.php', (body) => {
    const found = related(substitutesOf)(body);
    return { product_count: found.length, products: found };
  });
  post('/v1/crosssell', (body) => ({ crosssell_products: related(boughtWith)(body) }));
  // No other device weighs.
  const similarTo = (one: Product) => (one.icon === 'scales' ? [] : alikeTo(one, 10));
  post('/v1/similar', (body) => ({ similar_products: related(similarTo)(body) }));
  // Takes codes separated by commas. Unknown ones are left out, and order and repetitions are
  // kept, so the answer can be shorter than the request.
  post('/popcscrchcart_api.php', (body) => ({
    productdp: listed(
      text(body.params)
        .split(',')
        .flatMap((sku) => productOf(sku) ?? []),
      body,
    ),
  }));

  post('/categoryproducts_api.php', categoryPage);
  post('/popcsrchsku_api.php', ({ params }) => {
    const name = text(params).toLowerCase();
    // Categories are searched first and win if a brand has the same name. Either id is returned as
    // `category_id`, which works because the two number ranges are kept apart.
    const found = [...categories, ...brands].find(
      ({ title, urlKey }) => urlKey === name || title.toLowerCase() === name,
    );
    return found ? { category_id: found.id, url_key: found.urlKey } : {};
  });
  // A pin code without a known area still gets a store, because `storeOf` falls back to a fixed
  // one.
  post('/v1/srcode/', ({ pincode }) => ({ sr_code: storeOf(text(pincode)).storeCode }));
  post('/searchpin_api.php', ({ params }) => ({ Stores: [storeOf(text(params))], stores_count: 1 }));

  get('/velorahub_api.php', (c) => homeWidgets(originOf(c), c.req.query('pincode')));
  get('/v1/home/widgets', (c) => homeWidgets(originOf(c), c.req.query('pincode')));
  get('/v1/home/banner/mobile', (c) => ({ banners: homeBanners(originOf(c)) }));
  get('/categorytree_api.php', (c) => categoryTree(originOf(c)));
  get('/allbrands_api.php', (c) => ({ brands: brandTiles(originOf(c)) }));

  get('/specialoffercategory_api.php', (c) => offerCategories(originOf(c)));
  get('/specialofferbrand_api.php', (c) => offerBrands(originOf(c)));
  post('/popcsrchspecialoffer_api.php', (body) => {
    const brand = brands.find(({ urlKey }) => urlKey === text(body.params));
    const { min = 0, max = 100 } =
      ((body.filters ?? {}) as { discount_percentage?: Record<string, number> }).discount_percentage ?? {};
    // An unknown or missing brand leads to the popular products instead of an empty list.
    const list = brand ? productsIn(brand.id) : popular;
    // Both limits are inclusive, and without a filter they are 0 and 100.
    const products = listed(
      list.filter((one) => discountOf(one) >= min && discountOf(one) <= max),
      body,
    );
    // The latest one has not been photographed yet.
    return {
      products: products.map((one, at) =>
        at && at === products.length - 1 ? { ...one, image: '', thumbnail: '' } : one,
      ),
    };
  });
}
