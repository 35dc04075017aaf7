import { useRoute, type RouteProp } from '@react-navigation/native';
import type { ItemId } from '@/helpers/labTests/types';
import type { TestItems, TestWidget } from '../cards/types';

export type ListingParams = {
  /** "deeplink" for who followed a link, else the route of the page before. */
  movedFrom?: string;
  /** The name of a widget, or of an item in a widget of categories. */
  widgetName?: string;
  cityId?: ItemId;
  /** The widget as the page before has it. Earlier bookings come as a list with their prices. */
  data?: TestWidget | TestItems;
  movedFromDealPage?: boolean;
  dealId?: string;
};

export const useListingParams = (): ListingParams =>
  useRoute<RouteProp<{ listing: ListingParams | undefined }>>().params ?? {};
