import { useNavigation, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent, waitFor, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Image } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { getBrandPagesData } from '@/api/content';
import { AppRoutes } from '@/common/routes';
import { showTo } from '../../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import { ports } from '@/helpers/ports';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { BrandPages } from './brandPages/BrandPages';
import { menuOf } from './brandPages/model';
import { ShopByBrand } from './shopByBrand/ShopByBrand';
import { brandsUnder } from './shopByBrand/model';

const Stack = createNativeStackNavigator<ParamListBase>();
const opened = jest.fn();
/**
 * Records on each render, not once per visit, so the tests check that a call with certain
 * parameters happened and not how many there were. Its text goes back, which lets a test continue
 * on the screen below.
 */
const Opened = ({ route }: { route: { name: string; params?: object } }) => {
  const navigation = useNavigation<Navigation>();
  opened(route.name, route.params);
  return <Text onPress={() => navigation.goBack()}>Back from there</Text>;
};

/**
 * The first route and its parameters arrive through the outer route, so one component can start on
 * either brand screen. Only BrandPages receives the parameters as its initial ones.
 */
const Screens = ({ route }: { route: { params?: { first: string; params?: object } } }) => (
  <DiagnosticsCartProvider>
    <Stack.Navigator initialRouteName={route.params!.first} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={AppRoutes.ShopByBrand} component={ShopByBrand} />
      <Stack.Screen name={AppRoutes.BrandPages} component={BrandPages} initialParams={route.params!.params} />
      {[AppRoutes.MedicineListing, AppRoutes.ProductDetailPage].map((name) => (
        <Stack.Screen key={name} name={name} component={Opened} />
      ))}
    </Stack.Navigator>
  </DiagnosticsCartProvider>
);
const show = (mobile: string, first: string, params?: object) =>
  showTo(mobile, Screens as ComponentType, { first, params });

/**
 * Waits for the label to appear, so callers need no separate wait after a navigation or a load. It
 * fails if several elements carry the label.
 */
const press = async (name: string) => userEvent.press(await screen.findByLabelText(name));

/** Every picture is twice as wide as high, unless its address says that it is broken. */
beforeEach(() => {
  // The mock is shared by the whole file; without clearing, a call from an earlier test could
  // satisfy a later expectation.
  opened.mockClear();
  // Answers at once through the callbacks: 200 by 100 gives the ratio 2, and a refusal ends up as
  // 0.
  jest
    .spyOn(Image, 'getSizeWithHeaders')
    .mockImplementation((address, _, take, refuse) =>
      address.includes('broken') ? refuse?.(new Error('No picture')) : take?.(200, 100),
    );
});

test('leads from a letter to the page of a brand, or to its medicines where it has none', async () => {
  await show('9733900021', AppRoutes.ShopByBrand);
  await press('T');
  await press('Tarnwell');
  await waitFor(() =>
    expect(opened).toHaveBeenCalledWith(
      AppRoutes.MedicineListing,
      expect.objectContaining({
        title: 'Tarnwell',
        productPageViewedEventProps: { SectionName: 'SHOP BY BRAND' },
      }),
    ),
  );
  // The stack keeps the brand list mounted underneath, so the test can go on to another letter
  // without loading the screen again.
  await userEvent.press(screen.getByText('Back from there'));
  await press('V');
  await press('Velora Life');
  await press('All Products');
  await press('Grid');
  await press('First Aid');
  await screen.findAllByText(/Bandage/);
  // Grid was pressed before First Aid, so this shows that the layout choice survives a change of
  // category.
  expect(screen.getByLabelText('Grid')).toBeSelected();
  await press('Vitamins');
  await screen.findAllByText(/Vitamin C/);
});

test('a brand page stays usable without its pictures, and its links keep to their entries', async () => {
  // Covers the special cases of menuOf: 'Nothing' and 'Home' have no link and become nameless
  // places, while the other two keep their names. First Aid thus has index 5, after the two fixed
  // entries and three of these.
  const menu = [
    { MenuName: 'Nothing', MenuRedirectionUrl: '' },
    { MenuName: 'Best one', MenuRedirectionUrl: 'PDP#velora-paracetamol' },
    { MenuName: 'Home' },
    { MenuName: 'First Aid', MenuRedirectionUrl: 'search#bandage' },
  ];
  // The only picture fails to load, so Home shows a listing instead of banners.
  const brandBannersList = [{ brandBannerImgUrl: 'https://pictures.test/broken.png' }];
  await show('9733900023', AppRoutes.BrandPages, {
    brandData: [{ brandMenuList: menu, brandBannersList }],
    categoryName: 'velora-life',
  });
  await screen.findAllByText(/Velora Life/);
  // Six entries exist, but the two nameless ones are not tabs, which leaves four.
  expect(screen.getAllByRole('tab').map((tab) => within(tab).getByText(/./).props.children)).toEqual([
    'Home',
    'All Products',
    'Best one',
    'First Aid',
  ]);
  await press('First Aid');
  await screen.findAllByText(/Bandage/);
  await press('Best one');
  expect(opened).toHaveBeenCalledWith(AppRoutes.ProductDetailPage, {
    sku: 'velora-paracetamol',
    movedFrom: 'brandPages',
  });
  await userEvent.press(screen.getByText('Back from there'));
  // A product link has no list on this page, so pressing it opens the product and sets the choice
  // back to the first entry, although First Aid was chosen before.
  expect(screen.getByLabelText('Home')).toBeSelected();
});

test('banners lead to a category, or wherever the router knows a way', async () => {
  const { data } = await getBrandPagesData('velora-life');
  const [page] = data.data!;
  const picture = page!.brandBannersList![0]!.brandBannerImgUrl!;
  // One link for each outcome: a category opens a listing, an address the router answers with
  // ConsultRoom is ignored, and one it recognises is pushed.
  const links = ['category#77', 'vudovuderovozi://unknown', 'vudovuderovozi://brands?velora'];
  const follow = jest.fn();
  ports.linkRouter = {
    handleOpenURL: (link) =>
      link.endsWith('unknown') ? { routeName: 'ConsultRoom' } : { routeName: 'BrandPages', id: 'velora' },
    pushTheView: follow,
  };
  // The category_id equals the 77 in the first link, which is why that listing gets the brand's
  // title; another category would be titled 'Products'.
  await show('9733900024', AppRoutes.BrandPages, {
    brandData: [
      {
        ...page,
        brandBannersList: links.map((brandRedirectionUrl, index) => ({
          brandBannerImgUrl: `${picture}?${index}`,
          brandRedirectionUrl,
        })),
      },
    ],
    categoryName: 'velora-life',
    category_id: '77',
    title: 'Velora Life',
  });
  await press('Offer 2 of 3');
  expect(follow).not.toHaveBeenCalled();
  await press('Offer 3 of 3');
  expect(follow).toHaveBeenCalledWith({ routeName: 'BrandPages', id: 'velora', movedFromBrandPages: true });
  await press('Offer 1 of 3');
  expect(opened).toHaveBeenCalledWith(AppRoutes.MedicineListing, { category_id: '77', title: 'Velora Life' });
  // The ports object is shared by the module, so the stub would otherwise remain for later tests.
  ports.linkRouter = undefined;
});

test('lists a brand under its first letter only if there is something to open', () => {
  const brand = (title: string, category_id = '1') => ({ title, category_id });
  const brands = [
    brand('velora'),
    brand('3 Oaks'),
    brand('Vast', ''),
    { ...brand('Vine', ''), url_key: 'vine' },
  ];
  // The lower-case 'velora' matches because titles are upper-cased first. '3 Oaks' has another
  // first character, 'Vast' has neither key nor id, and 'Vine' passes on its url_key alone.
  expect(brandsUnder(brands, 'V').map(({ title }) => title)).toEqual(['velora', 'Vine']);
  expect(menuOf({})).toEqual([{ name: 'Home' }, { name: 'All Products' }]);
});
