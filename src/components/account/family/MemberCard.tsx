/*
 * Draws one family member as a card with photo, name and details, and for a linked member the line
 * that ties it to the card above. The bond sets the colours, the width and whether there is a
 * line, while being picked narrows the card further. The whole card is one button with one spoken
 * label. The mark and the corner lie over it as siblings, so that a mark can have a press of its
 * own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Patient } from '@/providers/appCommonValues';
import { CachedImage } from '@/components/ui/CachedImage';
import { PatientDefaultImage } from '@/components/ui/icons/PatientDefaultImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { fullName } from '@/helpers/text';
import { aboutMember, birthDate, type Bond } from './model';

type MemberCardProps = {
  profile: Patient;
  /**
   * Without an address, or with an empty one, the default picture is shown.
   */
  photo?: string;
  /**
   * Width and height of the round photo. The place of the mark is reckoned from it as well.
   */
  photoSize: number;
  bond: Bond;
  /**
   * Tells where the line begins: at the lower edge of the primary card, or further up to join the
   * line of the linked card before it. It has no effect unless the bond is 'linked'.
   */
  isFirstLinked?: boolean;
  /** Chosen to be linked or delinked: the card is narrower, and its line ends in a filled ring. */
  isPicked?: boolean;
  /** The line ends in a dot, also where nothing is chosen. */
  hasDot?: boolean;
  /** Stands below the photo. */
  mark?: ReactNode;
  /** Stands in the upper right corner. */
  corner?: ReactNode;
  /** What screen readers say for the ring or the colour. */
  state?: string;
  isSelected?: boolean;
  onPress: () => void;
};

/** One person of the family. A line joins the card of somebody linked to the card above. */
export function MemberCard(props: MemberCardProps) {
  const { profile, photoSize, bond, isPicked, mark, state, isSelected } = props;
  const isLinked = bond === 'linked';
  const about = aboutMember(profile);
  const hospitalId = `UHID : ${profile.uhid ?? ''}`;
  const born = `DOB : ${birthDate(profile)}`;
  // Parts that are missing, such as an absent state, are dropped, so no stray commas are read out.
  const label = [fullName(profile), about, hospitalId, born, state].filter(Boolean).join(', ');
  const colour = bond === 'primary' && styles.onYellow;

  // The mark starts at the card's padding of 12 plus the photo: at 72 for a photo of 60, at 92 for
  // one of 80. Its layer is as wide as the photo and is box-none, so taps beside the mark reach
  // the card while the mark itself can be pressed. The corner takes no taps at all.
  return (
    <View style={styles.row}>
      <View
        style={[
          styles.card,
          bond === 'primary' && styles.primary,
          isLinked && styles.linked,
          isPicked && styles.picked,
        ]}
      >
        <Touchable
          {...generateTestID(`button-${profile.uhid ?? profile.id}`)}
          accessibilityLabel={label}
          isChosen={isSelected}
          onPress={props.onPress}
          style={styles.content}
        >
          <View style={[styles.left, mark ? styles.leftWithMark : undefined]}>
            <Photo url={props.photo} size={photoSize} />
          </View>
          <View style={styles.texts}>
            <Text style={[styles.name, isLinked && styles.smallName, colour]}>{fullName(profile)}</Text>
            {[about, hospitalId, born].map((text) => (
              <Text
                key={text}
                style={[styles.text, isLinked && styles.smallText, isPicked && styles.smallestText, colour]}
              >
                {text}
              </Text>
            ))}
          </View>
        </Touchable>
        {!!mark && (
          <View pointerEvents="box-none" style={[styles.mark, { top: 12 + photoSize, width: photoSize }]}>
            {mark}
          </View>
        )}
        {!!props.corner && (
          <View pointerEvents="none" style={styles.corner}>
            {props.corner}
          </View>
        )}
      </View>
      {isLinked && <Line isFirst={props.isFirstLinked} isPicked={isPicked} hasDot={props.hasDot} />}
    </View>
  );
}

function Photo({ url, size }: { url?: string; size: number }) {
  // Half the size as radius makes a circle: 60 gives 30.
  const shape = { width: size, height: size, borderRadius: size / 2 };
  return url ? (
    <CachedImage source={{ uri: url }} resizeMode="cover" style={shape} />
  ) : (
    <PatientDefaultImage style={shape} />
  );
}

type LineProps = { isFirst?: boolean; isPicked?: boolean; hasDot?: boolean };

/**
 * Lies in the space that the narrower card leaves free on the left, and ends in the ring at the
 * card's edge. It takes no touches, since it may reach over the card above.
 */
const Line = ({ isFirst, isPicked, hasDot }: LineProps) => (
  <View
    pointerEvents="none"
    style={[styles.line, isFirst ? styles.fromPrimary : styles.fromLinked, isPicked && styles.longLine]}
  >
    <View style={[styles.ring, (isPicked || hasDot) && styles.filledRing]} />
  </View>
);

/**
 * Used twice: as the space above each row and as the distance the first line must climb to touch
 * the primary card. A change here keeps both in step.
 */
const GAP = 12;

/**
 * The widths belong together. A linked card takes 80% at the right, and the line fills the rest:
 * it starts at 8% and is 12% wide. A picked card takes 75%, so its line grows to 17%, as 8 and 17
 * make 25. In a row of 400 the line runs from 32 to 80, or to 100 when picked. The bottom padding
 * of 44 below the photo keeps room for a mark: the LINKED one needs 24 for its icon and 14 for its
 * text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginHorizontal: 20, marginTop: GAP },
  card: { ...viewStyles.cardViewStyle, width: '100%' },
  primary: { backgroundColor: colors.APP_YELLOW },
  linked: { width: '80%', borderWidth: 1, borderColor: colors.APP_YELLOW },
  picked: { width: '75%' },
  content: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12 },
  left: { alignItems: 'center' },
  leftWithMark: { paddingBottom: 44 },
  texts: { flex: 1, minWidth: 100, justifyContent: 'center', gap: 2 },
  mark: { position: 'absolute', left: 12, alignItems: 'center' },
  corner: { position: 'absolute', top: 10, right: 10 },
  name: { ...fonts.IBMPlexSansSemiBold(17), lineHeight: 24, paddingRight: 28, color: colors.SHERPA_BLUE },
  smallName: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 20, paddingRight: 0 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  smallText: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18 },
  smallestText: { ...fonts.IBMPlexSansMedium(11), lineHeight: 17 },
  onYellow: { color: colors.WHITE },
  line: {
    position: 'absolute',
    left: '8%',
    width: '12%',
    borderLeftWidth: 1.5,
    borderBottomWidth: 1.5,
    borderColor: colors.APP_YELLOW,
    borderBottomLeftRadius: 8,
    bottom: '50%',
  },
  fromPrimary: { top: -GAP },
  // Reaches up to the middle of the card above, where that card's own line ends.
  fromLinked: { top: '-75%' },
  longLine: { width: '17%' },
  ring: {
    position: 'absolute',
    right: -4,
    bottom: -5.5,
    width: 9,
    height: 9,
    borderRadius: 5,
    borderWidth: 1.5,
    borderColor: colors.APP_YELLOW,
    backgroundColor: colors.WHITE,
    zIndex: 1,
  },
  filledRing: { backgroundColor: colors.APP_YELLOW },
});
