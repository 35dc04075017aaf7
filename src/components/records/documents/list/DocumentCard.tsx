/*
 * Draws one document as a card that can be pressed: a preview of its first page, then its name,
 * type and day. A PDF is rendered by Pdf, and any other file is treated as an image. The preview
 * is hidden from screen readers, which get a label joined from the name, type and day instead,
 * with empty parts left out.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { dateFormatterDDMM } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { Pdf } from '@/platform/pdf';
import type { ClinicalDocument } from '../documents';
import { typeLabel } from '../types';

type DocumentCardProps = { document: ClinicalDocument; onPress: () => void };

/** A document by its first page. */
export function DocumentCard({ document, onPress }: DocumentCardProps) {
  const { documentName, fileType, createddate, fileInfoList } = document;
  // The PDF page is sized from the window: at a width of 360 it is drawn 360 / 2 - 28 = 152 wide.
  const { width } = useWindowDimensions();
  // A missing list and an empty one both leave first undefined, hence the optional access below.
  const [first] = fileInfoList ?? [];
  // Without a URL no Pdf is drawn at all. The URL is also the key of Pdf, so another URL mounts a
  // new viewer.
  const url = first?.file_Url ?? '';
  const type = typeLabel(fileType ?? '');
  const day = dateFormatterDDMM(Number(createddate), 'DD MMM');
  return (
    <Touchable
      {...generateTestID('button-clinicalDocument')}
      accessibilityLabel={[documentName, type, day].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.card}
    >
      <View aria-hidden style={styles.page}>
        {first?.mimeType === 'application/pdf' ? (
          !!url && <Pdf key={url} url={url} width={width / 2 - 28} page={1} />
        ) : (
          <CachedImage source={{ uri: url }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        )}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {documentName}
      </Text>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={[styles.fact, styles.type]}>
          {type}
        </Text>
        <Text style={styles.fact}>{day}</Text>
      </View>
    </Touchable>
  );
}

/**
 * The page cuts off whatever is higher than 120 and takes no touches itself, so a press on the
 * preview counts as a press on the card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, width: '47%', padding: 8, gap: 4 },
  page: {
    height: 120,
    overflow: 'hidden',
    borderRadius: 5,
    backgroundColor: colors.DEFAULT_BACKGROUND_COLOR,
    pointerEvents: 'none',
  },
  name: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  facts: { flexDirection: 'row', gap: 8 },
  fact: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  type: { flex: 1 },
});
