/*
 * Shows a heading that opens and closes the content below it. The open state lives here and flips
 * with each press; the arrow, the announced expanded state and the dividing line follow from it.
 * The parent is not told of a change.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { isAndroid } from '@/platform/logging';
import { ArrowRight } from './icons/ArrowRight';
import { Separator } from './Separator';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

type CollapseViewProps = {
  Heading: string;
  /**
   * A ready element, not a component type. It is unmounted on closing, so state kept inside it is
   * lost and starts afresh at the next opening.
   */
  ChildComponent: ReactNode;
  /** Whether it starts open. */
  isDown?: boolean;
  /** Shows beside the heading that there is something to download. */
  isViewDownload?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export function CollapseView(props: CollapseViewProps) {
  const { Heading, ChildComponent, isDown = false, isViewDownload, containerStyle } = props;
  // `isDown` is only the first value: changing it later neither opens nor closes a mounted view.
  const [isOpen, setIsOpen] = useState(isDown);
  // The dividing line has two sources. Without a download note the closed header carries it and
  // loses it on opening; with the note the header never has it, and a Separator appears above the
  // open content instead.
  return (
    <View style={containerStyle}>
      <Touchable
        {...generateTestID('button-header')}
        accessibilityLabel={isViewDownload ? `${Heading}, ${common.viewDownload}` : Heading}
        aria-expanded={isOpen}
        opacity={0.5}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.header, !isOpen && !isViewDownload && styles.ruled]}
      >
        <Text {...generateTestID(Heading)} style={styles.heading}>
          {Heading}
          {isViewDownload && (
            <Text {...generateTestID(common.viewDownload)} style={styles.note}>
              {'    '}
              {common.viewDownload}
            </Text>
          )}
        </Text>
        <ArrowRight style={{ transform: [{ rotate: isOpen ? '270deg' : '90deg' }] }} />
      </Touchable>
      {isOpen && isViewDownload && <Separator />}
      {isOpen && ChildComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 10,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: 'rgba(0, 0, 0, 0.1)' },
  heading: { ...fonts.IBMPlexSansBold(13), flexShrink: 1, lineHeight: 17, color: colors.SHERPA_BLUE },
  note: {
    ...fonts.IBMPlexSansRegular(12),
    color: colors.SLATE_GRAY,
    fontWeight: isAndroid() ? '100' : undefined,
  },
});
