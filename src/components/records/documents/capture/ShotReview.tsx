/*
 * Lays one photo over the whole screen and asks for a decision about it. It keeps no state: the
 * tick calls onKeep, while the back arrow and the bin both call onDrop. A request of the system to
 * close the layer, such as the back button on Android, goes to onClose instead and so does not
 * drop the photo. Hiding the layer after any of these is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Header } from '@/components/ui/Header';
import { DeleteBlue } from '@/components/ui/icons/DeleteBlue';
import { GreenCircleTick } from '@/components/ui/icons/GreenCircleTick';
import { SafeAreaView } from '@/components/ui/SafeAreaView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { AttachedFile } from '../../files';
import { pictureOf } from '../../form/files/picture';

type ShotReviewProps = {
  /**
   * The picture is drawn from what pictureOf finds for this file.
   */
  shot: AttachedFile;
  onKeep: () => void;
  /**
   * Reached from two places in the header, so it has to suit both going back and removing.
   */
  onDrop: () => void;
  /** The photo stays, and nothing else is asked. */
  onClose: () => void;
};

/**
 * The test ID is made from this text too, so rewording it changes the ID that tests look for.
 */
const ADVICE = 'Ensure your document is in focus and placed with in the box';

/** Shows the photo that was just taken, to be kept or taken again. */
export const ShotReview = ({ shot, onKeep, onDrop, onClose }: ShotReviewProps) => (
  <TopLayer aria-label="Review your document" animationType="fade" onRequestClose={onClose}>
    <SafeAreaView style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={onDrop}
        title="REVIEW YOUR DOCUMENT"
        rightComponent={
          <Touchable
            {...generateTestID('button-removePhoto')}
            accessibilityLabel="Remove photo"
            onPress={onDrop}
          >
            <DeleteBlue size="sm" />
          </Touchable>
        }
      />
      <View style={styles.body}>
        <Text {...generateTestID(ADVICE)} style={styles.advice}>
          {ADVICE}
        </Text>
        <View style={styles.card}>
          <CachedImage
            source={{ uri: pictureOf(shot) }}
            resizeMode="contain"
            accessibilityLabel="Your photo"
            style={StyleSheet.absoluteFill}
          />
        </View>
        <Touchable
          {...generateTestID('button-keepPhoto')}
          accessibilityLabel="Keep photo"
          onPress={onKeep}
          style={styles.keep}
        >
          <GreenCircleTick style={styles.tick} />
        </Touchable>
      </View>
    </SafeAreaView>
  </TopLayer>
);

/**
 * The picture fills its card absolutely and therefore lends it no height, which is why the card
 * has a fixed one. Hidden overflow keeps the picture within the card's edges.
 */
const styles = StyleSheet.create({
  body: { padding: 20, gap: 20 },
  advice: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE, textAlign: 'center' },
  card: { ...viewStyles.cardViewStyle, height: 350, overflow: 'hidden' },
  keep: { alignSelf: 'center' },
  tick: { width: 56, height: 56 },
});
