/*
 * Draws a row with a round picture on the left and two texts on the right. The picture comes from
 * `photoUrl` when there is one; otherwise the caller's `imageComponent` fills the disc.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CachedImage } from './CachedImage';
import { Text } from './Text';
import { colors, fonts } from './theme';

/**
 * Every field may be missing, and the card then still draws its disc and both text lines. The
 * caller decides whether there is enough to show: `FeedbackPopup` leaves the card out when the
 * title is empty.
 */
export type FeedbackInfo = {
  title?: string;
  description?: string;
  /** Address of a picture; `imageComponent` stands in for none. */
  photoUrl?: string | null;
  imageComponent?: ReactNode;
};

/** Names what is being rated. */
export function FeedbackInfoCard(props: FeedbackInfo & { style?: StyleProp<ViewStyle> }) {
  const { title, description, photoUrl } = props;
  return (
    <View testID="button-image" style={[styles.card, props.style]}>
      <View style={styles.disc}>
        {photoUrl ? (
          <CachedImage source={{ uri: photoUrl }} resizeMode="contain" style={styles.photo} />
        ) : (
          props.imageComponent
        )}
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
    </View>
  );
}

/**
 * The radius of 20 is half of the disc's 40, which makes it a circle, and `overflow: 'hidden'`
 * cuts the square photo to it. Photo and disc must change size together.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 10,
    backgroundColor: colors.CARD_BG,
  },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
  photo: { width: 40, height: 40 },
  texts: { flex: 1 },
  title: { ...fonts.IBMPlexSansMedium(16), lineHeight: 24, color: colors.SHERPA_BLUE },
  description: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 20,
    opacity: 0.6,
    color: colors.SHERPA_BLUE,
  },
});
