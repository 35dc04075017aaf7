/*
 * Shows one of two messages above the family list, depending on whether ids are linked. The linked
 * one is a sentence with an icon in its midst, built from separate pieces that wrap like words.
 * The other explains how to begin and offers more to read.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { PrimaryUHIDIconWhite } from '@/components/ui/icons/PrimaryUHIDIconWhite';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

/**
 * True for windows lower than about 630: 568 gives 28.4, rounded to 28, while 640 gives 32. It is
 * worked out once when the module loads, so a later change of the window does not alter the font
 * sizes.
 */
const isLowScreen = Math.round(Dimensions.get('window').height * 0.05) <= 31;

export const CREATE_PRIMARY = 'Create your primary UHID by selecting any one of your own profile from below.';

/**
 * The sentence is split around the icon. Screen readers get it whole from the accessibilityLabel,
 * so a change of wording must be made there too.
 */
const BEFORE_ICON = 'Your UHID are linked. Click on';
const AFTER_ICON = 'icon to view them.';

type FamilyBannerProps = { isLinked: boolean; onPressReadMore: () => void };

/** Says how hospital ids are linked, or where the linked ones are. */
export const FamilyBanner = ({ isLinked, onPressReadMore }: FamilyBannerProps) => (
  <View style={[styles.card, isLinked && styles.linked]}>
    {isLinked ? (
      <View
        accessible
        accessibilityLabel="Your UHID are linked. Click on the primary UHID icon to view them."
        style={styles.line}
      >
        <Text style={[styles.text, styles.onBlue]}>{BEFORE_ICON}</Text>
        <PrimaryUHIDIconWhite style={styles.icon} resizeMode="contain" />
        <Text style={[styles.text, styles.onBlue]}>{AFTER_ICON}</Text>
      </View>
    ) : (
      <>
        <Text style={styles.text}>{CREATE_PRIMARY}</Text>
        <Button
          title="Read More"
          onPress={onPressReadMore}
          style={styles.readMore}
          titleTextStyle={styles.readMoreText}
        />
      </>
    )}
  </View>
);

/**
 * Later styles win: linked replaces the card's background, and onBlue must follow text, whose own
 * colour equals that background and would be unreadable on it.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, margin: 20, marginBottom: 8, padding: 16 },
  linked: { backgroundColor: colors.SHERPA_BLUE },
  onBlue: { color: colors.WHITE },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  // Margins in place of blanks in the texts: a line that wraps would begin with a blank.
  icon: { width: 22, height: 22, marginHorizontal: 4 },
  text: { ...fonts.IBMPlexSansMedium(isLowScreen ? 13 : 15), lineHeight: 22, color: colors.SHERPA_BLUE },
  readMore: { alignSelf: 'flex-end', width: 'auto', height: 28, marginTop: 8, paddingHorizontal: 12 },
  readMoreText: { fontSize: isLowScreen ? 9 : 10 },
});
