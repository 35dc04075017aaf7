import { AppRoutes } from '@/common/routes';
import { diagnostics } from '@/config/strings/labTests';
import { nameFormater } from '@/helpers/text';
import { isOfCategory, widgetIn } from '../cards/model';
import { titleInLink } from './names';
import type { ListingParams } from './params';
import { typeText, type ItemType } from './sortFilter/choice';

const LONGEST = 30;

const inCapitals = (text?: string) => nameFormater(text, 'upper') ?? '';

type Booked = { heading: string; section: string } | undefined;

const booked: Record<string, Booked> = {
  [diagnostics.previousFreqBookHeading]: {
    heading: diagnostics.previousFreqBookHeadingListing,
    section: diagnostics.previouslyOrderedItems,
  },
  [diagnostics.previousBookedTestHeading]: {
    heading: diagnostics.previousBookedTestHeadingListing,
    section: diagnostics.previouslyOrderedItems,
  },
  [diagnostics.previousRecommendationHeading]: {
    heading: diagnostics.previousRecommendationHeadingListing,
    section: diagnostics.previouslyOrderedRecom,
  },
};

const isOfBookings = ({ movedFrom }: ListingParams) => movedFrom === AppRoutes.TestPreviousOrders;

export function headerText(params: ListingParams) {
  const { data, widgetName, movedFrom } = params;
  const ofLink = movedFrom === diagnostics.deeplink ? titleInLink(widgetName) : '';
  const title = isOfCategory(data)
    ? widgetName
    : widgetIn(data)?.diagnosticWidgetTitle || ofLink || widgetName;
  return inCapitals(title?.slice(0, LONGEST));
}

/** Under what cards and events know a list of earlier bookings. Undefined for every other list. */
export const bookedSection = (params: ListingParams) =>
  isOfBookings(params) ? booked[params.widgetName ?? '']?.section : undefined;

/**
 * Above the packages or the tests of a list: its title, with what stands below. Where nothing of the kind matches what
 * the user has chosen, the heading always ends with it.
 */
export function sectionHeading(
  params: ListingParams,
  title = params.widgetName ?? '',
  kind: ItemType,
  isEmpty = false,
) {
  const kindWord = typeText(kind).toUpperCase();
  const words = title.split(' ').filter(Boolean);
  const isTwice = words.at(-1)?.toLowerCase().includes(kind.toLowerCase());
  const base = isOfBookings(params)
    ? booked[params.widgetName ?? '']?.heading
    : words.slice(0, isTwice ? -1 : undefined).join(' ');
  const heading = inCapitals(base);
  return !isEmpty && heading.split(' ').includes(kindWord) ? heading : `${heading} ${kindWord}`.trim();
}
