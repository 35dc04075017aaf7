/*
 * Writes the line under the name of a found item, in one of two forms chosen by its type, or
 * nothing when there is too little to tell. The count and the inclusion come from the model.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { countOf } from '@/helpers/text';
import { shownInclusion, testCountOf } from '../model';
import type { FoundTest } from '../types';

/** How much a test measures, or what a package holds. */
export function Contents({ test, searchedString }: { test: FoundTest; searchedString: string }) {
  const count = testCountOf(test);
  const type = test.diagnostic_item_itemType?.toLowerCase();
  if (type === 'test' && count > 0)
    return (
      <Text {...generateTestID('testCount')} style={styles.text}>
        {countOf(count, 'Test')} included
      </Text>
    );
  // Reached by a test without a count too, which shows nothing, as does a package without
  // inclusions.
  if (!type || type === 'test' || !test.diagnostic_inclusions?.length) return null;
  // One inclusion is named, so the rest is the count less one: 12 tests give "+ 11 tests", and a
  // count of 1 adds nothing.
  return (
    <Text {...generateTestID('includes')} numberOfLines={2} style={styles.text}>
      Includes: <Text style={styles.inclusion}>{shownInclusion(test, searchedString)}</Text>{' '}
      {count > 1 && `+ ${count - 1} tests`}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  inclusion: { color: colors.APP_GREEN },
});
