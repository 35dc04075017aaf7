/*
 * A titled block whose children flow in a row and wrap onto further lines. The title is announced
 * as a second-level heading, so that screen readers can jump between blocks.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type MedSearchSectionProps = PropsWithChildren<{
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
}>;

/**
 * Styles from the caller come last in both arrays and so win over the block's own, such as the
 * margin of 20.
 */
export const MedSearchSection = (props: MedSearchSectionProps) => (
  <View style={[styles.block, props.containerStyle]}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {props.title}
    </Text>
    <View style={[styles.content, props.childrenContainerStyle]}>{props.children}</View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12, marginHorizontal: 20, marginBottom: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(15), color: colors.LIGHT_BLUE },
  content: { flexDirection: 'row', flexWrap: 'wrap' },
});
