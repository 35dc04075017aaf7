import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import type { BrandPage } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { ProductPageViewedSource } from '@/helpers/analytics/names/sources';
import { ports } from '@/helpers/ports';
import { readLink, type MenuEntry } from './model';

export type BrandPagesParams = {
  brandData: BrandPage[];
  /** The key of the brand. */
  categoryName: string;
  title?: string;
  category_id?: string;
  movedFrom?: string;
  searchText?: string;
};

const PRODUCTS = 'Products';

/** The chosen entry of a brand's menu, and where its links lead. The listings read the route's parameters. */
export function useBrandLinks() {
  const { params } = useRoute<RouteProp<{ BrandPages: BrandPagesParams }>>();
  const navigation = useNavigation<StackNavigation>();
  const [chosen, setChosen] = useState(0);
  const titleOf = (categoryId: string) => (params.category_id === categoryId && params.title) || PRODUCTS;

  /** Opens a product, or whatever else the application's links mean. */
  function openElsewhere(link: string) {
    const { kind, value } = readLink(link);
    if (kind === 'PDP') {
      const movedFrom = ProductPageViewedSource.BRAND_PAGES;
      navigation.push(AppRoutes.ProductDetailPage, { sku: value, movedFrom });
      return;
    }
    const found = ports.linkRouter?.handleOpenURL(link);
    // "ConsultRoom" is where the router leads with links that it does not know.
    if (!found?.routeName || found.routeName === 'ConsultRoom') return;
    ports.linkRouter?.pushTheView({ ...found, movedFromBrandPages: true });
  }

  /** Returns false for a link that has no list of products here. */
  function showList(link: string | undefined) {
    if (!link) {
      const { categoryName = '', title = PRODUCTS } = params;
      navigation.setParams({ category_id: '', categoryName, title, searchText: '' });
      return true;
    }
    const { kind, value } = readLink(link);
    if (kind === 'category')
      navigation.setParams({ category_id: value, title: titleOf(value), searchText: '' });
    else if (kind === 'search') navigation.setParams({ category_id: '', title: PRODUCTS, searchText: value });
    else return false;
    return true;
  }

  return {
    chosen,
    press({ link }: MenuEntry, index: number) {
      if (showList(link)) return setChosen(index);
      openElsewhere(link!);
      setChosen(0);
    },
    pressBanner(link: string) {
      const { kind, value } = readLink(link);
      if (kind !== 'category') return openElsewhere(link);
      navigation.push(AppRoutes.MedicineListing, { category_id: value, title: titleOf(value) });
    },
  };
}
