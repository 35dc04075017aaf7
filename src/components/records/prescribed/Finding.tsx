/*
 * Gives the blocks of a prescription one look: an icon and a heading above whatever children are
 * passed. Label is the line of text that callers pass as a child when a block has no content.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/**
 * Icon is the component and not an element, because Finding renders it itself and so decides its
 * size. The capital letter matters: JSX would take a lowercase name for a built-in element.
 */
type FindingProps = { title: string; Icon: ComponentType<{ size?: string }>; children?: ReactNode };

/** One block of what a doctor has written. */
export const Finding = ({ title, Icon, children }: FindingProps) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <Icon size="sm" />
      <Text role="heading" aria-level={3} style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

/** Stands where a doctor has written nothing. */
export const Label = ({ text }: { text: string }) => <Text style={styles.label}>{text}</Text>;

const styles = StyleSheet.create({
  block: { marginHorizontal: 20, paddingBottom: 12 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 4,
    paddingVertical: 8,
  },
  title: { ...fonts.IBMPlexSansSemiBold(15), flex: 1, color: colors.SHERPA_BLUE },
  label: { ...fonts.IBMPlexSansMedium(14), paddingVertical: 6, color: colors.SHERPA_BLUE },
});
