/*
 * Builds what the application shows about lab tests: sections of cards, banners, the details of an
 * item, the cart and the matches for a prescription. Items are looked up by id in the lab test
 * records, and `card` or a similar mapping gives them the field names that the client reads. The
 * sections are declared once in `widgets`; widgetsOf picks them by page and city, listingWidget by
 * name, and widgetOf turns each into its answer. `slug` makes the names comparable, so titles,
 * links and addresses depend on each other. The lists are set up at load and just read afterwards,
 * while the origin comes in with each call.
 */
import { labPackages, labTests } from '../../demo/labItems.ts';
import { pictureAddress } from '../core/pictures.ts';
import { homeCity } from '../labTests/cities.ts';
import { concernsOf, popularity } from '../labTests/itemRecords.ts';
import {
  describedItem,
  isPackage,
  items,
  itemWith,
  observations,
  parameterCount,
  preparation,
  reportHours,
  testsOf,
  type Item,
} from '../labTests/items.ts';

/**
 * "X-rays & scans" becomes "x-rays-scans". A run of other characters gives a single hyphen, so
 * taking one off each end is enough: "Test (new)" passes through "test-new-" to "test-new".
 */
const slug = (text: string) =>
  text
    .toLowerCase()
    .replaceAll(/[^a-z0-9]+/g, '-')
    .replaceAll(/^-|-$/g, '');

/**
 * Shared by two fields of the details, so that both state the same time.
 */
const reportTime = (item: Item) => `Within ${reportHours(item)} hours of the sample collection`;

/** An item as the cards of a widget show it; prices come from the back end. */
const card = (item: Item, origin: string) => ({
  itemId: item.id,
  itemTitle: item.name,
  itemName: item.name,
  // Of some items the editors have no picture.
  itemImageUrl: item.icon === 'liver' ? '' : pictureAddress(origin, 'tile', item.icon),
  itemType: isPackage(item) ? 'package' : 'test',
  bestseller: !!item.bestseller,
  sub_cat: concernsOf(item),
  itemProductScore: popularity(item),
  inclusionData: testsOf(item).map((test) => ({
    incItemId: test.id,
    incTitle: test.name,
    incObservationData: observations(test),
  })),
});

/**
 * The concerns keep the order in which labTests first names them, and the category sections show
 * them in that order.
 */
const concerns = [...new Set(labTests.map((test) => test.concern))];
/**
 * For a name out of `concerns` this holds at least one test, as the names were taken from the
 * tests.
 */
const testsFor = (concern: string) => labTests.filter((test) => test.concern === concern);

/**
 * A declared section, before widgetOf gives it the client's field names. `rank` and `onlyIn`
 * decide where it shows.
 */
type Widget = {
  title: string;
  type: 'banner' | 'package' | 'list' | 'category_scroll' | 'category';
  rank?: number;
  /** The only city in which the section shows. */
  onlyIn?: number;
  /** All its items are single tests. */
  hasTestsOnly?: boolean;
  /** A part of the list that links can name. */
  part?: { name: string; ids: number[] };
  /**
   * A function instead of a finished list, because the picture addresses need the origin of the
   * request.
   */
  data: (origin: string) => object[];
};

/**
 * Takes the ids now and the origin later. The order of the ids is the order of the cards, and each
 * id must be known to itemWith, since `card` reads the item's fields at once.
 */
const listed = (ids: number[]) => (origin: string) => ids.map((id) => card(itemWith(id)!, origin));

/** One category has none. */
const categoryIcon = ({ icon }: Item, origin: string) =>
  icon === 'blood-cells' ? '' : pictureAddress(origin, 'tile', icon);

const categories = (origin: string) =>
  concerns.map((concern) => {
    // The first test lends the category its id and its icon, so reordering labTests can change
    // both.
    const [first] = testsFor(concern);
    return {
      itemId: first!.id,
      itemTitle: concern,
      itemIcon: categoryIcon(first!, origin),
    };
  });

/** A category whose scans no collector can make: it leads to a page of the web site. */
const scans = (origin: string) => [
  {
    itemId: labTests[0]!.id,
    itemTitle: 'X-rays & scans',
    itemIcon: pictureAddress(origin, 'tile', 'xray'),
    redirect_url_app: `vudovuderovozi://radiology?${origin}/site/lab-tests/radiology`,
  },
];

/**
 * Used by two sections below, one with a rank and one without, so they show the same cards.
 */
const recommended = listed([109, 107, 102, 106, 110, 112, 201, 205, 206]);

/**
 * listingWidget takes the first section whose title fits, so two titles must not give the same
 * slug. A changed title also changes the name under which links reach the section.
 */
const widgets: Widget[] = [
  // The home drops a section without an item, so the section of the banners names one.
  { title: 'Offers', type: 'banner', rank: 1, data: listed([201]) },
  {
    title: 'Popular Health Packages',
    type: 'package',
    rank: 2,
    data: listed(labPackages.map(({ id }) => id)),
  },
  { title: 'Tests by Health Concern', type: 'category_scroll', rank: 3, data: categories },
  {
    title: 'Top Booked Tests',
    type: 'list',
    rank: 4,
    part: { name: 'before-breakfast', ids: [103, 104] },
    data: listed([101, 105, 103, 104, 108, 106]),
  },
  { title: 'Recommended for You', type: 'list', rank: 5, data: recommended },
  { title: 'Recommended For You List', type: 'list', onlyIn: homeCity.id, data: recommended },
  { title: 'All Health Concerns', type: 'category', rank: 6, onlyIn: homeCity.id, data: categories },
  // Events tell how many items the section of rank 0 has. It stands after those of the ranks 1 to 6.
  { title: 'At Our Hospitals', type: 'category_scroll', rank: 0, onlyIn: homeCity.id, data: scans },
  {
    title: 'Tests for Tiredness',
    type: 'list',
    rank: 8,
    onlyIn: homeCity.id,
    hasTestsOnly: true,
    data: listed([105, 108, 109, 111]),
  },
];

/**
 * A missing rank and rank 0 differ: without one the order is an empty text and shownOnHomePage is
 * false, while 0 gives "0" and true. A test for truth instead of undefined would hide the section
 * of rank 0. In `ctags`, "Top Booked Tests" yields "top-booked-tests" with its six ids, and its
 * part adds "before-breakfast" with 103 and 104.
 */
const widgetOf = ({ title, type, rank, hasTestsOnly, part, data }: Widget, origin: string) => ({
  diagnosticWidgetTitle: title,
  diagnosticWidgetType: type,
  diagnosticWidgetCardType: type === 'package' ? 'package' : hasTestsOnly ? 'test' : 'none',
  diagnosticwidgetsRankOrder: String(rank ?? ''),
  shownOnHomePage: rank !== undefined,
  ctags: {
    [slug(title)]: data(origin).map((item) => (item as { itemId: number }).itemId),
    ...(part && { [part.name]: part.ids }),
  },
  diagnosticWidgetData: data(origin),
});

/**
 * An entry without `onlyIn` passes for each city, even when the city id is NaN.
 */
const isFor = (cityId: number) => (entry: { onlyIn?: number }) => !entry.onlyIn || entry.onlyIn === cityId;

/**
 * A page name other than Home, Cart or Details gives an empty list, which the route reports as not
 * found.
 */
export function widgetsOf(page: string, cityId: number, origin: string) {
  // The sections keep the order of the declaration; the rank goes along as a field and sorts
  // nothing here.
  if (page === 'Home') return widgets.filter(isFor(cityId)).map((widget) => widgetOf(widget, origin));
  const alsoOrdered = {
    title: 'You can also order',
    type: 'list',
    rank: 1,
    data: listed([108, 109, 105]),
  } as const;
  // The extra section of the cart is limited to the home city, just like the sections with
  // `onlyIn`.
  if (page === 'Cart') return cityId === homeCity.id ? [widgetOf(alsoOrdered, origin)] : [];
  return page === 'Details' ? [widgetsOfDetails(origin)] : [];
}

/** A section of packages and one of tests. */
const widgetsOfDetails = (origin: string) =>
  widgets.filter(({ rank }) => rank === 2 || rank === 5).map((widget) => widgetOf(widget, origin));

/** A widget by its name in an address, or the tests of one health concern. */
export function listingWidget(name: string, origin: string) {
  // "listing-home-top-booked-tests" loses "listing-" here and "home-" in the next step, which
  // leaves "top-booked-tests". The slug has to come first, so that capitals and spaces in the
  // address do not matter.
  const wanted = slug(name).replace(/^listing-/, '');
  const title = wanted.replace(/^home-/, '');
  // Sections come before concerns, so a section wins if both have the same name. The city is not
  // asked here: a section bound to one city is found by name from elsewhere too.
  const widget = widgets.find((one) => slug(one.title) === title && one.type !== 'banner');
  if (widget) return widgetOf(widget, origin);
  // Compared with the name that still has its "home-", unlike the titles above.
  const concern = concerns.find((one) => slug(one) === wanted);
  return concern
    ? widgetOf(
        { title: concern, type: 'list', rank: 1, data: listed(testsFor(concern).map(({ id }) => id)) },
        origin,
      )
    : null;
}

/** They lead to a package, and to the list of all. */
function itemBanners(origin: string) {
  // Both banners borrow the icon of this package. The link of the second holds the slug of the
  // section "Popular Health Packages", so that title and this link must change together.
  const { id, name, icon } = itemWith(201)!;
  return [
    { itemId: id, bannerTitle: name, link: `testdetails?${id}` },
    { itemId: 0, bannerTitle: 'Health Packages', link: 'testlisting?popular-health-packages' },
  ].map(({ itemId, bannerTitle, link }) => ({
    id: itemId,
    itemId,
    bannerTitle,
    bannerImage: pictureAddress(origin, 'banner', icon, `${bannerTitle}|We collect the sample at your home`),
    VisibleOn: 'both',
    redirectUrlText: '',
    redirectUrl: `vudovuderovozi://${link}`,
    newredirectUrl: '',
  }));
}

/** They lead to pages of the web site. */
const pageBanners = (origin: string) =>
  (
    [
      ['Your first lab test?', 'We answer your questions', 'blood-cells', 'site/faq'],
      ['Radiology', 'Scans at our hospitals', 'xray', 'site/lab-tests/radiology'],
      ['Deal of the Week', 'Vitamins cost less until Sunday', 'orange', 'pharmacy-site/deal/vitamins'],
    ] as const
  ).map(([bannerTitle, words, icon, page], at) => ({
    id: at + 1,
    bannerTitle,
    bannerImage: pictureAddress(origin, 'banner', icon, `${bannerTitle}|${words}`),
    VisibleOn: 'app',
    redirectUrlText: 'WebView',
    newredirectUrl: `${origin}/${page}`,
  }));

/**
 * The item banners carry the ids 201 and 0 and the page banners 1 to 3, so ids stay distinct in
 * the joined list.
 */
export const banners = (cityId: number, origin: string) =>
  cityId === homeCity.id ? [...itemBanners(origin), ...pageBanners(origin)] : itemBanners(origin);

/**
 * Ids go out as texts here, while the cards above send numbers.
 */
export const popularItems = () =>
  [201, 101, 105, 103, 108, 204, 7].map((id) => {
    // Each id in the list must exist, because the next lines read the item without a check.
    const item = itemWith(id)!;
    const tests = testsOf(item);
    return {
      diagnostic_item_id: String(item.id),
      diagnostic_item_name: item.name,
      diagnostic_item_gender: item.gender,
      diagnostic_inclusions: tests.map(({ name }) => name),
      diagnostic_inclusion_ids: tests.map((test) => String(test.id)),
      testParametersCountWithHeaderLogic: parameterCount(item),
    };
  });

/**
 * An item without a preparation text gets a sentence instead, so no answer stays empty.
 */
const questionsAbout = (item: Item) =>
  [
    ['Where is the sample taken?', 'At your home, at the time that you choose when you book.'],
    ['How do I prepare?', preparation(item) || 'No special preparation is needed.'],
    [
      'How do I get the report?',
      'It appears under your orders and in your health records as soon as it is ready.',
    ],
  ] as const;

/** An item by its id, or by its name in the address of a page. */
export function detailsOf(id: number, alias: string, origin: string) {
  // The id goes first, and the name helps when the id is unknown. Both sides pass through `slug`,
  // so capitals and punctuation in the alias make no difference.
  const item = describedItem(id) ?? items.find(({ name }) => slug(name) === slug(alias));
  if (!item) return null;
  const tests = testsOf(item);
  // Groups stand in the order in which their concerns first appear among the tests, and a group
  // holds at least one test, so its first can lend the icon. Tests of two concerns give
  // showInclusionGrouping 0, those of three give 1.
  const grouped = Map.groupBy(tests, (test) => test.concern);
  // Questions and answers are sent percent-encoded, the other texts plain. The note on conditional
  // measuring appears as soon as one observation of one test has the mandatoryValue "0".
  return {
    diagnosticItemID: item.id,
    diagnosticItemName: item.name,
    diagnosticUrlAlias: slug(item.name),
    diagnosticItemAliases: item.alias,
    diagnosticItemImageUrl: pictureAddress(origin, 'tile', item.icon),
    diagnosticOverview: [{ value: `<p>${item.about}</p>` }],
    diagnosticInclusionName: tests.map((test) => ({
      inclusionId: test.id,
      inclusionName: test.name,
      // What nobody has filled in is an empty text.
      sampleTypeName: test.sample === 'Swab' ? '' : test.sample,
      TestObservation: test.sample === 'Swab' ? '' : observations(test),
    })),
    diagnosticAge: ('ages' in item && item.ages) || '',
    diagnosticGender: item.gender === 'Both' ? 'For men and women' : '',
    diagnosticReportCustomerText: reportTime(item),
    diagnosticReportGenerationTime: reportTime(item),
    diagnosticPretestingRequirement: preparation(item),
    diagnosticFAQs: questionsAbout(item).map(([question, answer]) => ({
      faqQuestion: encodeURIComponent(question),
      faqAnswer: encodeURIComponent(answer),
    })),
    diagnosticWidgetsData: widgetsOfDetails(origin),
    conditional_parameter_text: tests.flatMap(observations).some((one) => one.mandatoryValue === '0')
      ? 'Measured only if the other results call for it.'
      : '',
    // The few tests of a small package stand in one list.
    showInclusionGrouping: grouped.size > 2 ? 1 : 0,
    subCategoryInclusions: Object.fromEntries(
      [...grouped].map(([concern, group]) => [
        concern,
        {
          icon: categoryIcon(group[0]!, origin),
          inclusions: group.map((test) => test.id),
        },
      ]),
    ),
  };
}

/** With the swab against infections comes the blood test for inflammation. */
const related: Record<number, number | undefined> = { 2446: 113 };

export function cartItems(ids: number[], origin: string) {
  // The set drops repeated ids and keeps the first place of each: [2446] becomes [2446, 113], and
  // [113, 2446] stays as it is.
  const wanted = new Set([...ids, ...ids.flatMap((id) => related[id] ?? [])]);
  // Ids without an item fall out silently, so the answer can hold fewer items than were asked for.
  const asked = [...wanted].flatMap((id) => itemWith(id) ?? []);
  // It is a success if at least one item was known. The suggestions leave out what was asked for:
  // for [201] they are 101, 206 and 108.
  return {
    success: asked.length > 0,
    data: asked.map((item) => ({
      ...card(item, origin),
      itemPrepration: preparation(item),
      itemParameterCount: parameterCount(item),
    })),
    widget_data: [
      {
        diagnosticWidgetTitle: 'Top Booked Tests',
        diagnosticWidgetData: listed([101, 201, 206, 108].filter((id) => !ids.includes(id)))(origin),
      },
    ],
  };
}

/** The items that a prescription names; `keyword` holds their names, parted by "|". */
export function prescribedItems(keyword: string) {
  // Each name gives one item or none, and names without a match leave no gap.
  const found = keyword.split('|').flatMap((name) => {
    const wanted = slug(name);
    // A part with no letters or digits, as between two bars in a row, is skipped before the
    // search.
    if (!wanted) return [];
    // Fits the whole text or a single word of it: "vitamin" fits "Vitamin D", while "vitamin-d"
    // has to equal the whole, as the words are split at the hyphens.
    const matches = (text: string) => slug(text) === wanted || slug(text).split('-').includes(wanted);
    // An exact name is sought among all items first. With the loose search alone, an earlier item
    // that merely shares a word could take the place of the one that was named.
    return (
      items.find((item) => slug(item.name) === wanted) ??
      items.find((item) => matches(item.name) || item.alias.split(',').some(matches)) ??
      []
    );
  });
  // Two names can lead to the same item. Both searches return the object out of `items` itself, so
  // the set recognises the repetition.
  return [...new Set(found)].map((item) => ({
    diagnostic_item_id: String(item.id),
    diagnostic_item_name: item.name,
    inclusions: testsOf(item).map((test) => test.id),
  }));
}
