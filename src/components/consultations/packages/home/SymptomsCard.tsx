/*
 * Draws a grid of symptom tiles with a button beneath it. The tiles and the button's title come
 * from the metadata of the section, and the list is cut by maxCount before it is drawn. Tiles and
 * button share one handler, which tells the parent, posts the analytics event and then opens the
 * web page. The handler takes no argument, so neither the event nor the page learns which tile was
 * pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { consultation } from '@/config/strings/consultations';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import { getAge } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { aboutHome } from '../../doctors/search/events';
import { useReader } from '@/components/shared/booking/useReader';
import type { Section } from '../../home/types';

type SymptomsCardProps = { data: Section; maxCount?: number | null; onItemClick?: () => void };

/** Common complaints. All lead to the start of the symptom checker. */
export function SymptomsCard({ data, maxCount, onItemClick }: SymptomsCardProps) {
  const navigation = useNavigation<Navigation>();
  const reader = useReader();
  // A section without metadata gives undefined for both: the grid is then empty and the button
  // falls back to the findDoctor text, as it also does for an empty title.
  const { symptoms, button_title } = data.metadata ?? {};
  const shown = dataToRenderWithMaxCount(symptoms ?? [], maxCount);

  function open() {
    onItemClick?.();
    // Posted before the page changes. The patient may be missing here, so the date of birth is
    // read with ?. and getAge has to take undefined.
    postCleverTapEvent(CleverTapEventName.TRACK_SYMPTOMS, {
      ...aboutPatient(reader.patient, reader.family, getAge(reader.patient?.dateOfBirth)),
      ...aboutHome(reader),
      'Orvana User': reader.isMember,
    });
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.SYMPTOM_CHECKER,
      isAskVelora: true,
    });
  }

  // The filler counts what is shown, not what the section holds: with 5 tiles 5 % 3 is 2, so it
  // takes the third place of the last row. Without it space-between would push those two tiles to
  // the outer edges.
  return (
    <View style={styles.card}>
      <View style={styles.grid}>
        {shown.map(({ title, image }, index) => (
          <Touchable
            key={index}
            {...generateTestID('button-symptom')}
            accessibilityLabel={title ?? ''}
            opacity={0.5}
            onPress={open}
            style={styles.tile}
          >
            <CachedImage source={{ uri: image ?? '' }} resizeMode="contain" style={styles.picture} />
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          </Touchable>
        ))}
        {/* Keeps two in the last row below the first two columns. */}
        {shown.length % 3 === 2 && <View style={styles.gap} />}
      </View>
      <Button title={button_title || consultation.findDoctor} onPress={open} style={styles.button} />
    </View>
  );
}

/**
 * The limit of 32% lets three tiles stand side by side where 100 each is too wide: in a grid of
 * 288 each gets about 92. Keep the widths of gap and tile equal, or the last row no longer lines
 * up.
 */
const styles = StyleSheet.create({
  card: { gap: 16, marginHorizontal: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  button: { height: 44 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 100,
    maxWidth: '32%',
    height: 100,
    padding: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  gap: { width: 100, maxWidth: '32%' },
  picture: { width: 38, height: 38 },
  title: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, textAlign: 'center', color: colors.LIGHT_BLUE },
});
