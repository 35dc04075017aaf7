import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type NotLoadedProps = {
  /** What is missing, in a sentence. */
  text: string;
  onRetry: () => void;
};

/** In place of the next step: nobody shall order without seeing what, and to where. */
export const NotLoaded = ({ text, onRetry }: NotLoadedProps) => (
  <News role="alert" style={styles.bar}>
    <Text style={styles.text}>{text}</Text>
    <Button title="TRY AGAIN" onPress={onRetry} />
  </News>
);

const styles = StyleSheet.create({
  bar: { gap: 12, padding: 20, backgroundColor: colors.WHITE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE, textAlign: 'center' },
});
