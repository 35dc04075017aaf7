/*
 * Draws a yellow plus with a title in capitals, either as a bare label or as a pressable link
 * built around that label. The label has no press handling, so it can be handed to a component
 * that brings its own, as the sign-up form does.
 */
import { StyleSheet, View } from 'react-native';
import { PlusIconWhite } from '@/components/ui/icons/PlusIconWhite';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/** What a link with a plus looks like, for those whose press is handled around them. */
export const PlusLabel = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <PlusIconWhite style={styles.plus} />
    <Text {...generateTestID(title)} style={styles.text}>
      {title.toUpperCase()}
    </Text>
  </View>
);

/**
 * The title also makes the test id, so changing the wording changes the id with it.
 */
export const PlusLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable {...generateTestID(`button-${title}`)} onPress={onPress}>
    <PlusLabel title={title} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 },
  plus: { width: 12, height: 12, tintColor: colors.APP_YELLOW },
  text: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
});
