/*
 * Checks that the address gets mweb_ before the file name, loses its old query and has the width
 * 411.4 rounded down.
 */
import { bannerImageAddress } from './bannerImage';

test.each([
  ['https://cdn.test/offers/summer.jpg', 'https://cdn.test/offers/mweb_summer.jpg?imwidth=411'],
  ['https://cdn.test/a/b.jpeg?v=2', 'https://cdn.test/a/mweb_b.jpeg?imwidth=411'],
  ['https://cdn.test/a/b.webp', 'https://cdn.test/a/mweb_b.webp.png?imwidth=411'],
])('%s is shown from %s', (address, shown) => {
  expect(bannerImageAddress(address, 411.4)).toBe(shown);
});
