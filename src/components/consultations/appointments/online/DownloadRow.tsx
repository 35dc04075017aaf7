/*
 * Draws one pressable row with a title and a view or download label, and leaves the fetching to
 * its caller.
 */
import { StyleSheet } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { PDFDOCIcon } from '@/components/ui/icons/PDFDOCIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

type DownloadRowProps = {
  /**
   * Also becomes part of the test ID, so rewording a title changes the ID that tests look for.
   */
  title: string;
  /**
   * While true the row is dimmed, announced as busy and deaf to presses, which prevents a second
   * download meanwhile.
   */
  isBusy: boolean;
  /** Draws the document before its title, and an arrow at the end. */
  hasIcon?: boolean;
  onPress: () => void;
};

/** A document that can be fetched. */
export const DownloadRow = ({ title, isBusy, hasIcon, onPress }: DownloadRowProps) => (
  <Touchable
    {...generateTestID(`button-${title}`)}
    accessibilityLabel={`${title} ${common.viewDownload}`}
    aria-busy={isBusy}
    disabled={isBusy}
    onPress={onPress}
    style={[styles.row, isBusy && viewStyles.disabled]}
  >
    {hasIcon && <PDFDOCIcon />}
    <Text style={styles.title}>{title}</Text>
    <Text style={viewStyles.yellowTextStyle}>{common.viewDownload}</Text>
    {hasIcon && <ArrowRight />}
  </Touchable>
);

/**
 * The title takes the spare width but keeps at least 85; when less is left, the label wraps and
 * sits at the right.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    minHeight: 44,
  },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, minWidth: 85, color: colors.SHERPA_BLUE },
});
