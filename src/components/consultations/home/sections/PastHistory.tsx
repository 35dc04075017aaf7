/*
 * Draws the patient's past searches as a row of chips that scrolls sideways. A tap hands the whole
 * search to the function from `usePastSearch`, which decides where to go and reports the tap. The
 * options pass through untouched, so a new field in `PastSearchOptions` reaches that hook without
 * a change here.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { TimeHistory } from '@/components/ui/icons/TimeHistory';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, fonts } from '@/components/ui/theme';
import { capitalizeFirstLetter } from '@/helpers/values';
import type { PastSearch } from '../../doctors/search/model';
import { usePastSearch, type PastSearchOptions } from './usePastSearch';

type PastHistoryProps = PastSearchOptions & { data: readonly PastSearch[] };

/** What the patient has looked for before, one tap away. */
export function PastHistory({ data, ...options }: PastHistoryProps) {
  const open = usePastSearch(options);
  // Stands after the hook, because hooks must run in the same order on each render, with an empty
  // list too. Returning null also keeps a lone icon and the strip's padding off the page.
  if (data.length === 0) return null;
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      <TimeHistory style={styles.icon} />
      {data.map((search, index) => (
        <Button
          key={`${search.searchType} ${search.typeId ?? index}`}
          title={capitalizeFirstLetter(search.name)}
          onPress={() => open(search)}
          style={styles.chip}
          titleTextStyle={styles.name}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { alignItems: 'center', gap: 10, paddingHorizontal: 16, paddingVertical: 8 },
  icon: { width: 20, height: 20 },
  chip: {
    width: 'auto',
    height: 34,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: colors.BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  name: { ...fonts.IBMPlexSansMedium(13), color: colors.LIGHT_BLUE },
});
