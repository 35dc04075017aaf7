import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { CachedImage } from '@/components/ui/CachedImage';
import { PDFDOCIcon } from '@/components/ui/icons/PDFDOCIcon';
import { RenderPdfOverlay } from '@/components/ui/RenderPdfOverlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { generateTestID } from '@/helpers/testId';
import { isPdf } from './model';

/** A file that the user has sent, small; a tap opens it. */
export function SentFile({ address }: { address: string }) {
  const navigation = useNavigation<Navigation>();
  const [isOpen, setIsOpen] = useState(false);
  // A file that does not lie with the operator is only named, neither fetched nor opened.
  if (!mayOpenAddress(address)) return <Text style={styles.name}>{address}</Text>;
  if (!isPdf(address))
    return (
      <Touchable
        {...generateTestID('button-sentImage')}
        accessibilityLabel="Open image"
        onPress={() =>
          navigation.navigate(AppRoutes.ImageSliderScreen, { images: [address], heading: 'Image' })
        }
        style={styles.file}
      >
        <CachedImage source={{ uri: address }} resizeMode="contain" style={styles.picture} />
      </Touchable>
    );
  return (
    <>
      <Touchable
        {...generateTestID('button-sentPdf')}
        accessibilityLabel="Open document"
        onPress={() => setIsOpen(true)}
        style={styles.file}
      >
        <PDFDOCIcon resizeMode="contain" style={styles.icon} />
      </Touchable>
      {isOpen && <RenderPdfOverlay uri={address} title="Document.pdf" onClose={() => setIsOpen(false)} />}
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
