/*
 * Sends the content requests and checks what comes back. A table of requests goes through one
 * shared check of `success`, and the tests after it cover what that check cannot tell: unknown
 * keys, prices that agree between a list and its details, a search token that works once, and
 * pictures.
 */
import * as content from './content';

/**
 * Holds functions, not replies, so a request goes out only when its own test runs. Those that take
 * arguments are wrapped in an arrow.
 */
const answers = {
  login: content.getLoginCarouselBannerTexts,
  signUp: content.getOfferCarouselForRegisteration,
  brand: () => content.getBrandPagesData('velora-life'),
  searches: content.getPharmacyTrendingSearches,
  banners: () => content.getLandingPageBanners('diagnostic', 9),
  popular: () => content.getDiagnosticsPopularResults('diagnostic', 9),
  widgets: () => content.getDiagnosticHomePageWidgets('diagnostic', 9, 'Home'),
  // The space and the slash in the alias make this entry depend on the encoding of the query.
  details: () => content.getDiagnosticTestDetails('diagnostic-details', 201, 'full body/check', 9),
  listing: () => content.getDiagnosticListingWidget('diagnostic-list', 'home-top-booked-tests'),
  concern: () => content.getDiagnosticListingWidget('diagnostic-list', "women's-health"),
  cart: () => content.getDiagnosticCartItemReportGenDetails('101,201', 9),
  explanations: () => content.getIonicCode([9001]),
  packages: content.getConsultPackages,
  packagesOnHome: content.getConsultWidgetPackages,
  stories: content.getVeloraVisualStories,
  membership: () => content.getCorporateMembershipData('corporate-care'),
};

test.each(Object.entries(answers))('finds the content: %s', async (_name, ask) => {
  const { data } = await ask();
  expect(data.success).toBe(true);
});

test('what is not there is a reply, not a failure', async () => {
  expect((await content.getBrandPagesData('unknown')).data).toEqual({ success: false, data: [] });
  expect((await content.getDoctorDetailsFromCMS('unknown')).data.success).toBe(false);
});

test('a package on sale opens with its plans', async () => {
  const { data } = await content.getConsultPackages();
  for (const one of data.data ?? []) {
    const details = await content.getConsultPackageDetailPrePurchase(one.PackageIdentifier ?? '');
    // Compares first plan with first plan, so the order of the plans has to agree as well as the
    // price.
    expect(details.data.Plandata?.[0]?.PlanFinalPrice).toBe(
      one.PackagePlanDetails?.[0]?.PackagePlanFinalPrice,
    );
  }
});

test('finds prescribed tests with a fresh token each time', async () => {
  const token = (await content.getDrupalSessionToken()).data;
  // Both calls send the same token: the first uses it up, and the second is refused with 403.
  const search = () => content.getDiagnosticDoctorPrescriptionResults('CBC|Lipid Profile|Nonsense', 9, token);
  const names = (await search()).data.data?.map((item) => item.diagnostic_item_name);
  // Three names are asked for and two found: an unknown name is left out and does not fail the
  // search.
  expect(names).toEqual(['Complete Blood Count (CBC)', 'Lipid Profile']);
  await expect(search()).rejects.toMatchObject({ response: { status: 403 } });
});

test('pictures are there, also at the size that a screen asks for', async () => {
  const { data } = await content.getVeloraVisualStories();
  const address = data.data?.articleVisualStory?.[0]?.visualStoryImageUrl;
  const picture = await fetch(`${address}?imwidth=300`);
  expect(picture.headers.get('content-type')).toBe('image/png');
});
