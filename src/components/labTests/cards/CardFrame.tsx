import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';

type CardFrameProps = {
  testID: string;
  onPress: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A tap anywhere opens the card. Screen readers and keyboards use the item's name, as the card holds buttons. */
export const CardFrame = ({ testID, onPress, children, style }: CardFrameProps) => (
  <View style={[styles.card, style]}>
    <TouchArea testID={testID} onPress={onPress} style={styles.content}>
      {children}
    </TouchArea>
  </View>
);

type ItemNameProps = {
  name: string;
  onPress: () => void;
  /** In the cart a name is never cut. */
  isWhole?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const ItemName = ({ name, onPress, isWhole, style }: ItemNameProps) => (
  <Touchable accessibilityLabel={name} opacity={0.7} onPress={onPress} style={style}>
    <Text numberOfLines={isWhole ? undefined : 2} style={styles.name}>
      {name}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: viewStyles.cardViewStyle,
  content: { flexGrow: 1, gap: 6, padding: 12 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 19, color: colors.SHERPA_BLUE },
});
