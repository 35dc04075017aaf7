/*
 * Tells that a list is empty; given a callback, it adds a link in the same sentence that calls it.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** Says that a list is empty, and removes the filters where they have emptied it. */
export const NothingFound = ({ removeFilters }: { removeFilters?: () => void }) => (
  <Text role="status" style={styles.text}>
    No results found.
    {removeFilters && (
      <>
        <Text role="link" onPress={removeFilters} style={styles.link}>
          {' Click here '}
        </Text>
        to remove associated filters.
      </>
    )}
  </Text>
);

/**
 * The link repeats the size of the text around it, so only its weight and colour set it apart.
 */
const styles = StyleSheet.create({
  text: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 24,
    padding: 32,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  link: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SKY_BLUE },
});
