/*
 * Draws a card-like button with an icon before its title. The caller passes the icon as a
 * component, not as an element, so that the button can set its size.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type IconTitleButtonProps = {
  /**
   * Renamed to Icon on use, since JSX takes a tag with a small first letter for a built-in
   * element.
   */
  iconBase: ComponentType<Pick<IconProps, 'style'>>;
  title: string;
  onPress: () => void;
};

export const IconTitleButton = ({ iconBase: Icon, title, onPress }: IconTitleButtonProps) => (
  <Touchable {...generateTestID(`button-${title}`)} opacity={0.7} onPress={onPress} style={styles.button}>
    <View style={styles.icon}>
      <Icon style={styles.picture} />
    </View>
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

/**
 * The row is split 1 to 5 between icon and title.
 */
const styles = StyleSheet.create({
  button: { ...viewStyles.cardViewStyle, flexDirection: 'row', alignItems: 'center', minHeight: 43 },
  icon: { flex: 1, alignItems: 'center' },
  picture: { width: 20, height: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(14), flex: 5, color: colors.APP_YELLOW },
});
