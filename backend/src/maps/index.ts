/*
 * Serves map tiles, geocoding, place details and search suggestions from the fixed table of
 * places, without asking any outside service. Lookups by address, position or typed words end in
 * an entry of that table, which resultOf or the suggestion route turns into the answer. Place ids
 * are computed from the entry whenever needed, so no register of them is kept. The lists are built
 * once at load and only read afterwards.
 */
import type { Hono } from 'hono';
import type { Domain } from '../core/domain.ts';
import { places, type Place } from './places.ts';
import { mapTile } from './tiles.ts';

/** What a search can find: a city, or an area with its pin code. */
type Found = Omit<Place, 'area' | 'pincode'> & { area?: string; pincode?: string };

/**
 * Keeps the first row of each city, so that row's coordinates stand for the whole city.
 */
const cities = places.filter(({ city }, index) => places.findIndex((one) => one.city === city) === index);
const cityOf = ({ area: _area, pincode: _pincode, ...city }: Place): Found => city;
/**
 * Cities come before areas, which puts them first among suggestions and lets a city name alone
 * find the city, not one of its areas.
 */
const known: Found[] = [...cities.map(cityOf), ...places];

/**
 * Sunbird Hill becomes "in-500033-sunbird-hill-hyderabad" and its city "in-hyderabad". The details
 * route compares these texts, so a changed format makes ids that clients still hold unknown.
 */
const idOf = ({ area, city, pincode }: Found) =>
  ['in', pincode, area, city]
    .filter(Boolean)
    .join('-')
    .toLowerCase()
    .replaceAll(/[^a-z0-9]+/g, '-');

/**
 * Gives a list of one or none, so that callers can spread it and a missing area leaves no empty
 * entry.
 */
const component = (long_name: string | undefined, type: string, short_name = long_name) =>
  long_name ? [{ long_name, short_name, types: [type, 'political'] }] : [];

/**
 * The second argument replaces only the location: a search by position returns the point asked for
 * with the address of the nearest area.
 */
function resultOf(place: Found, at = { lat: place.latitude, lng: place.longitude }) {
  const { area, city, state, stateCode, pincode } = place;
  return {
    place_id: idOf(place),
    address_components: [
      ...component(area, 'sublocality_level_1'),
      ...component(city, 'locality'),
      ...component(city, 'administrative_area_level_2'),
      ...component(state, 'administrative_area_level_1', stateCode),
      ...component('India', 'country', 'IN'),
      ...(pincode ? [{ long_name: pincode, short_name: pincode, types: ['postal_code'] }] : []),
    ],
    formatted_address: [area, city, [state, pincode].filter(Boolean).join(' '), 'India']
      .filter(Boolean)
      .join(', '),
    geometry: { location: at },
    types: [area ? 'sublocality_level_1' : 'locality', 'political'],
  };
}

/** The first three digits of a pin code name its city, so a pin code beyond the table still finds that. */
function byPincode(pincode: string): Found | undefined {
  const exact = places.find((place) => place.pincode === pincode);
  // For 500099 the first row starting with 500 is in Hyderabad, so that city is returned with the
  // pin code asked for. Secunderabad shares these digits but stands later in the table.
  const near = places.find((place) => place.pincode.startsWith(pincode.slice(0, 3)));
  return exact ?? (near && { ...cityOf(near), pincode });
}

function byAddress(text: string): Found | undefined {
  // Six digits count only when no other digit touches them, so a part of a ten-digit phone number
  // is not taken for a pin code.
  const pincode = /(?<!\d)[1-9]\d{5}(?!\d)/.exec(text)?.[0];
  const address = text.toLowerCase();
  const named = (name?: string) => !!name && address.includes(name.toLowerCase());
  return (
    (pincode && byPincode(pincode)) ||
    known.find(({ area, city }) => named(area) && named(city)) ||
    known.find(({ area }) => named(area)) ||
    known.find(({ city }) => named(city))
  );
}

const FARTHEST_KM = 60;

function nearest(latitude: number, longitude: number) {
  // Degrees of longitude shrink away from the equator, hence the cosine; a degree of latitude is
  // about 111 km.
  const distance = (place: Place) =>
    Math.hypot(
      place.latitude - latitude,
      (place.longitude - longitude) * Math.cos((latitude * Math.PI) / 180),
    ) * 111;
  const place = places.reduce((best, one) => (distance(one) < distance(best) ? one : best));
  // Unreadable coordinates make the distance NaN, which fails this comparison and ends as no
  // result.
  return distance(place) <= FARTHEST_KM ? place : undefined;
}

const answer = (results: unknown[]) => ({ results, status: results.length ? 'OK' : 'ZERO_RESULTS' });

export const maps: Domain = {
  name: 'maps',
  routes(app: Hono) {
    app.get('/services/map-tiles/:zoom/:x/:y', (c) => {
      // Text that is no number becomes NaN and is refused by the integer check below.
      const [zoom = 0, x = 0, y = 0] = ['zoom', 'x', 'y'].map((name) => Number(c.req.param(name)));
      if (![zoom, x, y].every(Number.isInteger) || zoom < 0 || zoom > 20) return c.notFound();
      return c.body(mapTile(zoom, x, y), 200, {
        'Content-Type': 'image/svg+xml',
        'Cache-Control': 'max-age=3600',
      });
    });
    app.get('/maps/api/geocode/json', (c) => {
      const position = c.req.query('latlng')?.split(',').map(Number);
      if (position) {
        const [lat = NaN, lng = NaN] = position;
        const place = nearest(lat, lng);
        return c.json(answer(place ? [resultOf(place, { lat, lng })] : []));
      }
      const place = byAddress(c.req.query('address') ?? '');
      return c.json(answer(place ? [resultOf(place)] : []));
    });
    app.get('/maps/api/place/details/json', (c) => {
      const place = known.find((one) => idOf(one) === c.req.query('placeid'));
      return c.json(place ? { result: resultOf(place), status: 'OK' } : { status: 'NOT_FOUND' });
    });
    app.get('/maps/api/place/autocomplete/json', (c) => {
      const words = (c.req.query('input') ?? '')
        .toLowerCase()
        .split(/[\s,]+/)
        .filter(Boolean);
      const found = known.filter(({ area, city, state, pincode }) => {
        const names = [area, city, state, pincode].join(' ').toLowerCase().split(' ');
        // Each typed word must begin some word of the entry: "sun hyd" finds Sunbird Hill in
        // Hyderabad. The length check is needed because every is true for an empty list, and empty
        // input would match all places.
        return words.length > 0 && words.every((word) => names.some((name) => name.startsWith(word)));
      });
      const predictions = found.slice(0, 5).map((place) => {
        const main_text = place.area ?? place.city;
        const rest = [place.area && place.city, place.state, 'India'].filter(Boolean).join(', ');
        return {
          place_id: idOf(place),
          description: `${main_text}, ${rest}`,
          structured_formatting: { main_text, secondary_text: rest },
          types: [
            ...(place.area ? ['sublocality_level_1', 'sublocality'] : ['locality']),
            'political',
            'geocode',
          ],
          terms: [main_text, ...rest.split(', ')].map((value) => ({ value })),
        };
      });
      return c.json({ predictions, status: predictions.length ? 'OK' : 'ZERO_RESULTS' });
    });
  },
};
