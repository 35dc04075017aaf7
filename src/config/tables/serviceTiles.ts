/**
 * Describes the same eight services twice, as cards of the home screen and as shortcuts with a
 * ribbon. The ids 1 to 8 match across both lists, but the titles need not: id 8 is `Hospital
 * Visit` as a card, and `Doctor` with that text as its subtitle as a shortcut. The medicine tile
 * is written once for both lists; the other titles stand in each.
 */
export type ServiceTile = {
  id: number;
  title: string;
  /**
   * Empty in all the tiles here, so where a tile leads cannot be read from it; the `id` tells them
   * apart.
   */
  action_deeplink: string;
  sub_title?: string;
  subtitle_image_tint_color?: string;
  subtitle_card_color?: string;
  subtitle_color?: string;
  /**
   * Undefined on the cards and an empty text on shortcuts without a ribbon; a test for a truthy
   * value covers both.
   */
  ribbon_text?: string;
  /**
   * A name such as `red` or `light_green`, whereas the ribbon's text colour is given in hex.
   */
  ribbon_color?: string;
  ribbon_text_color?: string;
};

/**
 * The card list holds this very object, the shortcuts a copy with blank ribbon fields, so an edit
 * here reaches both.
 */
const medicineTile: ServiceTile = {
  id: 1,
  title: 'Buy Medicines and Essentials',
  sub_title: 'Health Credits Available',
  subtitle_image_tint_color: '',
  subtitle_card_color: '#EAF6FF',
  subtitle_color: '#2D6E85',
  action_deeplink: '',
};

const plain = (id: number, title: string): ServiceTile => ({ id, title, action_deeplink: '' });
/**
 * Blanks rather than missing fields: `plain(4, …)` with this spread over it has `ribbon_text` as
 * an empty text, not undefined.
 */
const noRibbon = { ribbon_text: '', ribbon_color: '', ribbon_text_color: '' };

/** The service cards of the home screen, by `id`. */
export const homeTiles: ServiceTile[] = [
  medicineTile,
  {
    id: 2,
    title: 'Book Lab Tests',
    sub_title: 'Upto 60% Off',
    subtitle_image_tint_color: '',
    subtitle_card_color: '',
    subtitle_color: '#A05D1F',
    action_deeplink: '',
  },
  {
    id: 3,
    title: 'Consult Doctor',
    sub_title: 'Consult in 15 mins',
    subtitle_image_tint_color: '',
    subtitle_card_color: '#E6FFFD',
    subtitle_color: '#1FA098',
    action_deeplink: '',
  },
  plain(4, 'Book Doctor by Symptoms'),
  plain(5, 'Book Covid Vaccination'),
  plain(6, 'Manage Diabetes'),
  plain(7, 'View Health Records'),
  plain(8, 'Hospital Visit'),
];

/** The same services as shortcuts with a ribbon. */
export const medicineTiles: ServiceTile[] = [
  { ...medicineTile, ...noRibbon },
  {
    id: 2,
    title: 'Lab Tests',
    sub_title: 'Home Collection',
    subtitle_image_tint_color: '',
    subtitle_card_color: '',
    subtitle_color: '#A05D1F',
    ribbon_text: '60% off',
    ribbon_color: 'red',
    ribbon_text_color: '#A05D1F',
    action_deeplink: '',
  },
  {
    id: 3,
    title: 'Doctor',
    sub_title: 'Video Consult',
    subtitle_image_tint_color: '',
    subtitle_card_color: '#E6FFFD',
    subtitle_color: '#1FA098',
    ribbon_text: '15 mins',
    ribbon_color: 'blue',
    ribbon_text_color: '#2B7571',
    action_deeplink: '',
  },
  { ...plain(4, 'Book Doctor by Symptoms'), ...noRibbon },
  { ...plain(5, 'Book Covid Vaccination'), ...noRibbon },
  { ...plain(6, 'Manage Diabetes'), ...noRibbon },
  { ...plain(7, 'View Health Records'), ...noRibbon },
  {
    id: 8,
    title: 'Doctor',
    sub_title: 'Hospital Visit',
    ribbon_text: 'Pre-book',
    ribbon_color: 'light_green',
    ribbon_text_color: '#819434',
    action_deeplink: '',
  },
];
