/*
 * Tests the pure functions behind the page: the order of the sections, the kind of content a
 * section holds, and the shortened names and places of the header. Each case passes plain data in
 * and needs neither store nor rendering.
 */
import type { HomeWidgets } from '@/common/pharmacyTypes';
import { locationLabel, shortName } from '../page/model';
import { contentOf, sectionsOf } from './model';

/**
 * Positions may be numbers or strings here, because `sectionsOf` has to cope with both.
 */
const section = (section_key: string, section_position: number | string, visible = true) => ({
  section_key,
  section_name: section_key,
  section_position,
  visible,
});

test('the sections of the layout come before those of the page at the same place', () => {
  const keys = (metadata?: HomeWidgets['metadata']) =>
    sectionsOf(metadata ? { metadata } : null).map((one) => one.section_key);
  // Without a layout only the page's own sections remain, in the order of their places.
  expect(keys()).toEqual([
    'order_medicine_via_prescription',
    'my_banners',
    'ask_velora',
    'renderReferralBanner',
    'orvana_membership',
    'whatsappRedirectionBanner',
  ]);
  // 'second' ties with 'my_banners' and 'ask_velora' at 2 and goes before them. 'late' at "10"
  // follows the 9 of the chat banner, which shows that places are compared as numbers. 'lost' has
  // no readable place and goes last; the hidden section and the null are dropped.
  expect(
    keys([
      section('late', '10'),
      section('hidden', 1, false),
      section('lost', ''),
      section('second', '2'),
      null as never,
    ]),
  ).toEqual([
    'order_medicine_via_prescription',
    'second',
    'my_banners',
    'ask_velora',
    'renderReferralBanner',
    'orvana_membership',
    'whatsappRedirectionBanner',
    'late',
    'lost',
  ]);
});

test('a section shows products in stock, categories or offers, whichever it holds', () => {
  // Only product 0 has 'No' as its contract flag, and it is the one expected to be missing; of the
  // 11 left, the first nine are shown.
  const products = Array.from({ length: 12 }, (_, at) => ({
    sku: String(at),
    dc_availability: 'NO',
    is_in_contract: at ? 'yes' : 'No',
  }));
  const widgets = {
    products: { products, category_id: '7' },
    categories: [{ title: 'Care', category_id: '1' }],
    deals: [{ title: '', image_url: 'a.png', category_id: '2' }],
  } as unknown as HomeWidgets;
  const shown = contentOf(widgets, 'products');
  expect(shown).toMatchObject({ kind: 'products', categoryId: '7' });
  // The check of `kind` narrows the union so that `products` can be read; for another kind the
  // value would be false and the comparison would fail.
  expect(shown.kind === 'products' && shown.products.map(({ sku }) => Number(sku))).toEqual([
    1, 2, 3, 4, 5, 6, 7, 8, 9,
  ]);
  expect(contentOf(widgets, 'categories').kind).toBe('categories');
  expect(contentOf(widgets, 'deals')).toMatchObject({ kind: 'deals', deals: [{ category_id: '2' }] });
  // A key that the data does not have gives an empty list of deals, not an error.
  expect(contentOf(widgets, 'nothing')).toEqual({ kind: 'deals', deals: [] });
});

test('long names and cities are cut, and the first place with a pin code is named', () => {
  expect(shortName('A'.repeat(30))).toHaveLength(30);
  expect(shortName('A'.repeat(31))).toBe(`${'A'.repeat(30)}...`);
  const place = { city: 'B'.repeat(19), zipcode: '560038' };
  // The first place has a city but no pin code and the second is undefined, so the third is used,
  // its 19 letters cut to 18.
  expect(locationLabel({ city: 'Nowhere' }, undefined, place)).toBe(`${'B'.repeat(18)}... 560038`);
  // Where a place has no city, its state is named.
  expect(locationLabel({ state: 'Kerala', zipcode: '682024' }, place)).toBe('Kerala 682024');
  expect(locationLabel(null, undefined)).toBe('');
});
