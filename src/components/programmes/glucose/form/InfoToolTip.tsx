/*
 * Shows an info icon that opens a box of headed explanations over the page, with an arrow on the
 * box's right edge. The open state lives here, and the overlay is mounted only while it is true.
 * Both the overlay's onClose and a press on the box itself close it. Position and size follow the
 * window, so they are worked out anew when it turns or resizes.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GreyInfoIcon } from '@/components/ui/icons/GreyInfoIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { generateTestID } from '@/helpers/testId';
import { osName } from '@/platform/os';

const NAME = 'What the fields mean';

/**
 * Headings serve as React keys, so they must differ within one list.
 */
type InfoToolTipProps = { arrayData: readonly { heading: string; description: string }[] };

/** An icon that explains the page, in a box to its left. */
export function InfoToolTip({ arrayData }: InfoToolTipProps) {
  const { width, height } = useWindowDimensions();
  const { top } = useWindowEdges();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const isIos = osName === 'ios';
  // Distance of the arrow from the top of the box, doubled in windows up to 700 high. On iOS a
  // height of 840 gives 35, while 600 gives 25 times 2, so 50.
  const arrowAt = (height / (isIos ? 24 : 18)) * (height > 700 ? 1 : 2);
  // In a window 392 wide the box starts at 80 and is 245 wide, which leaves 67 at its right for
  // the arrow and the icon.
  const box = { top: top + height / (isIos ? 4.5 : 5), left: width / 4.9, width: width / 1.6 };
  return (
    <>
      <Touchable
        {...generateTestID('button-info')}
        accessibilityLabel={NAME}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
      >
        <GreyInfoIcon style={styles.icon} />
      </Touchable>
      {isOpen && (
        <Overlay name={NAME} animationType="none" darkness={0} onClose={close}>
          <TouchArea opacity={1} onPress={close} style={[styles.box, box]}>
            <View style={[styles.arrow, styles.outline, { top: arrowAt - 5 }]} />
            <View style={[styles.arrow, styles.inside, { top: arrowAt - 4 }]} />
            {arrayData.map(({ heading, description }) => (
              <View key={heading} style={styles.item}>
                <Text style={styles.heading}>{heading}</Text>
                <Text style={styles.description}>{description}</Text>
              </View>
            ))}
          </TouchArea>
        </Overlay>
      )}
    </>
  );
}

/**
 * A view without width or height, whose left border is coloured and whose top and bottom borders
 * are transparent, shows as a triangle pointing right. It must be defined before the styles, which
 * call it while the module loads.
 */
const arrow = (size: number, color: string) => ({
  right: -size,
  borderTopWidth: size,
  borderBottomWidth: size,
  borderLeftWidth: size,
  borderLeftColor: color,
});

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  box: {
    position: 'absolute',
    gap: 16,
    padding: 20,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.Grey5,
    backgroundColor: colors.Grey7,
  },
  arrow: { position: 'absolute', borderTopColor: 'transparent', borderBottomColor: 'transparent' },
  outline: arrow(10, colors.Grey5),
  inside: arrow(9, colors.Grey7),
  item: { gap: 4 },
  heading: { ...fonts.IBMPlexSansMedium(10), color: colors.BLACK_COLOR },
  description: { ...fonts.IBMPlexSansRegular(10), lineHeight: 14, color: colors.BLACK_COLOR },
});
