/*
 * Shows the products that match a search text, using the same product list and toolbar as a
 * category's page. The outer component reads the route and remounts the inner one when the text
 * changes; the inner one loads the results and hands them on. An empty result and a failed load
 * each get their own message.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { viewStyles } from '@/components/ui/theme';
import { NoSearchResult } from '../search/NoSearchResult';
import { ListingContent, type Layout } from './ListingContent';
import type { EmbeddedListingProps } from './MedicineListing';
import { MedicineListingHeader } from './toolbar/MedicineListingHeader';
import { useMedicineSearchListing, type MedicineSearchListingParams } from './useMedicineSearchListing';

/** Everything that a search for medicines finds. */
export function MedicineSearchListing({ comingFromBrandPage }: EmbeddedListingProps) {
  const { params = {} } =
    useRoute<RouteProp<{ MedicineSearchListing: MedicineSearchListingParams | undefined }>>();
  // Kept outside the keyed component, so a new search text does not reset the choice. It starts as
  // the list view.
  const layout = useState(true);
  // A link may ask for another search while one is open.
  return <Search key={params.searchText} params={params} layout={layout} embedding={comingFromBrandPage} />;
}

type SearchProps = {
  params: MedicineSearchListingParams;
  layout: Layout;
  /**
   * Present when a brand's page hosts the search; the header is then left out.
   */
  embedding: EmbeddedListingProps['comingFromBrandPage'];
};

function Search({ params, layout, embedding }: SearchProps) {
  // The source that the route names goes to the product list together with the text; the header
  // gets 'Search List' instead when there is a text.
  const { searchText = '', navSrcForSearchSuccess = '' } = params;
  const { listing, title } = useMedicineSearchListing(params);
  // The status tells what an empty list means. No products with the status 'shown' hide the
  // toolbar even if sortings are known; no products while loading or after a failure keep it if
  // there is at least one sorting.
  const { list } = listing;
  // The way to change a sorting or filter stays while it loads, and after it has failed.
  const hasFound = list.products.length > 0 || (list.status !== 'shown' && listing.sortings.length > 0);

  return (
    <View style={viewStyles.container}>
      {!embedding && (
        <MedicineListingHeader
          movedFrom={params.movedFrom}
          navSrcForSearchSuccess={searchText && 'Search List'}
          showVeloraPharmacyLogo
        />
      )}
      <ListingContent
        listing={listing}
        layout={layout}
        screen="search_listing"
        host={{
          addToCartSource: 'Pharmacy Full Search',
          movedFrom: 'full search',
          productPageViewedEventProps: {
            CategoryID: '',
            CategoryName: '',
            SectionName: params.productPageViewedEventProps?.SectionName ?? '',
          },
          search: { text: searchText, navSource: navSrcForSearchSuccess },
        }}
        toolbar={hasFound ? { title, isEmbedded: Boolean(embedding) } : undefined}
        {...embedding}
        fewestToSort={1}
        viewEvent={{ Source: 'Search', 'Category id': undefined, 'Category name': undefined }}
        nothing={<NoSearchResult />}
        unknown={<NoSearchResult hasFailed />}
      />
    </View>
  );
}
