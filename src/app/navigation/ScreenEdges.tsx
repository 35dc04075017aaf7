/*
 * Pads its children by the window's edges and then reports edges of zero to them, so that a child
 * reading the insets does not add them a second time. A descendant can send a colour up through
 * PaintStatusBar, which draws a strip as high as the top edge.
 */
import { useState, type PropsWithChildren } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { colors } from '@/components/ui/colors';
import { PaintStatusBar } from '@/components/ui/useLightStatusBar';
import { noEdges, useWindowEdges } from '@/components/ui/windowEdges';

/** Keeps a screen clear of the phone's clock, camera and home bar. */
export function ScreenEdges({ children }: PropsWithChildren) {
  const { top, right, bottom, left } = useWindowEdges();
  // Undefined until a page sets a colour; without one neither the strip nor the light clock text
  // is drawn.
  const [statusBar, paintStatusBar] = useState<string>();
  return (
    <View
      style={[
        styles.screen,
        { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left },
      ]}
    >
      {statusBar && (
        <>
          <StatusBar barStyle="light-content" />
          <View testID="statusBar" style={[styles.statusBar, { height: top, backgroundColor: statusBar }]} />
        </>
      )}
      <PaintStatusBar value={paintStatusBar}>
        <SafeAreaInsetsContext value={noEdges}>{children}</SafeAreaInsetsContext>
      </PaintStatusBar>
    </View>
  );
}

/**
 * The strip is positioned absolutely, so the padding does not push it down and it fills the space
 * left empty above the content.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  statusBar: { position: 'absolute', top: 0, right: 0, left: 0 },
});
