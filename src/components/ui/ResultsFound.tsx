import { StyleSheet } from 'react-native';
import { Text } from './Text';

/** Says to screen readers how much a search has found; who looks at the page sees it. */
export const ResultsFound = ({ count }: { count: number }) => (
  <Text role="status" style={styles.unseen}>
    {count === 1 ? '1 result' : `${count} results`}
  </Text>
);

const styles = StyleSheet.create({
  // Phones do not read what is quite transparent or has no size.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
