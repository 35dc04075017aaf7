/*
 * Checks how the text helpers clean catalogue texts and put in a product's name.
 */
import { aboutProduct, withDegrees, withoutBullets, withoutTags } from './texts';

// The name holds $& on purpose: as a plain replacement string it would be expanded to the matched
// $name.
test('texts of the catalogue lose what does not belong in them', () => {
  expect(withoutBullets('u2022Calms the skinu2022Cools')).toBe('Calms the skin.Cools');
  expect(withDegrees('Below 30u00baC, above 2U00BAC')).toBe('Below 30ºC, above 2ºC');
  expect(withoutTags('<p> <br/></p>')).toBe('');
  expect(aboutProduct('&lt;b&gt;$NAME&lt;/b&gt; and $name', 'Balm $& Co')).toBe(
    '<b>Balm $& Co</b> and Balm $& Co',
  );
});
