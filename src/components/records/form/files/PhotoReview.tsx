/*
 * Draws a layer with one photo, a title and a line of advice, and leaves every decision to its
 * caller. It keeps no state: the photo becomes an image address through `pictureOf`, and each way
 * out is a callback. The back arrow and the icon on the right both call `onRemove`, while the
 * layer's own close request calls `onClose`, so leaving by the arrow and closing the layer end
 * differently.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Header } from '@/components/ui/Header';
import { Remove } from '@/components/ui/icons/Remove';
import { SafeAreaView } from '@/components/ui/SafeAreaView';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { AttachedFile } from '../../files';
import { pictureOf } from './picture';

/**
 * A photo without an `id` is shown from its own content, so it can be reviewed before it has a
 * stored address.
 */
type PhotoReviewProps = PropsWithChildren<{
  photo: AttachedFile;
  title: string;
  advice: string;
  onRemove: () => void;
  /** Called when the user closes the review without a choice: the photo is kept. */
  onClose: () => void;
}>;

/** Shows the photo that was just taken: what cannot be read helps no doctor. The ways on stand below it. */
export const PhotoReview = ({ photo, title, advice, onRemove, onClose, children }: PhotoReviewProps) => (
  <TopLayer aria-label={title} animationType="fade" onRequestClose={onClose}>
    <SafeAreaView style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={onRemove}
        title={title}
        rightComponent={
          <Touchable
            {...generateTestID('button-removePhoto')}
            accessibilityLabel="Remove photo"
            onPress={onRemove}
          >
            <Remove />
          </Touchable>
        }
      />
      <ScrollView contentContainerStyle={styles.body}>
        <Text style={styles.advice}>{advice}</Text>
        <View style={styles.card}>
          <CachedImage
            source={{ uri: pictureOf(photo) }}
            resizeMode="contain"
            accessibilityLabel="Your photo"
            style={StyleSheet.absoluteFill}
          />
        </View>
        {children}
      </ScrollView>
    </SafeAreaView>
  </TopLayer>
);

/**
 * The image fills its card absolutely and so gives it no height: without the fixed 350 there would
 * be no room for the picture.
 */
const styles = StyleSheet.create({
  body: { padding: 20, gap: 20 },
  advice: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE, textAlign: 'center' },
  card: { ...viewStyles.cardViewStyle, height: 350, overflow: 'hidden' },
});
