/*
 * Lays out a card with up to two press areas side by side. The first holds the icons, the titles
 * and the children, and the second, drawn on request, holds the cross, so that removing never
 * counts as a press on the card. On an enlarged page the row may wrap and gives up its default
 * arrow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { ArrowRight } from './icons/ArrowRight';
import { Cross } from './icons/Cross';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable } from './Touchable';
import { useIsEnlarged } from './useIsEnlarged';

type ListCardProps = {
  /**
   * Also names the card in tests: "Coupons" gives button-Coupons, and leftTitle steps in where the
   * title is empty.
   */
  title?: string;
  /** Stands before the title, without a gap. */
  leftTitle?: string;
  titleStyle?: StyleProp<TextStyle>;
  leftTitleStyle?: StyleProp<TextStyle>;
  leftIcon?: ReactNode;
  /**
   * Left out or null, the arrow takes its place; false leaves the spot empty. An icon passed in
   * stays on an enlarged page, unlike the arrow.
   */
  rightIcon?: ReactNode;
  /** A cross in place of the right icon. */
  showRemoveBtn?: boolean;
  /**
   * Called by the cross alone, so it has no effect without showRemoveBtn.
   */
  onRemoveCoupon?: () => void;
  onPress?: () => void;
  /**
   * Drawn below the row but within the same press area, so a press on plain content here also
   * calls onPress.
   */
  children?: ReactNode;
  container?: StyleProp<ViewStyle>;
};

/** A one-line card that leads somewhere. */
export function ListCard(props: ListCardProps) {
  const { title, leftTitle } = props;
  const isEnlarged = useIsEnlarged();
  // The arrow only decorates: on an enlarged page the words need its room.
  const rightIcon = props.rightIcon ?? (!isEnlarged && <ArrowRight />);
  return (
    <View style={[styles.card, props.container]}>
      <Touchable
        {...generateTestID(`button-${title || leftTitle || ''}`)}
        onPress={props.onPress}
        style={styles.fill}
      >
        <View style={[styles.row, isEnlarged && styles.rows]}>
          {props.leftIcon}
          <Text style={styles.text}>
            {!!leftTitle && <Text style={props.leftTitleStyle}>{leftTitle}</Text>}
            {!!title && <Text style={props.titleStyle}>{title}</Text>}
          </Text>
          {!props.showRemoveBtn && rightIcon}
        </View>
        {props.children}
      </Touchable>
      {props.showRemoveBtn && (
        <Touchable
          {...generateTestID('button-cross')}
          accessibilityLabel="Remove"
          onPress={props.onRemoveCoupon}
          style={styles.remove}
        >
          <Cross />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The card centres its parts, which would leave their press areas only as high as their content.
 * The main one therefore repeats the minimum height of 56, and the cross stretches to the full
 * height.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    marginHorizontal: 16,
    marginVertical: 4,
  },
  fill: { flex: 1, minHeight: 56, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rows: { flexWrap: 'wrap', rowGap: 0 },
  text: { ...fonts.IBMPlexSansMedium(17), flex: 1, paddingVertical: 4, color: colors.SHERPA_BLUE },
  remove: { alignSelf: 'stretch', justifyContent: 'center', paddingRight: 16 },
});
