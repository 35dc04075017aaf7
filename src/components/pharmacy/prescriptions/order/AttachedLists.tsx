/*
 * Shows the prescriptions of an order in two groups, files first and health records after them,
 * each under a label that appears only when its group has entries. The lists belong to the parent:
 * a removal is reported with the id of the entry, and its card goes once the parent passes a
 * shorter list. The one thing kept here is the file that is open for preview.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { PrescriptionPreview } from '../../cart/prescriptions/PrescriptionPreview';
import { EPrescriptionCard } from '../choose/EPrescriptionCard';
import { FileCard } from '../choose/FileCard';
import type { AttachedFile, AttachedRecord } from './model';

type AttachedListsProps = {
  files: readonly AttachedFile[];
  records: readonly AttachedRecord[];
  onRemoveFile: (id: string) => void;
  onRemoveRecord: (id: string) => void;
};

/** The prescriptions of an order, each of which can be taken out. */
export function AttachedLists({ files, records, onRemoveFile, onRemoveRecord }: AttachedListsProps) {
  // The file whose preview is open, undefined when there is none. Only a file with isStored gets
  // an onOpen, so no other can land here.
  const [opened, setOpened] = useState<AttachedFile>();
  return (
    <>
      {files.length > 0 && <Text style={styles.label}>Physical Prescriptions</Text>}
      {files.map((file) => (
        <FileCard
          key={file.id}
          name={file.name}
          lines={1}
          isPdf={file.isPdf}
          picture={file.picture}
          onOpen={file.isStored ? () => setOpened(file) : undefined}
          onRemove={() => onRemoveFile(file.id)}
        >
          {file.isStored && <Text style={styles.state}>Uploaded</Text>}
        </FileCard>
      ))}
      {records.length > 0 && <Text style={styles.label}>Prescriptions From Health Records</Text>}
      {records.map(({ id, ...record }) => (
        <EPrescriptionCard key={id} {...record} actionType="removal" onRemove={() => onRemoveRecord(id)} />
      ))}
      {opened && (
        <PrescriptionPreview
          row={{ url: opened.picture, isPdf: opened.isPdf }}
          onClose={() => setOpened(undefined)}
          ignoresBackKey
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  state: { ...fonts.IBMPlexSansMedium(12), color: colors.APP_GREEN },
});
