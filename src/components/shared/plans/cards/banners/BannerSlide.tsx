/*
 * Draws one banner as a picture that can be pressed, with or without words over it. A plain banner
 * is just its picture; otherwise the picture fills the slide and the titles, subtitles, button and
 * fine print lie on top. The words come from the template info of the banner, and the same words
 * are joined into the label that screen readers speak. Presses on the slide and on its button are
 * reported separately to the caller, who decides what they do.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { OrvanaLogoWhite } from '@/components/ui/icons/OrvanaLogoWhite';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { bannerImageAddress, slideSize } from './bannerImage';
import type { Banner } from './types';
import { WordsWithLogo } from './WordsWithLogo';

type BannerSlideProps = {
  banner: Banner;
  /** Names a banner that is only a picture. */
  name: string;
  /**
   * For a press anywhere on the slide outside its button.
   */
  onPress: () => void;
  onPressButton: () => void;
};

/**
 * The order of these names is the order on the screen and in the spoken label, where the titles
 * come before the subtitles.
 */
const titles = ['headerText1', 'headerText2', 'headerText3'] as const;
const subtitles = ['subHeaderText1', 'subHeaderText2'] as const;

/**
 * The spoken label joins the words with spaces and leaves out the signs < and >. If nothing
 * remains, the name given by the caller is spoken instead.
 */
export function BannerSlide({ banner, name, onPress, onPressButton }: BannerSlideProps) {
  // Used for the size of the slide and for the address of the picture, so both follow when the
  // window changes.
  const { width } = useWindowDimensions();
  // A banner without template info is treated as one without words, which makes it plain.
  const words = banner.banner_template_info ?? {};
  const { headerText3, subHeaderText2, Button: button } = words;
  // Only the third title, the second subtitle and the button title count. A banner with just
  // headerText1 is therefore plain: that text is spoken but not drawn, as are a ButtonSubText or a
  // fineText that come alone.
  const isPlain = !headerText3 && !subHeaderText2 && !button;
  return (
    <Touchable
      {...generateTestID(`button-banner-${banner._id}`)}
      accessibilityLabel={spokenText(words) || name}
      opacity={0.8}
      onPress={onPress}
      style={[styles.slide, slideSize(banner, width)]}
    >
      <CachedImage
        source={{ uri: bannerImageAddress(banner.banner ?? '', width) }}
        resizeMode="cover"
        transition={50}
        // The words of a plain banner stand in its picture, which shows whole.
        style={isPlain ? styles.picture : StyleSheet.absoluteFill}
      />
      {!isPlain && (
        <View style={styles.words}>
          <View style={styles.texts}>
            {titles.map((name) => {
              // A part that the banner lacks adds no element, so the remaining titles move up
              // without a gap.
              const text = words[name];
              return (
                text && (
                  <WordsWithLogo
                    key={name}
                    text={text}
                    style={styles.title}
                    Logo={OrvanaLogoWhite}
                    logoStyle={styles.titleLogo}
                  />
                )
              );
            })}
            {subtitles.map((name, index) => {
              // The first subtitle has extra space above it, which sets the subtitles apart from
              // the titles.
              const text = words[name];
              return (
                text && (
                  <View key={name} style={index === 0 && styles.lower}>
                    <WordsWithLogo
                      text={text}
                      style={styles.subtitle}
                      Logo={OrvanaLogoWhite}
                      logoStyle={styles.subtitleLogo}
                    />
                  </View>
                )
              );
            })}
          </View>
          <View style={styles.bottom}>
            <BannerButton banner={banner} onPress={onPressButton} />
            {!!words.fineText && <Text style={styles.fineText}>{words.fineText}</Text>}
          </View>
        </View>
      )}
    </Touchable>
  );
}

/** Everything that stands over the picture. */
const spokenText = (words: NonNullable<Banner['banner_template_info']>) =>
  ([...titles, ...subtitles, 'Button', 'ButtonSubText', 'fineText'] as const)
    .map((part) => words[part])
    .filter(Boolean)
    .join(' ')
    .replaceAll(/[<>]/g, '');

/**
 * Draws up to two lines in one small button. One of them is enough, and without both there is no
 * button, though the fine print below it may still be shown.
 */
function BannerButton({ banner, onPress }: { banner: Banner; onPress: () => void }) {
  const { Button: title, ButtonSubText: below } = banner.banner_template_info ?? {};
  if (!title && !below) return null;
  // Both lines have size 12 when the action is a call to an API; otherwise the title has 9 and the
  // line below it 8.
  const isCall = banner.cta_action?.type === 'CALL_API';
  // The fonts in the styles carry no size, so it must be given here. The list has a fixed length
  // and order, which is why the index can serve as the key.
  const lines = [
    { text: title, style: [styles.buttonTitle, { fontSize: isCall ? 12 : 9 }] },
    { text: below, style: [styles.buttonBelow, { fontSize: isCall ? 12 : 8 }] },
  ];
  return (
    <TouchArea
      testID={`button-${title || below}`}
      // Readers of the screen meet the banner, which does the same.
      onPress={onPress}
      style={styles.button}
    >
      {lines.map(
        ({ text, style }, index) =>
          text && (
            <WordsWithLogo
              key={index}
              text={text}
              style={style}
              Logo={OrvanaLogo}
              logoStyle={styles.buttonLogo}
            />
          ),
      )}
    </TouchArea>
  );
}

/**
 * The ratio of a plain picture sets its height from its width: 320 wide gives 320 * 7 / 16 = 140.
 * The layer of words covers the slide and pushes its two groups to the top and the bottom, and
 * hidden overflow keeps the picture within the round corners.
 */
const styles = StyleSheet.create({
  slide: {
    alignSelf: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.OFF_WHITE,
  },
  picture: { width: '100%', aspectRatio: 16 / 7, borderRadius: 10 },
  words: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', padding: 12 },
  texts: { alignItems: 'flex-start' },
  title: { ...fonts.IBMPlexSansBold(17), lineHeight: 22, color: colors.WHITE },
  titleLogo: { width: 52, height: 20, borderRadius: 4 },
  subtitle: { ...fonts.IBMPlexSansMedium(11), lineHeight: 15, color: colors.LIGHT_BLUE },
  subtitleLogo: { width: 36, height: 14, borderRadius: 3 },
  lower: { marginTop: 4 },
  bottom: { alignItems: 'flex-start', gap: 2 },
  button: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 5, backgroundColor: colors.WHITE },
  buttonTitle: { ...fonts.IBMPlexSansBold(), color: colors.APP_YELLOW },
  buttonBelow: { ...fonts.IBMPlexSansMedium(), color: colors.LIGHT_BLUE },
  buttonLogo: { width: 26, height: 16 },
  fineText: { ...fonts.IBMPlexSansRegular(7), color: colors.LIGHT_BLUE },
});
