import { useRoute, type RouteProp } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import type { ItemId } from '@/helpers/labTests/types';

/** What the page before knows of the item. */
type KnownItem = {
  ItemID?: ItemId;
  ItemName?: string;
  Rate?: number;
  type?: string;
  source?: string;
  bestseller?: boolean | null;
  ctags?: object;
};

export type TestDetailsParams = {
  itemId?: ItemId;
  /** The item's name on the web site, for links that do not know its id. */
  itemName?: string;
  testDetails?: KnownItem;
  /** The route of the page before. */
  comingFrom?: string;
  /** "deeplink" for who followed a link. */
  movedFrom?: string;
  movedFromDealPage?: boolean;
  dealId?: string;
  /** The cart has sent the user to add the item and come back. */
  changeCTA?: boolean;
  cityId?: ItemId;
  widgetTitle?: string;
  source?: string;
  section?: string;
  keyword?: string;
};

export const useDetailsParams = (): TestDetailsParams =>
  useRoute<RouteProp<{ details: TestDetailsParams | undefined }>>().params ?? {};

export const givenItemId = ({ comingFrom, testDetails, itemId }: TestDetailsParams) =>
  (comingFrom === AppRoutes.CartPage ? testDetails?.ItemID : itemId) || undefined;
