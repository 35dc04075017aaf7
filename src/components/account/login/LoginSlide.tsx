/*
 * Draws one slide, a picture with a title below it, sized by the height of the window. FirstSlide
 * is the same component with no title, so it can take the carousel's place without a change of
 * layout.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type LoginSlideProps = { image: number; title: string };

export function LoginSlide({ image, title }: LoginSlideProps) {
  // The picture takes a quarter of this, so 200 in a window 800 high.
  const { height } = useWindowDimensions();
  return (
    <>
      <Picture source={image} resizeMode="contain" style={{ width: '100%', height: height * 0.25 }} />
      <Text style={styles.title}>{title}</Text>
    </>
  );
}

/** The first picture without its text: it shows with login, before the texts have been fetched. */
export const FirstSlide = () => <LoginSlide image={require('@/images/login/medicines.webp')} title="" />;

/**
 * minHeight equals lineHeight, so an empty title takes the same room as a title of one line.
 */
const styles = StyleSheet.create({
  title: {
    ...fonts.IBMPlexSansMedium(16),
    lineHeight: 22,
    minHeight: 22,
    marginTop: 12,
    paddingHorizontal: 32,
    textAlign: 'center',
    color: colors.LOGIN_BANNER_TEXT,
  },
});
