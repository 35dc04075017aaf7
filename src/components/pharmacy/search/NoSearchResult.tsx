/*
 * Shown in place of results: a picture with a message, then the way to order by prescription and
 * the popular categories. The message depends on hasFailed, while the other two are offered either
 * way, so that the user can go on even when the search itself did not work.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { CategoryTile } from '@/common/pharmacyTypes';
import { PharmaNoSearchResultImage } from '@/components/ui/icons/PharmaNoSearchResultImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { medicine_search as texts } from '@/config/strings/pharmacy';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { Categories } from './Categories';
import { UploadPrescriptionCTANext } from './UploadPrescriptionCTANext';

/** What a search that has found nothing offers instead; one that has failed says nothing of the medicine. */
export function NoSearchResult({ hasFailed = false }) {
  // The categories come from the home page's part of the store and not from a request made here.
  // The response may not be there, in which case Categories is given undefined.
  const widgets = useSelector(pharmacyHomepageSelector).medicinePageWidgetApiResponse;
  return (
    <View style={styles.column}>
      {!hasFailed && (
        <>
          <PharmaNoSearchResultImage resizeMode="contain" style={styles.picture} />
          <Text role="status" style={styles.text}>
            {texts.noSearchResult}
          </Text>
        </>
      )}
      <UploadPrescriptionCTANext />
      <Categories
        title="Popular categories"
        categories={widgets?.shop_by_category as CategoryTile[] | undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16, paddingVertical: 24 },
  picture: { alignSelf: 'center', width: 160, height: 130 },
  text: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 22,
    marginHorizontal: 24,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
