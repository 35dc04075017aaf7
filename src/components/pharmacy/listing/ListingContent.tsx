import { useState, type ComponentProps, type ReactElement } from 'react';
import { useCartErrorAlert } from '../cart/useCartErrorAlert';
import { AddedToCartToast } from '../productCards/AddedToCartToast';
import { MedicineListingProducts } from '../productCards/MedicineListingProducts';
import { useAddedToast } from '../productCards/useAddedToast';
import type { ProductListHost } from '../productCards/useProductList';
import { MedicineListingFilter } from './filter/MedicineListingFilter';
import type { FilterDraftProps } from './filter/useFilterDraft';
import { Failed, NextPage, Waiting } from './Messages';
import { MedicineListingEvents } from './toolbar/events';
import {
  MedicineListingSections,
  type MedicineListingSectionsProps,
} from './toolbar/MedicineListingSections';
import { OptionSelectionOverlay } from './toolbar/OptionSelectionOverlay';
import type { Listing } from './useListing';

type ListingContentProps = {
  listing: Listing;
  /** How events about the cart name the page. */
  screen: NonNullable<Parameters<typeof useCartErrorAlert>[0]>;
  host: Omit<ProductListHost, 'totalProducts' | 'onAddedSuccessfully'>;
  /** Absent where there is nothing to sort or filter. */
  toolbar?: Pick<MedicineListingSectionsProps, 'title' | 'productsTotal' | 'breadCrumb' | 'isEmbedded'>;
  /** How events name a change between list and grid. */
  viewEvent: { Source: string; 'Category id'?: string; 'Category name'?: string };
  loadBrands?: FilterDraftProps['loadBrands'];
  /** Scrolls with the products, above the toolbar. */
  top?: ReactElement;
  onScroll?: ComponentProps<typeof MedicineListingProducts>['onScroll'];
  /** Shown where nothing was found. */
  nothing: ReactElement;
};

/** Products with the ways to sort and filter them. */
export function ListingContent(props: ListingContentProps) {
  const { listing, viewEvent } = props;
  const { list, criteria, sortings, groups, isFiltered } = listing;
  const [isListView, setIsListView] = useState(true);
  const [open, setOpen] = useState<'sorting' | 'filter'>();
  const toast = useAddedToast();
  useCartErrorAlert(props.screen);
  const close = () => setOpen(undefined);
  const isUsable = list.total > 1 || isFiltered;

  function setView(isList: boolean) {
    setIsListView(isList);
    MedicineListingEvents.categoryListGridView({ ...viewEvent, Type: isList ? 'List' : 'Grid' });
  }

  return (
    <>
      <MedicineListingProducts
        {...props.host}
        data={list.products}
        totalProducts={list.total}
        view={isListView ? 'list' : 'grid'}
        onAddedSuccessfully={toast.show}
        onEndReached={list.reachEnd}
        onScroll={props.onScroll}
        ListHeaderComponent={
          <>
            {props.top}
            {props.toolbar && (
              <MedicineListingSections
                {...props.toolbar}
                sorting={
                  sortings.length > 0
                    ? { chosen: criteria.sorting?.name, isUsable, open: () => setOpen('sorting') }
                    : undefined
                }
                filter={
                  isFiltered || groups.some(({ values }) => values.length > 0)
                    ? { isApplied: isFiltered, isUsable, open: () => setOpen('filter') }
                    : undefined
                }
                showListView={isListView}
                setShowListView={setView}
              />
            )}
          </>
        }
        ListEmptyComponent={
          {
            loading: <Waiting />,
            failed: <Failed onRetry={list.more} />,
            shown: props.nothing,
          }[list.status]
        }
        ListFooterComponent={<NextPage state={list.nextPage} onRetry={list.more} />}
      />
      {toast.isShown && <AddedToCartToast />}
      {open === 'sorting' && (
        <OptionSelectionOverlay
          title="SORT BY"
          onClose={close}
          options={sortings.map((sorting) => ({
            title: sorting.name,
            isSelected: sorting.id === criteria.sorting?.id,
            onPress() {
              close();
              listing.sort(sorting);
            },
          }))}
        />
      )}
      {open === 'filter' && (
        <MedicineListingFilter
          filters={{ groups, selection: criteria.selection, brands: criteria.brands }}
          loadBrands={props.loadBrands}
          onClose={close}
          onApplyFilters={(selection, brands) => {
            close();
            listing.filter(selection, brands);
          }}
        />
      )}
    </>
  );
}
