/*
 * A narrow tile with a picture in a frame and a name below it. An icon holds the place of the
 * picture until the image reports that it has loaded, and it stays if there is no image or loading
 * does not succeed.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type MedSearchSectionProductViewProps = {
  title: string;
  /**
   * May be left out or empty; both give the icon alone. The double negation in the markup keeps an
   * empty string from being rendered outside a Text, which React Native does not allow.
   */
  image?: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A product that the user has looked at or ordered before. */
export function MedSearchSectionProductView(props: MedSearchSectionProductViewProps) {
  const { title, image } = props;
  // Goes from false to true once and is not set back when the image changes. A list should
  // therefore key its tiles by product, so that another product starts with a fresh state.
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <Touchable
      {...generateTestID('button-header')}
      accessibilityLabel={title}
      onPress={props.onPress}
      style={[styles.tile, props.containerStyle]}
    >
      <View style={styles.frame}>
        {!isLoaded && <MedicineIcon style={styles.icon} />}
        {!!image && (
          <CachedImage
            source={{ uri: image }}
            resizeMode="contain"
            onLoad={() => setIsLoaded(true)}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <Text numberOfLines={3} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 6, width: 50, marginRight: 20, marginBottom: 10 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    width: 50,
    height: 50,
    borderWidth: 0.5,
    borderRadius: 10,
    borderColor: 'rgba(2, 71, 91, 0.3)',
  },
  icon: { width: 30, height: 30, resizeMode: 'contain' },
  title: { ...fonts.IBMPlexSansRegular(10), lineHeight: 13, textAlign: 'center', color: colors.LIGHT_BLUE },
});
