/*
 * Draws one line of a list, a dot followed by its text.
 */
import { StyleSheet, View } from 'react-native';
import { EllipseBulletPoint } from '@/components/ui/icons/EllipseBulletPoint';
import { Text } from '@/components/ui/Text';
import { sectionText } from './sectionText';

export const Bullet = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <EllipseBulletPoint style={styles.bullet} />
    <Text style={sectionText.body}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  bullet: { width: 8, height: 8, marginTop: 6 },
});
