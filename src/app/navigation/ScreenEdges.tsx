import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { colors } from '@/components/ui/colors';
import { noEdges, useWindowEdges } from '@/components/ui/windowEdges';

/** Keeps a screen clear of the phone's clock, camera and home bar. */
export function ScreenEdges({ children }: PropsWithChildren) {
  const { top, right, bottom, left } = useWindowEdges();
  return (
    <View
      style={[
        styles.screen,
        { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left },
      ]}
    >
      <SafeAreaInsetsContext value={noEdges}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.WHITE } });
