/*
 * Lays out options in a row with thin dividers, or in a column without them when the page is
 * enlarged. Each entry goes through `Option`, which draws a button with icon, title and subtitle,
 * or the bare icon where there is no title.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { generateTestID } from '@/helpers/testId';

/**
 * Without a `title` the `onPress` and `subtitle` are ignored. The title is also the key and part
 * of the test id, so titles must differ, and only one entry may go without.
 */
export type DisplayOption = {
  icon: ReactNode;
  title?: string;
  subtitle?: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What a list can be changed with, side by side; on an enlarged page below each other. */
export function OptionsDisplayView({ options }: { options: readonly DisplayOption[] }) {
  const isEnlarged = useIsEnlarged();
  return (
    <View style={!isEnlarged && styles.row}>
      {options.map((option, index) => (
        <Fragment key={option.title ?? 'untitled'}>
          {index > 0 && !isEnlarged && <View style={styles.divider} />}
          <Option {...option} />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * An untitled icon may hold buttons of its own, so it is not wrapped in another one.
 * `containerStyle` comes last in both branches and thus overrides the equal shares that
 * `styles.option` gives.
 */
function Option({ icon, title, subtitle, onPress, containerStyle }: DisplayOption) {
  if (!title) return <View style={[styles.option, containerStyle]}>{icon}</View>;
  return (
    <Touchable
      {...generateTestID(`button-${title}`)}
      accessibilityLabel={[title, subtitle].join(', ')}
      onPress={onPress}
      style={[styles.option, containerStyle]}
    >
      {icon}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  divider: { width: 1, height: 28, opacity: 0.15, backgroundColor: colors.SHERPA_BLUE },
  option: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
  },
  texts: { flexShrink: 1 },
  title: { ...fonts.IBMPlexSansRegular(12), color: colors.SHERPA_BLUE },
  subtitle: { ...fonts.IBMPlexSansLight(9), color: colors.SHERPA_BLUE },
});
