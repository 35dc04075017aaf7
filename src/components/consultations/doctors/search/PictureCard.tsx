/*
 * Draws one pressable card with a round picture, a name and an optional line of detail, and leaves
 * the press to its caller. Name and detail are cut to one line each on screen, while the
 * accessibility label joins them in full and skips a missing one.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type PictureCardProps = {
  /**
   * Without a picture the frame still takes up its 40 by 40, so the names stay aligned from card
   * to card.
   */
  picture?: string | null;
  /** The picture fills the circle, as photos do; otherwise it fits into it, as drawings do. */
  fills?: boolean;
  name?: string | null;
  detail?: string | null;
  onPress: () => void;
};

export const PictureCard = ({ picture, fills, name, detail, onPress }: PictureCardProps) => (
  <Touchable
    {...generateTestID(`button-${name}`)}
    accessibilityLabel={[name, detail].filter(Boolean).join(', ')}
    onPress={onPress}
    style={styles.card}
  >
    <View style={styles.frame}>
      <CachedImage
        source={{ uri: picture ?? '' }}
        resizeMode={fills ? 'cover' : 'contain'}
        style={StyleSheet.absoluteFill}
      />
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {!!detail && (
        <Text numberOfLines={1} style={styles.detail}>
          {detail}
        </Text>
      )}
    </View>
  </Touchable>
);

/**
 * A radius of 20 on a 40 by 40 frame makes the circle. overflow has to stay hidden, as the picture
 * fills the whole square and would show its corners.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 12,
    paddingVertical: 10,
    shadowOpacity: 0.15,
  },
  frame: { width: 40, height: 40, overflow: 'hidden', borderRadius: 20 },
  texts: { flex: 1, gap: 2 },
  name: { ...fonts.IBMPlexSansSemiBold(15), color: colors.SHERPA_BLUE },
  detail: { ...fonts.IBMPlexSansMedium(12), letterSpacing: 0.3, color: colors.SHADE_GREY },
});
