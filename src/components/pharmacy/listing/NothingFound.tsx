import { StyleSheet } from 'react-native';
import { EmptyState } from '@/components/ui/EmptyState';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** Says that a list is empty, and removes the filters where they have emptied it. */
export const NothingFound = ({ removeFilters }: { removeFilters?: () => void }) => (
  <EmptyState
    title="No results found."
    note={
      removeFilters && (
        <Text style={styles.text}>
          <Text role="link" onPress={removeFilters} style={styles.link}>
            {'Click here '}
          </Text>
          to remove associated filters.
        </Text>
      )
    }
  />
);

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 24, textAlign: 'center', color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansSemiBold(14), color: readable.blue },
});
