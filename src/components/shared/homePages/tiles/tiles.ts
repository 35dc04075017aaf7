/*
 * Decides which service tiles home shows and what they say. A built-in list gives the order and
 * the fallback texts and colours; the configuration may replace these field by field, matched by
 * id. The line about health credits and the titles of services are worked out here as well.
 */
import { AppConfig } from '@/config/AppConfig';
import type { ServiceTile } from '@/config/tables/serviceTiles';
import { plainRupees } from '@/helpers/money';
import { canShowHealthCredits } from '@/helpers/payments/healthCredits';
import { isHexColor } from '@/helpers/values';

export type MenuTile = {
  id: number;
  title: string;
  subTitle: string;
  stripColor: string;
  subTitleColor: string;
  /**
   * Without a `ribbonColor` that the ribbon knows, the other two ribbon fields have no effect.
   */
  ribbonText?: string;
  ribbonColor?: string;
  ribbonTextColor?: string;
};

/** In the order in which they are shown. */
const usual: MenuTile[] = [
  {
    id: 1,
    title: 'Buy Medicines and Essentials',
    subTitle: 'Health Credits Available',
    stripColor: '#EAF6FF',
    subTitleColor: '#2D6E85',
  },
  {
    id: 2,
    title: 'Book Lab Tests',
    subTitle: 'Upto 60% Off',
    stripColor: 'rgba(254, 231, 218, 0.6)',
    subTitleColor: '#A05D1F',
    ribbonText: '60% off',
    ribbonColor: 'red',
    ribbonTextColor: '#A05D1F',
  },
  {
    id: 3,
    title: 'Consult a Doctor',
    subTitle: 'Consult in 15 mins',
    stripColor: '#E6FFFD',
    subTitleColor: '#1FA098',
    ribbonText: '15 mins',
    ribbonColor: 'blue',
    ribbonTextColor: '#2B7571',
  },
  {
    id: 8,
    title: 'Hospital Visit',
    subTitle: 'Consult in 15 mins',
    stripColor: '#E6FFFD',
    subTitleColor: '#1FA098',
    ribbonText: 'Pre-book',
    ribbonColor: 'light_green',
    ribbonTextColor: '#819434',
  },
];

const configuredTile = (tiles: readonly ServiceTile[] | undefined, id: number) =>
  tiles?.find((tile) => tile.id === id);

/**
 * Falls back with `||` and not `??`, so an empty text in the configuration also leaves the
 * built-in one.
 */
function asConfigured(tile: MenuTile): MenuTile {
  const given = configuredTile(AppConfig.Configuration.MEDICINE_CTA_CONFIG, tile.id);
  // Only configured colours are checked; the built-in ones may have another form, such as
  // `rgba(...)`. `ribbonColor` does not pass through here because it is a word like "red".
  const color = (wanted: string | undefined, otherwise: string) =>
    wanted && isHexColor(wanted) ? wanted : otherwise;
  return {
    id: tile.id,
    title: given?.title || tile.title,
    subTitle: given?.sub_title || tile.subTitle,
    stripColor: color(given?.subtitle_card_color, tile.stripColor),
    subTitleColor: color(given?.subtitle_color, tile.subTitleColor),
    ribbonText: given?.ribbon_text || tile.ribbonText,
    ribbonColor: given?.ribbon_color || tile.ribbonColor,
    ribbonTextColor: given?.ribbon_text_color || tile.ribbonTextColor,
  };
}

/** Only the first places of the list count, and not their order. */
export function menuTiles(ids: readonly number[], isCompact: boolean) {
  // With ids 3, 8, 1, 2 the wide layout keeps 3, 8, 1 and shows them as 1, 3, 8. An unknown or
  // repeated id still uses up a place, so 2, 2, 3, 8 gives only 2 and 3.
  const shown = ids.slice(0, isCompact ? 4 : 3);
  return usual.filter(({ id }) => shown.includes(id)).map(asConfigured);
}

/** What the strip below the medicine tile says of the balance. */
export function getHealthCreditsLine(balance: number, subTitle: string, isLoading: boolean) {
  // Comes first, so that no balance is judged before it has arrived.
  if (isLoading) return `₹-- ${subTitle}`;
  return canShowHealthCredits(balance)
    ? `${plainRupees(balance)} ${subTitle.split("'")[0]}`
    : 'Get 100% Genuine Medicines';
}

/** The operator may rename a service. */
export const serviceTitle = (id: number, usualTitle: string) =>
  configuredTile(AppConfig.Configuration.HOME_CTA_CONFIG, id)?.title || usualTitle;
