import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { goTo } from '@/helpers/goTo';
import type { DocumentParams } from './documents';

export type ListingParams = DocumentParams & {
  /** Leaving leads to the hub of the health records, wherever the user came from. */
  callDataBool?: boolean;
  /** Every new text loads the list anew, and shows it without its filter. */
  triggerApi?: string;
};

const newTrigger = () => String(1000 * Math.random());

/** Opens the page for a new document in place of all open pages. */
export const startAdding = (allProfileClick: boolean) =>
  goTo({ name: AppRoutes.ClinicalDocumentPreview, params: { allProfileClick }, isReset: true });

/** Opens the list above the tab bar, in place of all open pages. */
export const showListAlone = (allProfileClick: boolean) =>
  goTo({
    name: AppRoutes.ClinicalDocumentListing,
    params: { allProfileClick, callDataBool: true } satisfies ListingParams,
    type: PubSubTypes.Clear,
  });

/** Back to the list as the user left it; after a change without its filter, which may hide what is new. */
export const backToList = (navigation: Navigation, allProfileClick: boolean, hasChanged = false) =>
  navigation.navigate(
    AppRoutes.ClinicalDocumentListing,
    {
      allProfileClick,
      callDataBool: true,
      ...(hasChanged && { triggerApi: newTrigger() }),
    } satisfies ListingParams,
    { merge: true },
  );
