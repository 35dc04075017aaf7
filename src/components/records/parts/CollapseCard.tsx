import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Down } from '@/components/ui/icons/Down';
import { Up } from '@/components/ui/icons/Up';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type CollapseCardProps = {
  heading: string;
  /** It stands inside another one: while it is closed its heading has no line. */
  isInside?: boolean;
  /** Whether it is open. Without it the card opens and closes by itself, and is open at first. */
  collapse?: boolean;
  /** Told on a tap whether it is to be open. */
  onPress?: (isOpen: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  labelViewStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A section of a record, which folds away below its heading. */
export function CollapseCard({ heading, isInside, collapse, onPress, children, ...look }: CollapseCardProps) {
  const [isOpenItself, setIsOpenItself] = useState(true);
  const isOpen = collapse ?? isOpenItself;
  const Arrow = isOpen ? Up : Down;
  return (
    <View style={look.containerStyle}>
      <View style={[styles.row, isInside && !isOpen && styles.bare, look.labelViewStyle]}>
        <Touchable
          {...generateTestID(isInside ? 'button-collapse' : `button-${heading}`)}
          aria-expanded={isOpen}
          onPress={() => {
            setIsOpenItself(!isOpen);
            onPress?.(!isOpen);
          }}
          style={styles.target}
        >
          <Text {...generateTestID(heading)} style={[styles.heading, look.headingStyle]}>
            {heading}
          </Text>
          <Arrow />
        </Touchable>
      </View>
      {isOpen ? children : <View style={styles.space} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...viewStyles.lightSeparatorStyle, marginHorizontal: 20 },
  bare: { borderBottomWidth: 0 },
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
