import { useState, type ComponentProps, type ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { Spinner } from '@/components/ui/Spinner';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useCartErrorAlert } from '../cart/useCartErrorAlert';
import { AddedToCartToast } from '../productCards/AddedToCartToast';
import { MedicineListingProducts } from '../productCards/MedicineListingProducts';
import { useAddedToast } from '../productCards/useAddedToast';
import type { ProductListHost } from '../productCards/useProductList';
import { MedicineListingFilter } from './filter/MedicineListingFilter';
import type { FilterDraftProps } from './filter/useFilterDraft';
import { MedicineListingEvents } from './toolbar/events';
import {
  MedicineListingSections,
  type MedicineListingSectionsProps,
} from './toolbar/MedicineListingSections';
import { OptionSelectionOverlay } from './toolbar/OptionSelectionOverlay';
import type { Listing } from './useListing';
import { Waiting } from './Waiting';

/** Whether the products stand below one another, not in two columns, and how that is changed. */
export type Layout = readonly [isListView: boolean, setIsListView: (isListView: boolean) => void];

type ListingContentProps = {
  listing: Listing;
  layout: Layout;
  /** How events about the cart name the page. */
  screen: NonNullable<Parameters<typeof useCartErrorAlert>[0]>;
  host: Omit<ProductListHost, 'totalProducts' | 'onAddedSuccessfully'>;
  /** Absent where there is nothing to sort or filter. */
  toolbar?: Pick<MedicineListingSectionsProps, 'title' | 'productsTotal' | 'breadCrumb' | 'isEmbedded'>;
  /** A list with fewer products opens neither the sortings nor the filters. */
  fewestToSort: number;
  /** How events name a change between list and grid. */
  viewEvent: { Source: string; 'Category id'?: string; 'Category name'?: string };
  loadBrands?: FilterDraftProps['loadBrands'];
  /** How much of the page's lower end can be used while the cart is saved. */
  freeFoot?: number;
  /** Scrolls with the products, above the toolbar. */
  top?: ReactElement;
  onScroll?: ComponentProps<typeof MedicineListingProducts>['onScroll'];
  /** Shown where nothing was found. */
  nothing: ReactElement;
  /** Shown where the products could not be loaded. */
  unknown?: ReactElement;
};

/** Products with the ways to sort and filter them. */
export function ListingContent(props: ListingContentProps) {
  const { listing, viewEvent } = props;
  const [isListView, setIsListView] = props.layout;
  const { list, criteria, sortings, groups, isFiltered } = listing;
  const [shown, setShown] = useState<'sorting' | 'filter'>();
  const toast = useAddedToast();
  useCartErrorAlert(props.screen);
  const close = () => setShown(undefined);
  const isSaving = useSelector(pharmacyCartSelector).serverCartLoading;
  // Another order can be chosen while one loads, and after it has failed.
  const isUsable = list.status !== 'shown' || list.total >= props.fewestToSort;
  const open = (chooser: 'sorting' | 'filter') => isUsable && setShown(chooser);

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
                    ? { chosen: criteria.sorting?.name, open: () => open('sorting') }
                    : undefined
                }
                filter={
                  groups.some(({ values }) => values.length > 0)
                    ? { isApplied: isFiltered, open: () => open('filter') }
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
            failed: props.unknown,
            shown: props.nothing,
          }[list.status]
        }
      />
      {toast.isShown && <AddedToCartToast />}
      <Spinner visible={isSaving} style={{ bottom: props.freeFoot ?? 0 }} />
      {shown === 'sorting' && (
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
      {shown === 'filter' && (
        <MedicineListingFilter
          filters={{ groups, selection: criteria.selection }}
          loadBrands={props.loadBrands}
          onClose={close}
          onApplyFilters={(selection) => {
            close();
            listing.filter(selection);
          }}
        />
      )}
    </>
  );
}
