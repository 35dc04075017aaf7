/*
 * Shows one file the user has sent as a tile, an icon for a PDF and a picture otherwise, and opens
 * a viewer on a tap. The address is checked first, and one that fails the check appears as plain
 * text.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { PDFDOCIcon } from '@/components/ui/icons/PDFDOCIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { generateTestID } from '@/helpers/testId';
import { FileViewer } from './FileViewer';
import { isPdf } from './model';

/** A file that the user has sent, small; a tap opens it. */
export function SentFile({ address }: { address: string }) {
  // React needs the same hooks on each render, so the state has to come before the early return.
  const [isOpen, setIsOpen] = useState(false);
  // A file that does not lie with the operator is only named, neither fetched nor opened.
  if (!mayOpenAddress(address)) return <Text style={styles.name}>{address}</Text>;
  // isPdf looks for .pdf anywhere in the address and ignores case, so bill.PDF?v=2 gets the icon.
  // The viewer is mounted only while open, so each opening starts it anew.
  return (
    <>
      <Touchable
        {...generateTestID('button-sentFile')}
        accessibilityLabel={isPdf(address) ? 'Open document' : 'Open image'}
        onPress={() => setIsOpen(true)}
        style={styles.file}
      >
        {isPdf(address) ? (
          <PDFDOCIcon resizeMode="contain" style={styles.icon} />
        ) : (
          <CachedImage source={{ uri: address }} resizeMode="contain" style={styles.picture} />
        )}
      </Touchable>
      {isOpen && <FileViewer address={address} onClose={() => setIsOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  file: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 120,
    height: 120,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.BUBBLE_GREEN,
  },
  picture: { width: '100%', height: '100%' },
  icon: { width: 56, height: 56 },
  name: { ...fonts.IBMPlexSansRegular(12), color: colors.SHERPA_BLUE },
});
