/*
 * Shows the products of a category, either as a page of its own or inside a tab of a brand's page.
 * The outer component reads the route's parameters, builds a key from them and keeps the choice
 * between list and grid. The inner one loads the listing and lays out the header, the products and
 * the chips of the subcategories. A new key remounts the inner one, so its state, such as the
 * scroll offset, starts afresh.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState, type ReactElement } from 'react';
import { View } from 'react-native';
import { viewStyles } from '@/components/ui/theme';
import { MedicineListingHeader } from './toolbar/MedicineListingHeader';
import { BottomCategoryFilter } from './BottomCategoryFilter';
import { ListingBanner, useBannerScroll } from './ListingBanner';
import { ListingContent, type Layout } from './ListingContent';
import { NothingFound } from './NothingFound';
import { useMedicineListing, useReportedView, type MedicineListingParams } from './useMedicineListing';

type Embedding = {
  /** Scrolls with the products, above them. */
  top: ReactElement;
};

export type EmbeddedListingProps = {
  /** The page of a brand shows it in one of its tabs. */
  comingFromBrandPage?: Embedding;
  /**
   * Part of the key, so another tab remounts the listing.
   */
  currentBrandPageTab?: string;
};

/** The medicines of a category. */
export function MedicineListing({ comingFromBrandPage, currentBrandPageTab }: EmbeddedListingProps) {
  const { params = {} } = useRoute<RouteProp<{ MedicineListing: MedicineListingParams | undefined }>>();
  // A link or a tab may ask for another category while one is open.
  const { category_id: id, categoryName, title } = params;
  // JSON keeps the values apart and their places fixed: an id "12" alone gives
  // ["12",null,null,null], which cannot be mistaken for a title "12".
  const key = JSON.stringify([id, categoryName, title, currentBrandPageTab]);
  // The tabs of a brand are one page.
  useReportedView(params, comingFromBrandPage ? '' : key);
  // Held above the keyed component, so the choice survives a change of category. True stands for
  // the list.
  const layout = useState(true);
  return <Category key={key} params={params} layout={layout} embedding={comingFromBrandPage} />;
}

type CategoryProps = { params: MedicineListingParams; layout: Layout; embedding?: Embedding };

function Category({ params, layout, embedding }: CategoryProps) {
  const { listing, category, banner, parts, ...page } = useMedicineListing(params);
  const { offset, onScroll } = useBannerScroll();
  // Without a banner this is undefined, and spreading it below adds no props. An embedding takes
  // its place altogether, so a category's own banner does not appear inside a brand's page.
  const ownTop = banner && { top: <ListingBanner picture={banner} offset={offset} />, onScroll };
  const { list } = listing;
  // The callback is passed only while filters are applied, as the text offers their removal
  // whenever it gets one.
  const nothing = <NothingFound removeFilters={listing.isFiltered ? listing.withoutFilters : undefined} />;

  return (
    <View style={viewStyles.container}>
      {!embedding && (
        <MedicineListingHeader
          movedFrom={params.movedFrom}
          navSrcForSearchSuccess={category.id || params.categoryName ? 'Category Listing' : ''}
          showVeloraPharmacyLogo
        />
      )}
      <ListingContent
        listing={listing}
        layout={layout}
        screen="medicine_listing"
        host={{
          addToCartSource: params.breadCrumb?.length ? 'Category Tree' : 'Pharmacy List',
          movedFrom: 'category or listing',
          productPageViewedEventProps: {
            CategoryID: category.id,
            CategoryName: category.id && category.title,
            SectionName: params.productPageViewedEventProps?.SectionName || (category.id && 'Category Tree'),
          },
        }}
        toolbar={{
          title: category.title,
          productsTotal: list.total,
          breadCrumb: page.breadCrumb,
          isEmbedded: Boolean(embedding),
        }}
        fewestToSort={2}
        freeFoot={80}
        viewEvent={{ Source: 'Category', 'Category id': category.id, 'Category name': category.title }}
        loadBrands={page.loadBrands}
        {...(embedding ?? ownTop)}
        nothing={nothing}
        unknown={page.isRecommended ? nothing : undefined}
      />
      {parts.all.length > 0 && list.status !== 'loading' && (
        <BottomCategoryFilter parts={parts.all} chosen={parts.chosen} onPress={parts.press} />
      )}
    </View>
  );
}
