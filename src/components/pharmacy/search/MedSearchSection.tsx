import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';

type MedSearchSectionProps = PropsWithChildren<{
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
}>;

export const MedSearchSection = (props: MedSearchSectionProps) => (
  <View style={[styles.block, props.containerStyle]}>
    <SectionName leftText={props.title} isInside />
    <View style={[styles.content, props.childrenContainerStyle]}>{props.children}</View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12, marginHorizontal: 20, marginBottom: 20 },
  content: { flexDirection: 'row', flexWrap: 'wrap' },
});
