/*
 * Holds the smaller contents: texts for login and sign-up, search suggestions, the brand page, the
 * order of the offers page, explanations of lab values and the corporate membership. What needs no
 * picture is a constant made at load; what does is a function of the origin, called for each
 * request. The links to the first aid category and the omega-3 product are also worked out at load
 * and shared by the banners and the menu of the brand page.
 */
import { labParameters } from '../../demo/labParameters.ts';
import { corporateBenefits } from '../../demo/memberships.ts';
import { pictureAddress } from '../core/pictures.ts';
import { categories, productOf } from '../pharmacy/catalogue.ts';

/**
 * The same for each caller, so it needs neither origin nor city.
 */
export const loginTexts = {
  pharma: { title: 'Medicines delivered to your door' },
  diagnostic: { title: 'Lab tests with a sample taken at home' },
  consult: { title: 'Doctors whom you can speak to today' },
};

/**
 * Has the same three keys as the login texts, but with pictures whose words are part of the
 * address.
 */
export const signUpPictures = (origin: string) => ({
  consult: {
    image: pictureAddress(origin, 'strip', 'stethoscope', 'Speak to a doctor|Online or at the hospital'),
  },
  pharma: { image: pictureAddress(origin, 'strip', 'pill', 'Order medicines|Delivered to your door') },
  diagnostic: { image: pictureAddress(origin, 'strip', 'test-tube', 'Book lab tests|We come to your home') },
});

/**
 * The client gets objects with one field each, in the order of this list.
 */
export const trendingSearches = ['Paracetamol', 'Vitamin C', 'Thermometer', 'ORS', 'Protein Powder'].map(
  (item_name) => ({ item_name }),
);

/**
 * Looked up by title while the module loads. If no category has exactly this title, reading its id
 * throws and the module does not load, so a renamed category must be renamed here too.
 */
const firstAid = `category#${categories.find(({ title }) => title === 'First Aid')!.id}`;
/**
 * The key must belong to a product of the catalogue, as its `sku` is read at load as well. Taking
 * it from there keeps the link right when the number changes.
 */
const omega3 = `PDP#${productOf('velora-life-omega-3-fish-oil-capsules-60-capsules')!.sku}`;

/** The pages of single brands, by the `url_key` of the brand, or of a category that one brand fills. */
export const brandPage = (key: string, origin: string) =>
  ['velora-life', 'vitamins-nutrition'].includes(key)
    ? [
        {
          brandMobileBannerImg: pictureAddress(origin, 'banner', 'leaf', 'Velora Life|Everyday health'),
          brandMainBannerImg: pictureAddress(origin, 'banner', 'leaf', 'Velora Life|Everyday health'),
          brandBannersList: [
            {
              brandBannerImgUrl: pictureAddress(origin, 'banner', 'orange', 'Vitamins|For the whole family'),
              brandRedirectionUrl: 'vudovuderovozi://search-medicines?vitamin',
            },
            {
              brandBannerImgUrl: pictureAddress(
                origin,
                'banner',
                'first-aid-kit',
                'First aid|For small wounds',
              ),
              brandRedirectionUrl: firstAid,
            },
            {
              brandBannerImgUrl: pictureAddress(
                origin,
                'banner',
                'fish',
                'Omega-3|Fatty acids from fish oil',
              ),
              brandRedirectionUrl: omega3,
            },
          ],
          brandMenuList: [
            { MenuName: 'Vitamins', MenuRedirectionUrl: 'search#vitamin' },
            { MenuName: 'First Aid', MenuRedirectionUrl: firstAid },
            { MenuName: 'Omega-3', MenuRedirectionUrl: omega3 },
          ],
        },
      ]
    : [];

/** The order of the sections on the page of special offers. */
export const specialOffersWidgets = [
  'Carousel Banner',
  'Offers',
  'Top Deals on Brands',
  'Offers for you',
  'Deals by Category',
].map((widgetTitle, at) => ({ widgetTitle, widgetRank: String(at + 1) }));

/**
 * The result follows the order of labParameters, not that of the codes, and a code sent twice
 * gives one entry. Codes may come as numbers or texts, since "12" and 12 are equal after Number;
 * what fits no parameter is left out. The route reports an empty result as not found.
 */
export const explanations = (codes: unknown[], origin: string) =>
  labParameters
    .filter(({ code }) => codes.some((one) => Number(one) === code))
    .map(({ code, name, about, high, low }) => ({
      identifier: code,
      title: name,
      desc: about,
      content: [
        {
          faqQuestion: `What does a high ${name} mean?`,
          faqAnswer: high,
          faqImg: pictureAddress(origin, 'offer', 'trend-up', name),
        },
        { faqQuestion: `What does a low ${name} mean?`, faqAnswer: low, faqImg: '' },
      ],
    }));

/**
 * Knows a single plan. For another id the answer has no data fields at all, so a client must look
 * at `success` before it reads on.
 */
export function corporateMembership(planId: string, origin: string) {
  if (planId !== 'corporate-care') return { success: false };
  // Each benefit row is renamed field by field for the client. A row with a page gets a full
  // address, the origin followed by the page; a row without one keeps its empty value instead of
  // turning into a link to the bare origin.
  return {
    success: true,
    corporateData: {
      corporateName: 'Example Industries',
      corpMobileLogo: pictureAddress(origin, 'tile', 'buildings'),
      corpBannerMobileImg: pictureAddress(origin, 'banner', 'buildings', 'Corporate Care|From your employer'),
    },
    packageData: {
      packName: 'Corporate Care',
      packShortDesc: 'Your employer takes care of your health.',
      packageBenefitData: corporateBenefits.map((row) => ({
        benefitName: row.heading,
        benefitShortDesc: row.description,
        benefitIdentifier: row.id,
        benefitImage: pictureAddress(origin, 'tile', row.icon),
        benefitCTALabel: row.button,
        benefitCTAType: row.type,
        benefitCTAAction: { meta: { actionMobile: row.action }, url: row.page && origin + row.page },
      })),
      packFAQs: [
        {
          packFaqQuestion: 'Does my employer see my health data?',
          packFaqAnswer: 'No. Only you and your doctors see it.',
        },
      ],
    },
  };
}
