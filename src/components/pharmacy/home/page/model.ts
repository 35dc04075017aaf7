const LONGEST_NAME = 30;
const LONGEST_CITY = 18;

const cut = (text: string, longest: number) =>
  text.length > longest ? `${text.slice(0, longest)}...` : text;

export const shortName = (name: string | null | undefined) => cut(name ?? '', LONGEST_NAME);

type Text = string | null;
type Place = { zipcode?: Text; city?: Text; state?: Text } | null | undefined;

/** Where medicines go: the first of the places that has a pin code. */
export function locationLabel(...places: Place[]) {
  const place = places.find((one) => one?.zipcode);
  return place ? `${cut(place.city || place.state || '', LONGEST_CITY)} ${place.zipcode}` : '';
}
