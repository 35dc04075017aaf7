/*
 * Follows a place from typed text to its details, coordinates and back, then checks pin codes and
 * addresses on their own. The last table compares whole request addresses, so a change to the
 * order or the encoding of a parameter shows up there.
 */
import { settings } from '@/config/settings';
import {
  autoCompletePlaceSearch,
  getLatLongFromAddress,
  getPlaceInfoByLatLng,
  getPlaceInfoByPincode,
  getPlaceInfoByPlaceId,
  type GeocodedPlace,
} from './places';

/**
 * Takes the first component that carries the type; a missing place or component gives undefined,
 * which fails the comparison.
 */
const part = (place: GeocodedPlace | undefined, type: string) =>
  place?.address_components?.find(({ types }) => types?.includes(type))?.long_name;

test('a typed place leads to its pin code, and back from its coordinates', async () => {
  const suggestions = await autoCompletePlaceSearch('Cedar', 'locality|sublocality');
  const [suggestion] = suggestions.data.predictions ?? [];
  expect(suggestion?.structured_formatting?.main_text).toBe('Cedar Bank');
  const { result } = (await getPlaceInfoByPlaceId(suggestion?.place_id ?? '')).data;
  expect(part(result, 'postal_code')).toBe('560038');
  // Without a location the search would go to 0, 0, where the test further down expects no
  // results, so the city below would be missing.
  const { lat = 0, lng = 0 } = result?.geometry?.location ?? {};
  const [here] = (await getPlaceInfoByLatLng(lat, lng)).data.results ?? [];
  expect(part(here, 'locality')).toBe('Bengaluru');
});

test.each([
  ['600020', 'Chennai'],
  // A pin code of a known city, beyond the table.
  ['500018', 'Hyderabad'],
  ['12 Lake Road,411038', 'Pune'],
])('the pin code in "%s" is of %s', async (text, city) => {
  const [place] = (await getPlaceInfoByPincode(text)).data.results ?? [];
  expect(part(place, 'locality')).toBe(city);
  // The expected pin code is the first run of six digits in the text: "411038" for the address on
  // Lake Road.
  expect(part(place, 'postal_code')).toBe(/\d{6}/.exec(text)?.[0]);
});

test('an address has coordinates; nothing found is a normal reply', async () => {
  const [place] =
    (await getLatLongFromAddress('Mango Tree Street, Sunbird Hill, Hyderabad')).data.results ?? [];
  // One decimal place allows a difference below 0.05, so about 17.38 to 17.48.
  expect(place?.geometry?.location?.lat).toBeCloseTo(17.43, 1);
  expect((await getPlaceInfoByLatLng(0, 0)).data.results).toEqual([]);
  expect((await autoCompletePlaceSearch('zzz')).data.predictions).toEqual([]);
});

test.each([
  [() => getPlaceInfoByPincode('a b,1'), 'geocode/json?address=pincode:a%20b%2C1&components=country:in&key='],
  [() => getPlaceInfoByLatLng(17.4, 78.3), 'geocode/json?latlng=17.4,78.3&key='],
  [() => getPlaceInfoByPlaceId('x/y'), 'place/details/json?placeid=x%2Fy&key='],
  [() => getLatLongFromAddress('a&b'), 'geocode/json?address=a%26b&key=&components=country:IN'],
  [
    () => autoCompletePlaceSearch('ab', 'locality|sublocality'),
    'place/autocomplete/json?input=ab&components=country:in&key=&types=locality%7Csublocality',
  ],
])('asks the maps service as it expects: %#', async (ask, address) => {
  // Spaces, commas, slashes and "|" from callers must arrive encoded, while the comma between
  // latitude and longitude stays as it is.
  expect((await ask()).url).toBe(`${settings.localBackend}/maps/api/${address}`);
});
