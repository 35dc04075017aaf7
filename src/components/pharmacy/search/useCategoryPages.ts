import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { getBrandPagesData } from '@/api/content';
import type { CategoryTile } from '@/common/pharmacyTypes';
import { AppRoutes } from '@/common/routes';
import { inTime } from '@/common/inTime';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';

/** Milliseconds, after which the medicines of the category open in place of its brand page. */
const LIMIT = 10_000;

/**
 * Opens the brand page of a category, if it has one, or its medicines. `section` is how events name the row;
 * `movedFrom` is the page that shows it, where views of its medicines are told.
 */
export function useCategoryPages(section: string, movedFrom: 'home' | '' = 'home') {
  const navigation = useNavigation<Navigation>();
  const lookups = useNewestWins();
  const [opening, setOpening] = useState<number>();

  function open({ title, url_key: key = '', category_id }: CategoryTile, index: number) {
    const shared = { category_id, title: title || 'Products' };
    const openListing = () =>
      navigation.navigate(AppRoutes.MedicineListing, {
        ...shared,
        movedFrom,
        productPageViewedEventProps: { SectionName: section },
      });
    if (!key) return openListing();
    setOpening(index);
    return lookups.run(() => inTime(getBrandPagesData(key), 'Fetching the brand', LIMIT), {
      onAnswer({ data: { success, data } }) {
        setOpening(undefined);
        // A user who has left the search meanwhile is not moved.
        if (!navigation.isFocused()) return;
        if (success && data?.length)
          navigation.navigate(AppRoutes.BrandPages, {
            ...shared,
            movedFrom: 'home',
            brandData: data,
            categoryName: key,
          });
        else openListing();
      },
      onFailure(error) {
        setOpening(undefined);
        void CommonBugFender('MedicinePage_fetchBrandPageData', error);
        if (navigation.isFocused()) openListing();
      },
    });
  }

  return { open, /** The place of the category in its row. */ opening };
}
