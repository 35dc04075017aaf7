/*
 * Shows the main dialog for uploading a prescription: a close button above a box with a heading,
 * the option cards, numbered instructions and terms. Properties decide which of these parts
 * appear, and all of its own properties are handed on to the cards, which pick out theirs. The box
 * holds no state, so visibility and progress are the parent's to manage.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { generateTestID } from '@/helpers/testId';
import { OptionCards, type OptionCardsProps } from './OptionCards';
import { OrderSteps } from './OrderSteps';

export type UploadBoxProps = OptionCardsProps & {
  /**
   * Also names the overlay; if it is missing or empty, the heading bar is left out and the overlay
   * is called "Upload a prescription".
   */
  heading?: string;
  instructionHeading?: string;
  /**
   * Each text is used as a React key, so the same instruction must not occur twice.
   */
  instructions?: readonly string[];
  /** Instructions for photos of returned goods have no line above them and no numbers. */
  isOfReturn?: boolean;
  /**
   * The terms are shown unless this is set.
   */
  hideTAndCs?: boolean;
  /**
   * Puts the steps of an order above the cards.
   */
  isUploadFlow: boolean;
  isBusy: boolean;
  onClose?: () => void;
  /**
   * Drawn inside the overlay but after the column and outside the box, so that a further sheet is
   * not clipped by the box or scrolled with its content.
   */
  children?: ReactNode;
};

const TERMS =
  '* Our pharmacist will dispense medicines only if the prescription is valid & it meets all government regulations.';

/** The options, with what is to be heeded. */
export function UploadBox(props: UploadBoxProps) {
  // An empty list drops the whole section, including instructionHeading and the space above it.
  // For returns the spacing stays, but the separator and the numbers are left out.
  const { heading, instructions = [], isOfReturn } = props;
  // The box gets a fixed share of the window's height, 711 of 800 for example, and longer content
  // scrolls within it. The hook renders anew when the window changes its size, so the share stays
  // right after a rotation.
  const { height } = useWindowDimensions();
  const { top } = useWindowEdges();
  return (
    <Overlay darkness={0.8} name={heading || 'Upload a prescription'} ignoresTaps onClose={props.onClose}>
      <View style={[styles.column, { paddingTop: top }]}>
        <Touchable
          {...generateTestID('button-crossUpload')}
          accessibilityLabel="Close"
          onPress={props.onClose}
          style={styles.close}
        >
          <CrossPopup />
        </Touchable>
        <View style={[styles.box, { height: 0.8888 * height }]}>
          {!!heading && (
            <Text role="heading" aria-level={2} style={styles.heading}>
              {heading}
            </Text>
          )}
          <ScrollView bounces={false} contentContainerStyle={styles.body}>
            {props.isUploadFlow && <OrderSteps />}
            <OptionCards {...props} />
            {instructions.length > 0 && (
              <Fragment>
                <View style={styles.line}>{!isOfReturn && <Separator />}</View>
                <Text style={styles.title}>{props.instructionHeading}</Text>
                {instructions.map((text, index) => (
                  <Text key={text} style={styles.text}>
                    {isOfReturn ? text : `${index + 1}. ${text}`}
                  </Text>
                ))}
              </Fragment>
            )}
            {!props.hideTAndCs && (
              <Fragment>
                <Separator style={styles.line} />
                <Text style={styles.text}>{TERMS}</Text>
              </Fragment>
            )}
          </ScrollView>
          <Spinner visible={props.isBusy} backgroundColor="transparent" />
        </View>
      </View>
      {props.children}
    </Overlay>
  );
}

/**
 * The column takes 88.88% of the width but at most 480: about 320 in a window 360 wide, and 480
 * instead of 889 in one 1000 wide.
 */
const styles = StyleSheet.create({
  column: { gap: 8, width: '88.88%', maxWidth: 480 },
  close: { alignSelf: 'flex-end' },
  box: { overflow: 'hidden', borderRadius: 10, backgroundColor: colors.CARD_BG },
  heading: {
    ...fonts.IBMPlexSansSemiBold(16),
    padding: 18,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE,
    textAlign: 'center',
  },
  body: { padding: 20 },
  line: { marginVertical: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(14), marginBottom: 8, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, marginBottom: 6, color: colors.SHERPA_BLUE },
});
