import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { CrossYellow } from '@/components/ui/icons/CrossYellow';
import { FileBig } from '@/components/ui/icons/FileBig';
import { readable } from '@/components/ui/readable';
import { RemoveButton } from '@/components/ui/RemoveButton';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { PrescriptionPreview } from '../../cart/prescriptions/PrescriptionPreview';
import { EPrescriptionCard } from '../choose/EPrescriptionCard';
import type { AttachedFile, AttachedRecord } from './model';

type AttachedListsProps = {
  files: readonly AttachedFile[];
  records: readonly AttachedRecord[];
  onRemoveFile: (id: string) => void;
  onRemoveRecord: (id: string) => void;
};

/** The prescriptions of an order, each of which can be taken out. */
export function AttachedLists({ files, records, onRemoveFile, onRemoveRecord }: AttachedListsProps) {
  const [opened, setOpened] = useState<AttachedFile>();
  return (
    <>
      {files.length > 0 && <Text style={styles.label}>Physical Prescriptions</Text>}
      {files.map((file) => (
        <FileRow
          key={file.id}
          file={file}
          onOpen={() => setOpened(file)}
          onRemove={() => onRemoveFile(file.id)}
        />
      ))}
      {records.length > 0 && <Text style={styles.label}>Prescriptions From Health Records</Text>}
      {records.map(({ id, ...record }) => (
        <EPrescriptionCard key={id} {...record} actionType="removal" onRemove={() => onRemoveRecord(id)} />
      ))}
      {opened && (
        <PrescriptionPreview
          row={{ url: opened.picture, isPdf: opened.isPdf }}
          onClose={() => setOpened(undefined)}
        />
      )}
    </>
  );
}

type FileRowProps = { file: AttachedFile; onOpen: () => void; onRemove: () => void };

function FileRow({ file, onOpen, onRemove }: FileRowProps) {
  const picture = file.isPdf ? (
    <FileBig style={styles.picture} />
  ) : (
    <CachedImage source={{ uri: file.picture }} resizeMode="cover" style={styles.picture} />
  );
  return (
    <View style={styles.card}>
      {file.isStored ? (
        <Touchable
          {...generateTestID('button-openPrescription')}
          accessibilityLabel={`Open ${file.name}`}
          onPress={onOpen}
        >
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      <Text numberOfLines={2} style={styles.name}>
        {file.name}
      </Text>
      {file.isStored && <Text style={styles.state}>Uploaded</Text>}
      <RemoveButton
        {...generateTestID('button-removePrescription')}
        accessibilityLabel={`Remove ${file.name}`}
        onPress={onRemove}
      >
        <CrossYellow style={styles.mark} />
      </RemoveButton>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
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
  state: { ...fonts.IBMPlexSansMedium(12), color: readable.green },
  mark: { width: 22, height: 22, resizeMode: 'contain' },
});
