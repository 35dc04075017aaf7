import { StyleSheet } from 'react-native';
import { countOf } from '@/helpers/text';
import { Text } from './Text';

/** Tells screen readers how much a search has found. It cannot be seen. */
export const ResultsFound = ({ count }: { count: number }) => (
  <Text role="status" style={styles.unseen}>
    {countOf(count, 'result')}
  </Text>
);

const styles = StyleSheet.create({
  // Not quite nothing: phones do not read a text that is transparent or has no size.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
