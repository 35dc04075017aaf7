import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { CachedImage } from '@/components/ui/CachedImage';
import { CrossYellow } from '@/components/ui/icons/CrossYellow';
import { FileBig } from '@/components/ui/icons/FileBig';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { RemoveButton } from '@/components/ui/RemoveButton';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type PhysicalPrescriptionCardProps = {
  item: PickedFile;
  /** The place of the file in its list. */
  i: number;
  arrayLength: number;
  /** Shows a tick in place of the remove button, as the file is attached for good. */
  showTick?: boolean;
  onRemove?: () => void;
};

/** A photo or document that goes with an order. */
export function PhysicalPrescriptionCard(props: PhysicalPrescriptionCardProps) {
  const { item, i, arrayLength, showTick, onRemove } = props;
  return (
    <View style={[styles.card, i === 0 && styles.first, i + 1 === arrayLength && styles.last]}>
      {item.fileType === 'pdf' ? (
        <FileBig style={styles.picture} />
      ) : (
        <CachedImage
          source={{ uri: `data:image/jpeg;base64,${item.base64}` }}
          resizeMode="cover"
          style={styles.picture}
        />
      )}
      <Text numberOfLines={1} style={styles.title}>
        {item.title}
      </Text>
      {showTick ? (
        <GreenTickIcon style={styles.mark} />
      ) : (
        <RemoveButton
          {...generateTestID('button-removePrescription')}
          accessibilityLabel={`Remove ${item.title}`}
          onPress={onRemove}
          style={styles.remove}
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
    height: 56,
    marginVertical: 4,
    paddingLeft: 12,
    paddingRight: 8,
  },
  first: { marginTop: 16 },
  last: { marginBottom: 16 },
  picture: { width: 30, height: 30, borderRadius: 5 },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
  remove: { width: 40, alignItems: 'center' },
  mark: { width: 22, height: 22, resizeMode: 'contain' },
});
