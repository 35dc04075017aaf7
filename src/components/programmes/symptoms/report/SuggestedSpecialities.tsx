/*
 * Lists specialities as bordered rows of picture and name, with a single button for consulting a
 * doctor below them all. The button passes on no speciality, so the caller decides what the
 * consultation is about.
 */
import { StyleSheet, View } from 'react-native';
import type { SymptomReport } from '@/api/symptoms';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors } from '@/components/ui/theme';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { texts } from './texts';

type SuggestedSpecialitiesProps = {
  /**
   * The caller has to settle a missing list first. An empty one would still draw the button.
   */
  specialities: NonNullable<SymptomReport['specialities']>;
  onConsult: () => void;
};

export const SuggestedSpecialities = ({ specialities, onConsult }: SuggestedSpecialitiesProps) => (
  <>
    {specialities.map(({ name = '', url = '' }, at) => (
      <View key={`${at} ${name}`} style={styles.row}>
        <CachedImage source={{ uri: url }} resizeMode="contain" style={styles.picture} />
        <Text numberOfLines={1} style={[texts.name, styles.name]}>
          {name}
        </Text>
      </View>
    ))}
    <TextButton
      isBoxed
      title={symptomChecker.consultDoctor.toUpperCase()}
      onPress={onConsult}
      style={texts.end}
    />
  </>
);

/**
 * The picture has a fixed box, so the names line up, and the name takes the rest of the row, where
 * it is cut to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.SEPARATOR_LINE,
  },
  picture: { width: 36, height: 36 },
  name: { flex: 1 },
});
