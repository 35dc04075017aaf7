/*
 * Puts questions to the pharmacy, delivery and product search calls and checks the replies through
 * a few telling fields. Plain lookups stand in one table that a single test runs through. Paging,
 * pin codes, tokens and search, which need several calls or a prepared state, have tests of their
 * own. Some tests replace an answer or a configuration entry that the whole module shares, and put
 * it back before they end.
 */
import { answerTo } from '../../jest/answerTo';
import { signInForTests } from '../../jest/signIn';
import { AppConfig } from '@/config/AppConfig';
import { settings } from '@/config/settings';
import * as delivery from './delivery';
import * as pharmacy from './pharmacy';
import * as search from './productSearch';

/**
 * Shared by the paging test and the test of the filters.
 */
const category = '100';
/**
 * Passes when at least one entry of a list has these fields, whatever else the list holds. Even
 * `some({})` asks for one object, so an empty list fails.
 */
const some = (fields: object) => expect.arrayContaining([expect.objectContaining(fields)]);
/**
 * A row holds a title, a function and the part of the answer that must be there. The function is
 * only called inside the test, so building the table sends nothing. `fetchRelatedProducts`
 * resolves with bare lists, so its row wraps them in `data` to look like a reply.
 */
const answers: [name: string, ask: () => Promise<{ data: object }>, answer: object][] = [
  [
    'product',
    () => pharmacy.getMedicineDetailsApi('MED1001'),
    { productdp: some({ sku: 'MED1001', is_prescription_required: 0 }) },
  ],
  [
    'product page',
    () => pharmacy.getMedicineDetailsApiV3('MED1001', '', '500033'),
    { productdp: some({ sku: 'MED1001', image: [expect.any(String)] }) },
  ],
  [
    'related products',
    async () => ({ data: await pharmacy.fetchRelatedProducts('MED1001') }),
    { substitutes: some({ type_id: 'Pharma' }), alsoBought: some({}), similar: some({}) },
  ],
  ['category', () => pharmacy.getMedicineCategoryIds('First Aid', 'category'), { category_id: '111' }],
  [
    'banners',
    () => pharmacy.getMedicinePageBanners('', '500033'),
    { banners: some({ category_id: expect.any(String) }) },
  ],
  [
    'category tree',
    () => pharmacy.getMedicinePageCategoryTree('TS_500', '500033'),
    some({ title: 'Medicines' }),
  ],
  ['offers by category', pharmacy.getSpecialOffersPageCategory, some({ title: 'Baby Care' })],
  ['offers by brand', pharmacy.getSpecialOffersPageBrands, some({ url_key: 'tarnwell', discount: '0-45' })],
  [
    'offers of a brand',
    () => pharmacy.getSpecialOffersPageBrandsProducts('tarnwell', { min: 45, max: 50 }),
    { products: [expect.objectContaining({ name: expect.stringContaining('Oximeter') })] },
  ],
  ['brands', pharmacy.getAllBrands, { brands: some({ title: 'Kesvara' }) }],
  ['region', () => pharmacy.getLocationCode(500033), { sr_code: 'VP500033' }],
  [
    'availability',
    () => delivery.availabilityApi('500033', 'MED1001'),
    { response: [{ sku: 'MED1001', exist: true }] },
  ],
  [
    'delivery without a cart',
    () => delivery.nonCartTatApi('500033'),
    { response: { tat: expect.any(String), pin: '500033' } },
  ],
  ['texts about delivery', delivery.getTatStaticContent, { data: { response: some({ isMedicine: true }) } }],
  ['nearest store', () => delivery.getNearByStoreDetailsApi('999999'), { phoneNumber: expect.any(String) }],
];

// `toMatchObject` ignores fields that a row does not name, but compares the length of a plain
// array: the offers of a brand must be exactly one product, while `some` leaves the length open.
test.each(answers)('finds what the pharmacy shows: %s', async (_name, ask, answer) => {
  expect(await ask()).toMatchObject({ data: answer });
});

// The first call relies on the defaults, page 1 without filters. The second asks for page 2 of one
// brand, so the two counts can be compared.
test('pages through a category with its filters and ways to sort', async () => {
  const first = await pharmacy.getProductsByCategoryApi(category);
  const second = await pharmacy.getProductsByCategoryApi(category, 2, 'price-asc', { brand: 'Velora' });
  // The brand values form a plain array, so both brands must come in this order and no third may
  // join them. Their `id` and `name` are what `categoryPageOf` makes of `value` and `label`.
  expect(first.data).toMatchObject({
    filters: expect.arrayContaining([
      expect.objectContaining({
        attribute: 'brand',
        values: [
          { id: 'Velora', name: 'Velora', child: [] },
          { id: 'Sanvika', name: 'Sanvika', child: [] },
        ],
      }),
    ]),
    sort_by: expect.arrayContaining([expect.objectContaining({ id: 'discount', name: 'Discount' })]),
  });
  // `getProductsByCategoryApi` asks for 10 products a page.
  expect(first.data.products).toHaveLength(10);
  // Holds only while each of the two brands has half of the products in this category.
  expect(second.data.count).toBe(first.data.count! / 2);
  // Page 2 has what the first 10 leave over: with 14 matches it would hold 4. The filtered count
  // must therefore lie above 10 for the page to show anything.
  expect(second.data.products).toHaveLength(second.data.count! - 10);
});

test('a filter without a list of values is a range, and one with something else is left out', async () => {
  const filters = [
    { attribute: 'price' },
    { attribute: 'discount', values: null },
    { attribute: 'x', values: '' },
  ];
  const restore = answerTo('categoryproducts', () => Response.json({ filters }));
  const { data } = await pharmacy.getProductsByCategoryApi(category);
  // Comes before the expectation, so that a mismatch cannot leave the replaced answer in place for
  // later tests.
  restore();
  expect(data.filters).toMatchObject([
    { attribute: 'price', values: [] },
    { attribute: 'discount', values: [] },
  ]);
});

test('tells which pin codes are served, and when products arrive there', async () => {
  // Gives undefined when the reply has no `response`, which keeps an unknown pin code apart from
  // one that is known but not served.
  const served = async (pincode: string) => {
    const { data } = await delivery.pinCodeServiceabilityApiVelorahub(pincode);
    return data.response?.servicable;
  };
  const pincodes = ['560038', '682024', '799999', '12'];
  // `Promise.all` keeps the order of the pin codes, whichever reply comes first: served, not
  // served, and two without an answer, the last of them too short for a pin code.
  expect(await Promise.all(pincodes.map(served))).toEqual([true, false, undefined, undefined]);
  const items = [{ sku: 'MED1001', qty: 1 }];
  const { data } = await delivery.razEzazuvazADIr3({ items, pincode: '560038', lat: 12.9, lng: 77.6 });
  // The time must have the shape of two digits, three letters, four digits, then hours and
  // minutes. The product sent must come back as existing.
  expect(data).toMatchObject({
    errorCode: 0,
    response: [{ tat: expect.stringMatching(/^\d\d-\w{3}-\d{4} \d\d:\d\d$/), items: [{ exist: true }] }],
  });
});

test('shows notifications and places calls for the signed-in number alone', async () => {
  const { idToken } = await signInForTests('9720000011');
  // Notifications take the number with 91 in front, while the calls below take the ten digits
  // alone.
  const own = { phone: '919720000011', size: 40 };
  expect((await delivery.notifcationsApi(own, idToken)).data).toEqual({ data: [] });
  const call = (fromPhone: string) =>
    delivery.callToExotelApi({ fromPhone, toPhone: '08000000000', callerId: '08000000000' }, idToken);
  // The same call with the user's own number must succeed first. Otherwise the refusal below could
  // come from a bad token instead of the other number.
  expect((await call('9720000011')).status).toBe(200);
  const forbidden = { response: { status: 403 } };
  // A refused call rejects, so the status is read from the error's `response` and not from a
  // reply.
  await expect(call('9720000012')).rejects.toMatchObject(forbidden);
  await expect(delivery.notifcationsApi({ phone: '919720000012', size: 40 }, idToken)).rejects.toMatchObject(
    forbidden,
  );
});

test.each(['/notifications/notificatons?phone=919820000011', '/search/search?query=metf', '/search/hit'])(
  '%s answers nobody without a token',
  async (path) => {
    // Uses `fetch` directly, because `callRest` would send a signed-in user's present token in
    // place of "expired". `fetch` also resolves on a bad status, which leaves `ok` to be checked.
    const { ok } = await fetch(settings.localBackend + path, { headers: { 'X-TOKEN': 'expired' } });
    expect(ok).toBe(false);
  },
);

test('searches, suggests for the latest text only, and reports without waiting', async () => {
  // The token can stay empty: `callRest` sends that of the signed-in user, if there is one.
  const { data } = await search.searchMedicineApi('', 'paracetamol', 1, 'price-asc', [
    { id: 'brand', selValues: ['Velora'] },
  ]);
  // The two empty objects stand for products of any kind, but the list must have three entries.
  expect(data.data).toMatchObject({
    matchingProducts: 3,
    products: [{ name: expect.stringContaining('500 mg'), status: 'in-stock' }, {}, {}],
  });
  // The second call starts before the first can be answered and aborts it. `allSettled` is needed
  // to see both outcomes, since `Promise.all` would reject with the first.
  const [typing, typed] = await Promise.allSettled([
    search.getMedicineSearchSuggestionsApi('', 'met'),
    search.getMedicineSearchSuggestionsApi('', 'metf'),
  ]);
  expect(typing).toMatchObject({ status: 'rejected', reason: { code: 'ERR_CANCELED' } });
  // The name comes with its matched part marked, here the first four letters.
  expect(typed).toMatchObject({
    value: { data: { data: some({ type: 'suggestion', name: '<span>Metf</span>ormin' }) } },
  });

  // The entry belongs to the configuration that all calls share, so it is kept here and put back
  // at the end.
  const before = AppConfig.Configuration.TURRET_SEARCH_HIT;
  AppConfig.Configuration.TURRET_SEARCH_HIT = ['http://127.0.0.1:1/search', ''];
  // Whatever goes wrong with the request, `report` catches it, so the caller gets a promise that
  // resolves with nothing.
  await expect(search.callSearchHitApi('', 'MED1001', 'para')).resolves.toBeUndefined();
  AppConfig.Configuration.TURRET_SEARCH_HIT = before;
});
