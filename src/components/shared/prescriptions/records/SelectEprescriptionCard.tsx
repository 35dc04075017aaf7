/*
 * Draws a record as a small tile with its page or picture, a tick, a heading and a date. It holds
 * no state: the caller says whether it is selected and what a tap and a long press do. An icon
 * lies under the thumbnail and is seen until that covers it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { CheckedIcon } from '@/components/ui/icons/CheckedIcon';
import { PDFDOCIcon } from '@/components/ui/icons/PDFDOCIcon';
import { PrescriptionIcon } from '@/components/ui/icons/PrescriptionIcon';
import { UnCheck } from '@/components/ui/icons/UnCheck';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { Pdf } from '@/platform/pdf';
import { generateTestID } from '@/helpers/testId';

type SelectEprescriptionCardProps = {
  selected: boolean;
  isPdf: boolean;
  url: string;
  heading: string;
  /**
   * May be empty; the spoken label then leaves it out, with no stray comma.
   */
  date: string;
  onPressCard: () => void;
  /**
   * Serves the long press and also the accessibility action, which gives users of a screen reader
   * a way to the preview.
   */
  onLongPressCard?: () => void;
};

/** One record, to be chosen with a tap and looked at with a long press. */
export function SelectEprescriptionCard(props: SelectEprescriptionCardProps) {
  const { selected, isPdf, url, heading, date } = props;
  const { width } = useWindowDimensions();
  // Later children are drawn over earlier ones, so the icon comes first and the tick last. At a
  // window width of 350 the tile is 100 high for a PDF and about 106 for a picture.
  // `pointerEvents` lets touches pass through the page to the card; otherwise the document view
  // could take them.
  return (
    <Touchable
      {...generateTestID('button-pdf')}
      role="checkbox"
      aria-checked={selected}
      accessibilityLabel={[heading, date].filter(Boolean).join(', ')}
      accessibilityActions={[{ name: 'longpress', label: 'Preview' }]}
      onAccessibilityAction={props.onLongPressCard}
      onPress={props.onPressCard}
      onLongPress={props.onLongPressCard}
      style={styles.card}
    >
      <View style={[styles.picture, { height: width / (isPdf ? 3.5 : 3.3) }]}>
        {isPdf ? <PDFDOCIcon /> : <PrescriptionIcon />}
        {isPdf ? (
          <View aria-hidden pointerEvents="none" style={styles.page}>
            <Pdf url={url} width={width / 4} page={1} />
          </View>
        ) : (
          <CachedImage source={{ uri: url }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        )}
        {isPdf && <Text style={styles.badge}>PDF</Text>}
        <View style={styles.tick}>{selected ? <CheckedIcon /> : <UnCheck />}</View>
      </View>
      <Text numberOfLines={1} style={styles.heading}>
        {heading}
      </Text>
      <Text style={styles.date}>{date}</Text>
    </Touchable>
  );
}

/**
 * Three cards of 30% and two gaps of 5% in the grid of the section make up 100%, so a wider card
 * would leave two in a row. `overflow` cuts the page, which hangs from the top edge, to the
 * rounded tile.
 */
const styles = StyleSheet.create({
  card: { width: '30%' },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  page: { position: 'absolute', top: 0 },
  badge: {
    ...fonts.IBMPlexSansSemiBold(9),
    position: 'absolute',
    top: 6,
    left: 6,
    borderRadius: 4,
    overflow: 'hidden',
    paddingHorizontal: 5,
    paddingVertical: 2,
    color: colors.WHITE,
    backgroundColor: colors.GRAY,
  },
  tick: { position: 'absolute', top: 4, right: 4 },
  heading: { ...fonts.IBMPlexSansMedium(12), marginTop: 6, color: colors.SHERPA_BLUE },
  date: { ...fonts.IBMPlexSansMedium(11), color: colors.TEXT_LIGHT_BLUE },
});
