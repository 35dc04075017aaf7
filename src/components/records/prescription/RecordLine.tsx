/*
 * Draws the row that heads a record: a portrait, the doctor's name above the source, and the day.
 * `RecordLine` reads these from the content and leaves the choice of picture to `Portrait`.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { ConsultationYellow } from '@/components/ui/icons/ConsultationYellow';
import { ConsultRxRed } from '@/components/ui/icons/ConsultRxRed';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { dayText } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import type { contentOf } from '../consults/model';

/** From whom a prescription is, and of which day. */
export function RecordLine({ content }: { content: ReturnType<typeof contentOf> }) {
  const { source, doctorPhotoUrl, doctorName, date } = content;
  // Without a date the day is an empty text, so no missing value reaches the date helpers.
  const day = date ? dayText(storedDayRead(date)) : '';
  return (
    <View style={styles.row}>
      <Portrait isOwn={source === 'Self Upload'} photo={doctorPhotoUrl} />
      <View style={styles.texts}>
        {!!doctorName && (
          <Text numberOfLines={1} style={styles.name}>
            {doctorName}
          </Text>
        )}
        {!!source && <Text style={styles.small}>{source}</Text>}
      </View>
      <Text style={styles.small}>{day}</Text>
    </View>
  );
}

function Portrait({ isOwn, photo }: { isOwn: boolean; photo?: string | null }) {
  // Comes first, so a record the patient has uploaded gets this icon even if it carries a doctor's
  // photo.
  if (isOwn) return <ConsultRxRed size="sm" />;
  if (photo) return <CachedImage source={{ uri: photo }} style={styles.photo} />;
  // Reached when the photo is null, undefined or an empty text.
  return <ConsultationYellow size="sm" />;
}

/**
 * `texts` takes the free width and so pushes the day to the right edge. The photo's radius of 15
 * is half its side of 30, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 14,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  photo: { width: 30, height: 30, borderRadius: 15 },
  texts: { flex: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  small: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
});
