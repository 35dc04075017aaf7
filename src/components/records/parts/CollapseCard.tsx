import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Down } from '@/components/ui/icons/Down';
import { Up } from '@/components/ui/icons/Up';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

export type CollapseCardProps = {
  heading: string;
  /** Whether it is open. */
  collapse: boolean;
  /** Told on a tap whether it is to be open. */
  onPress: (isOpen: boolean) => void;
  /** What is tapped is called by the heading, if nothing else is said. */
  buttonID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  labelViewStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A section of a record, which folds away below its heading. */
export function CollapseCard({ heading, collapse, onPress, buttonID, children, ...look }: CollapseCardProps) {
  const Arrow = collapse ? Up : Down;
  return (
    <View style={look.containerStyle}>
      <View style={[styles.row, look.labelViewStyle]}>
        <Touchable
          {...generateTestID(buttonID ?? `button-${heading}`)}
          aria-expanded={collapse}
          onPress={() => onPress(!collapse)}
          style={styles.target}
        >
          <Text style={[styles.heading, look.headingStyle]}>{heading}</Text>
          <Arrow />
        </Touchable>
      </View>
      {collapse ? children : <View style={styles.space} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...viewStyles.lightSeparatorStyle, marginHorizontal: 20 },
  target: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 8 },
  heading: {
    ...fonts.IBMPlexSansBold(13),
    width: '90%',
    textAlign: 'left',
    textTransform: 'uppercase',
    color: colors.SHERPA_BLUE,
  },
  space: { height: 20 },
});
