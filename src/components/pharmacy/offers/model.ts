const usualOrder = [
  'Carousel Banner',
  'Offers',
  'Top Deals on Brands',
  'Offers for you',
  'Deals by Category',
];

type Widget = { widgetTitle?: string; widgetRank?: string };

/** The titles of the sections from top to bottom, in small letters. Ranks are texts: 10 comes before 9, and 0 hides one. */
export function sectionTitles(widgets: readonly Widget[]) {
  const titles = widgets.length
    ? widgets
        .filter(({ widgetRank }) => Number(widgetRank) > 0)
        .toSorted((one, other) => (one.widgetRank ?? '').localeCompare(other.widgetRank ?? ''))
        .map(({ widgetTitle = '' }) => widgetTitle)
    : usualOrder;
  return titles.map((title) => title.toLowerCase());
}
