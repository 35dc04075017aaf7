/*
 * Draws one speciality as a pressable row that ends in an arrow, for the list shown when no search
 * is on. Picture, description and symptoms take up room just when they are there, and the
 * accessibility label leaves out the same missing texts. The press is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { capitalised, type Speciality } from './model';

type SpecialityRowProps = { speciality: Speciality; onPress: () => void };

export function SpecialityRow({ speciality, onPress }: SpecialityRowProps) {
  const { name, image, shortDescription } = speciality;
  // Worked out once, so that the row and its label use the same text.
  const symptoms = capitalised(speciality.symptoms);
  return (
    <Touchable
      {...generateTestID(`button-${name}`)}
      accessibilityLabel={[name, shortDescription, symptoms].filter(Boolean).join('. ')}
      onPress={onPress}
      style={styles.row}
    >
      {!!image && <CachedImage source={{ uri: image }} resizeMode="contain" style={styles.picture} />}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {!!shortDescription && (
          <Text numberOfLines={2} style={styles.description}>
            {shortDescription}
          </Text>
        )}
        {!!symptoms && (
          <Text numberOfLines={1} style={styles.symptoms}>
            {symptoms}
          </Text>
        )}
      </View>
      <ArrowRight />
    </Touchable>
  );
}

/**
 * A row brings its own side margins and a gap of 8 below, so the list around it adds none between
 * rows. The last row has that gap too; with the 8 of rowsEnd in ConsultSearchedResults the list
 * ends in 16.
 */
const styles = StyleSheet.create({
  row: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    marginBottom: 8,
    padding: 12,
    shadowOpacity: 0.15,
  },
  picture: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(15), color: colors.SHERPA_BLUE },
  description: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  symptoms: { ...fonts.IBMPlexSansRegular(13), color: colors.SHADE_GREY },
});
