/*
 * Shows a product's thumbnail in a square box, with an icon in its place until the image has
 * loaded. The only state is the url that loaded last, and comparing it with the current url
 * decides whether the icon is drawn. The prescription mark lies in the top right corner over
 * either of them, unless the caller switches it off.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { MedicineRxIcon } from '@/components/ui/icons/MedicineRxIcon';
import { PrescriptionRequiredIcon } from '@/components/ui/icons/PrescriptionRequiredIcon';
import { productsThumbnailUrl } from '@/helpers/pharmacy/images';
import type { Product } from './model';

type ProductPictureProps = {
  product: Pick<Product, 'picture' | 'needsPrescription'>;
  size?: number;
  /** Medicines on prescription get no "Rx" beside the picture. */
  isUnmarked?: boolean;
  /** The sign, where it is the same for all kinds. */
  Icon?: typeof MedicineIcon;
};

/** The product, or a sign for its kind until there is a picture. */
export function ProductPicture({ product, size = 80, isUnmarked, ...props }: ProductPictureProps) {
  const { picture, needsPrescription } = product;
  // An Icon from the caller replaces both signs; the default depends on the product, so it is
  // chosen after that has been read.
  const { Icon = needsPrescription ? MedicineRxIcon : MedicineIcon } = props;
  const uri = picture ? productsThumbnailUrl(picture) : '';
  // A url instead of a flag: when another picture is passed in, the old url no longer matches and
  // the icon returns without a reset. If loading fails, nothing is set and the icon stays.
  const [loaded, setLoaded] = useState('');
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      {(!uri || loaded !== uri) && <Icon style={styles.icon} />}
      {!!uri && (
        <CachedImage
          source={{ uri }}
          resizeMode="contain"
          onLoad={() => setLoaded(uri)}
          style={StyleSheet.absoluteFill}
        />
      )}
      {needsPrescription && !isUnmarked && <PrescriptionRequiredIcon style={styles.mark} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: 40, height: 40, resizeMode: 'contain' },
  mark: { position: 'absolute', top: 0, right: 0, width: 15, height: 15 },
});
