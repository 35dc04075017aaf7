/*
 * Draws one pressable row: an icon from the caller, a title that takes the free width, and an
 * arrow at the end that is dropped when useIsEnlarged says so.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { generateTestID } from '@/helpers/testId';

type TitleImageCardProps = { title: string; leftIcon: ReactNode; onPress: () => void };

/**
 * The hook stands inside the JSX but runs on each render, being the first operand of its &&.
 * Putting a condition before it would break the rules of hooks.
 */
export const TitleImageCard = ({ title, leftIcon, onPress }: TitleImageCardProps) => (
  <Touchable {...generateTestID(`button-${title}`)} opacity={0.5} onPress={onPress} style={styles.row}>
    {leftIcon}
    <Text style={styles.title}>{title}</Text>
    {!useIsEnlarged() && <ArrowRight />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansMedium(17), flex: 1, color: colors.LIGHT_BLUE },
});
