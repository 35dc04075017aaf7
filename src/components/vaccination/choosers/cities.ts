import { isValidSearch } from '@/helpers/validation';

/** The cities to show for a search text. One that no city holds leaves those that show. */
export function citiesFor(text: string, all: readonly string[], shown: readonly string[]) {
  if (!isValidSearch(text)) return shown;
  if (text.length < 2) return all;
  const found = all.filter((city) => city.toLowerCase().includes(text.toLowerCase()));
  return found.length ? found : shown;
}
