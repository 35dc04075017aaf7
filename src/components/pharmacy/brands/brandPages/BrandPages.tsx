/*
 * Shows one brand's banner, menu and content, taking the brand from the route's parameters. The
 * pictures are measured first, and their ratios decide between a spinner, a page of banners and a
 * product listing. Pressing a menu entry goes through useBrandLinks, which changes the chosen
 * index and the route's parameters; the next render picks the matching content from both. The
 * banner and menu are built once per render and handed to whichever content is shown, so they
 * scroll with it.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { BrandPage } from '@/api/contentTypes';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { MedicineListing } from '../../listing/MedicineListing';
import { MedicineSearchListing } from '../../listing/MedicineSearchListing';
import { MedicineListingHeader } from '../../listing/toolbar/MedicineListingHeader';
import { BrandBanners } from './BrandBanners';
import { MenuBar } from './MenuBar';
import { bannersOf, HOME, mainBannerOf, menuOf } from './model';
import { useBrandLinks, type BrandPagesParams } from './useBrandLinks';
import { usePictureRatios } from './usePictureRatios';

/** The pages of one brand. */
export function BrandPages() {
  const { params } = useRoute<RouteProp<{ BrandPages: BrandPagesParams }>>();
  // Only the first element is used. With an empty array page is undefined, and the header stands
  // alone.
  const [page] = params.brandData;
  // A changed key remounts Brand, which resets the chosen entry to 0 and drops the ratios measured
  // for the previous brand.
  return (
    <View style={viewStyles.container}>
      <MedicineListingHeader movedFrom="brandPages" navSrcForSearchSuccess="Brand Pages" />
      <View style={styles.page}>
        {/* A link may ask for another brand while one is open. */}
        {page && <Brand key={params.categoryName} page={page} />}
      </View>
    </View>
  );
}

function Brand({ page }: { page: BrandPage }) {
  const { params } = useRoute<RouteProp<{ BrandPages: BrandPagesParams }>>();
  const links = useBrandLinks();
  const mainBanner = mainBannerOf(page);
  const banners = bannersOf(page);
  // An absent main banner is an empty string and is left out, as there would be nothing to
  // measure.
  const pictures = [...(mainBanner ? [mainBanner] : []), ...banners.map(({ picture }) => picture)];
  const { ratios, headers } = usePictureRatios(pictures);

  const ratio = ratios.get(mainBanner);
  // A failed picture has the ratio 0, which counts here as no banner.
  const hasBanners = banners.some(({ picture }) => ratios.get(picture));
  // Uses has, not a truthy get, because a failure is stored as 0 and must end the waiting. With
  // two pictures, one failed and one still unmeasured, the spinner stays; once both have failed,
  // the page appears without them.
  if (!hasBanners && pictures.some((picture) => !ratios.has(picture)))
    return <Spinner backgroundColor="transparent" />;

  const entries = menuOf(page);
  // The index counts nameless entries too, so menuOf has to keep their places for it to point at
  // the right one.
  const tab = entries[links.chosen]!.name;
  const top = (
    <>
      {!!ratio && (
        <Touchable {...generateTestID('button-mainBanner')} {...nothingToDo}>
          <CachedImage
            source={{ uri: mainBanner, headers }}
            resizeMode="cover"
            style={{ width: '100%', aspectRatio: ratio }}
          />
        </Touchable>
      )}
      <MenuBar entries={entries} chosen={links.chosen} onPress={links.press} />
    </>
  );

  // Home without a usable banner falls through to a listing, so the page is not left empty.
  if (tab === HOME && hasBanners)
    return (
      <ScrollView bounces={false}>
        {top}
        <BrandBanners banners={banners} ratios={ratios} headers={headers} onPress={links.pressBanner} />
      </ScrollView>
    );
  return params.searchText ? (
    <MedicineSearchListing comingFromBrandPage={{ top }} />
  ) : (
    <MedicineListing comingFromBrandPage={{ top }} currentBrandPageTab={tab} />
  );
}

/** For a control without effect, which readers of the screen pass over. */
const nothingToDo = { accessible: false, role: undefined, tabIndex: -1 } as const;

const styles = StyleSheet.create({ page: { flex: 1 } });
