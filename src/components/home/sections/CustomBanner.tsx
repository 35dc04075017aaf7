import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

const HEIGHT_TO_WIDTH = 0.513;

type CustomBannerProps = {
  imageUrl: string;
  /** Says what a tap does to those who do not see the picture. */
  label: string;
  onPress: () => void;
};

/** A picture to tap, as wide as the page. One that cannot be had leaves no gap. */
export const CustomBanner = memo(function CustomBanner({ imageUrl, label, onPress }: CustomBannerProps) {
  const width = useWindowDimensions().width - 36;
  const [missing, setMissing] = useState<string>();
  if (!imageUrl || missing === imageUrl) return null;
  return (
    <Touchable
      {...generateTestID('button-customBanner')}
      accessibilityLabel={label}
      opacity={0.7}
      onPress={onPress}
      style={[styles.banner, { width, height: width * HEIGHT_TO_WIDTH }]}
    >
      <CachedImage
        source={{ uri: imageUrl }}
        resizeMode="contain"
        onError={() => setMissing(imageUrl)}
        style={StyleSheet.absoluteFill}
      />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  banner: {
    alignSelf: 'center',
    overflow: 'hidden',
    marginTop: 12,
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: colors.WHITE,
  },
});
