/*
 * Shows a picture in a square box, with an icon at half the box's size until the picture has
 * loaded, or for good if `uri` is empty.
 */
import { useState, type ComponentType } from 'react';
import { StyleSheet, View, type ImageStyle } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';

type ItemPictureProps = {
  uri: string;
  size: number;
  /** Shown until there is a picture. */
  Icon: ComponentType<{ style?: ImageStyle }>;
};

export function ItemPicture({ uri, size, Icon }: ItemPictureProps) {
  // Holds the address that loaded, not a flag, so a changed `uri` brings the icon back until the
  // new picture loads.
  const [loaded, setLoaded] = useState('');
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      {(!uri || loaded !== uri) && <Icon style={{ width: size / 2, height: size / 2 }} />}
      {!!uri && (
        <CachedImage
          source={{ uri }}
          resizeMode="contain"
          onLoad={() => setLoaded(uri)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
