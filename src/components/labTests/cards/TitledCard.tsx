/*
 * Lays out a card with a title between two optional icons and any content below them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

type TitledCardProps = {
  titleText: string;
  titleStyle?: StyleProp<TextStyle>;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  bottomView?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Icons and bottom view that are not given render nothing and, as gaps lie only between children,
 * leave no empty space. containerStyle and titleStyle come last, so they override the defaults.
 */
export const TitledCard = (props: TitledCardProps) => (
  <View style={[styles.card, props.containerStyle]}>
    <View style={styles.row}>
      {props.leftIcon}
      <Text style={[styles.title, props.titleStyle]}>{props.titleText}</Text>
      {props.rightIcon}
    </View>
    {props.bottomView}
  </View>
);

/**
 * The title's flex takes the width that the icons leave, which keeps the right icon at the far
 * edge.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, padding: 16, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});
