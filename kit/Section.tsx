/*
 * Sets a title above its children with a padding of 20; sections that draw to the edges undo it
 * with a margin of -20, so the two numbers must change together.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={{ padding: 20, gap: 16 }}>
      <Text style={{ ...fonts.IBMPlexSansBold(18), color: colors.SHERPA_BLUE }}>{title}</Text>
      {children}
    </View>
  );
}
