import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { CrossYellow } from '@/components/ui/icons/CrossYellow';
import { FileBig } from '@/components/ui/icons/FileBig';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { RemoveButton } from '@/components/ui/RemoveButton';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { isPdf, nameOfFile, type CartPrescription } from './model';

export type UploadedPrescriptionCardProps = {
  item: CartPrescription;
  onRemove: () => void;
  /** Shows a tick in place of the remove button. */
  showTick?: boolean;
};

/** A photo or document. */
export function UploadedPrescriptionCard({ item, onRemove, showTick }: UploadedPrescriptionCardProps) {
  const name = nameOfFile(item);
  return (
    <View style={styles.card}>
      {isPdf(item) ? (
        <FileBig style={styles.picture} />
      ) : (
        <CachedImage source={{ uri: item.fileUrl ?? '' }} resizeMode="cover" style={styles.picture} />
      )}
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {showTick ? (
        <GreenTickIcon style={styles.mark} />
      ) : (
        <RemoveButton
          {...generateTestID('button-removePrescription')}
          accessibilityLabel={`Remove ${name}`}
          onPress={onRemove}
        >
          <CrossYellow style={styles.mark} />
        </RemoveButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  picture: { width: 30, height: 40, borderRadius: 4 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
  mark: { width: 22, height: 22, resizeMode: 'contain' },
});
