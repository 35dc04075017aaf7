/*
 * Opens the medicine, brand and order screens that links ask for. An opener receives the link,
 * turns its identifier into the parameters of one screen and hands both to `send` or
 * `openLinkedRoute`. Product, category, text search and brand links that carry
 * `movedFromBrandPages` go through `send`; otherwise `openLinkedRoute` usually gets the link's
 * `movedFrom` as a separate argument, apart from the `movedFrom` inside the screen's parameters.
 * `BrandPages` alone waits for an answer from the content service before it opens something, and
 * falls back to the medicine listing.
 */
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { getBrandPagesData } from '@/api/content';
import { firePharmacyHomepageViewedEvent } from '@/helpers/analytics/landingPages';
import { goTo } from '@/helpers/goTo';
import { CommonBugFender } from '@/platform/logging';
import type { LinkTarget } from '@/helpers/ports';
import { decoded } from '../handleOpenURL';
import { ANSWER_LIMIT } from '../linkHost';
import { openLinkedRoute, send } from '../openLinkedRoute';
import { DEEPLINK, isFromDeal, readsAsNumber, type Openers } from './opener';

const BRAND_PAGES = 'brandPages';

/** Medicines of a category. The source is told when the link came neither from a brand nor a deal page. */
function openCategory(link: LinkTarget, source: string) {
  // The identifier serves as the category name just as the link brought it; nothing is decoded
  // here.
  const { id: categoryName, dealId, movedFrom, movedFromBrandPages } = link;
  if (movedFromBrandPages) return send(AppRoutes.MedicineListing, { categoryName, movedFrom: BRAND_PAGES });
  // A deal page outranks `source`: a link with `movedFrom` "Deal" reports "Deal Page", while any
  // other reports "" when called for `MedicineCategory` and the deep link when called for
  // `BrandPages`.
  openLinkedRoute(
    AppRoutes.MedicineListing,
    { categoryName, movedFrom: isFromDeal(link) ? 'Deal Page' : source, dealId },
    movedFrom,
  );
}

/**
 * The keys are the route words by which `pushTheView` finds an opener, so a renamed key sends its
 * links home instead.
 */
export const pharmacyOpeners: Openers = {
  Medicine() {
    firePharmacyHomepageViewedEvent(DEEPLINK);
    send(AppRoutes.MEDICINES, { comingFrom: DEEPLINK });
  },

  MedicineRecommendedSection() {
    firePharmacyHomepageViewedEvent(DEEPLINK);
    const params = { showRecommendedSection: true, comingFrom: DEEPLINK };
    goTo({ name: AppRoutes.MEDICINES, isReset: true, params });
  },

  MedicineDetail(link) {
    const { id, dealId, movedFrom, movedFromBrandPages } = link;
    // A hyphen tells the two kinds of product identifier apart: "pain-relief-gel" becomes the
    // `urlKey`, "ABC0012" the `sku`. Exactly one of them is set when there is an identifier, and
    // neither when there is none.
    const product = id?.includes('-') ? { sku: undefined, urlKey: id } : { sku: id, urlKey: undefined };
    if (movedFromBrandPages) send(AppRoutes.ProductDetailPage, { ...product, movedFrom: BRAND_PAGES });
    else if (isFromDeal(link))
      send(AppRoutes.ProductDetailPage, { ...product, movedFrom: 'Deal Page', dealId });
    else openLinkedRoute(AppRoutes.ProductDetailPage, { ...product, movedFrom: DEEPLINK }, movedFrom);
  },

  // A link without search text does not get here through `pushTheView`, which opens
  // `MedicineSearch` for it.
  MedicineSearchText({ id, movedFrom, movedFromBrandPages }) {
    const searchText = decoded(id);
    if (movedFromBrandPages) send(AppRoutes.MedicineSearchListing, { searchText, movedFrom: BRAND_PAGES });
    else openLinkedRoute(AppRoutes.MedicineSearchListing, { searchText }, movedFrom);
  },

  MedicineCategory: (link) => openCategory(link, ''),

  MedicineSearch({ id = '', movedFrom }) {
    // The identifier holds a category and a title around a comma: "1234,pain relief" gives
    // category "1234" and title "PAIN RELIEF". With "1234," the title is empty and becomes
    // "PRODUCTS". Without a comma the title is undefined, and the search screen opens instead of a
    // listing.
    const [category_id, title] = decoded(id)!.split(',');
    if (title === undefined || id.includes('='))
      return openLinkedRoute(AppRoutes.MedicineSearch, { movedFrom: DEEPLINK });
    openLinkedRoute(
      AppRoutes.MedicineListing,
      { category_id, title: title.toUpperCase() || 'PRODUCTS', movedFrom: DEEPLINK },
      movedFrom,
    );
  },

  async BrandPages(link) {
    const { id = '', movedFrom, movedFromBrandPages } = link;
    try {
      // The wait is bounded by `ANSWER_LIMIT`, since the user sees no new screen until this answer
      // is there.
      const { data: answer } = await inTime(getBrandPagesData(id), 'Fetching the brand', ANSWER_LIMIT);
      // An answer without success or with an empty list is no error: the identifier is then taken
      // for a category name.
      if (!answer.success || !answer.data?.length) return openCategory(link, DEEPLINK);
      const brand = { brandData: answer.data, categoryName: id };
      if (movedFromBrandPages) send(AppRoutes.BrandPages, { ...brand });
      else openLinkedRoute(AppRoutes.BrandPages, { ...brand }, movedFrom);
    } catch (error) {
      void CommonBugFender('Deeplink_fetchBrandPageData', error);
      // A failed request still ends on a listing for the same name. Unlike `openCategory`, this
      // names the deep link as the source even for a link from a brand page, and passes on no
      // deal.
      const open = movedFromBrandPages ? send : openLinkedRoute;
      open(AppRoutes.MedicineListing, { categoryName: id, movedFrom: DEEPLINK });
    }
  },

  RecommendedProducts: () =>
    openLinkedRoute(AppRoutes.MedicineListing, {
      category_id: undefined,
      title: 'RECOMMENDED PRODUCTS',
      movedFrom: DEEPLINK,
    }),

  MedicineBuyAgain: ({ movedFrom }) => openLinkedRoute(AppRoutes.MedicineBuyAgain, undefined, movedFrom),
  UploadPrescription: ({ movedFrom }) => openLinkedRoute(AppRoutes.UploadPrescription, {}, movedFrom),
  MedicineCart: ({ id, movedFrom }) =>
    openLinkedRoute(AppRoutes.PharmacyCart, { reminderId: id ?? '' }, movedFrom),

  Order({ id = '', movedFrom }) {
    // One identifier fills one of two fields, and the other stays an empty string: "12345" goes
    // into `orderAutoId`, still as text, and "AB-123" into `billNumber`.
    const order = readsAsNumber(id)
      ? { orderAutoId: id, billNumber: '' }
      : { orderAutoId: '', billNumber: id };
    openLinkedRoute(AppRoutes.OrderDetailsScene, { goToHomeOnBack: true, ...order }, movedFrom);
  },
  MyOrders: ({ movedFrom }) => openLinkedRoute(AppRoutes.YourOrdersScene, { source: DEEPLINK }, movedFrom),
  ReturnMedicineOrderDetails: ({ id = '', movedFrom }) =>
    openLinkedRoute(AppRoutes.ReturnMedicineOrderDetails, { returnRequestId: id }, movedFrom),
};
