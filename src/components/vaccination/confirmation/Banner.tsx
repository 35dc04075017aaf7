/*
 * Shows the top of a booking's page: a tinted banner with a QR code, and below it a headline if
 * the status has one. The status alone decides which parts appear: a failed booking gets no
 * banner, and one without a code yet gets a pale drawing with a sentence over it. Both kinds of
 * code take their size from the same hook, so they are equally large in the same window.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { bookingLink } from '@/api/vaccinationPages';
import { CopyBlue } from '@/components/ui/icons/CopyBlue';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { copyText } from '@/platform/clipboard';
import { hasCode } from '../status';
import { hasFailed, headlineOf, tintOf, type Booking } from './model';

/**
 * The upper bound. A window 220 wide gives min(200, 220 - 40) = 180, and from 240 on the size
 * stays at 200.
 */
const SIZE = 200;
/**
 * Taken off twice in useSize and used as the banner's padding too, so the code fits only while
 * both use the same value.
 */
const PADDING = 20;

/** A code that is cut off could not be read. */
const useSize = () => Math.min(SIZE, useWindowDimensions().width - 2 * PADDING);

/** The code to show at the site, and how the booking stands. */
export function Banner({ booking: { status, display_id } }: { booking: Booking }) {
  // May be missing, and so may its title. The two are joined without a space for News, so a title
  // has to bring its own.
  const headline = headlineOf(status);
  return (
    <>
      {!hasFailed(status) && (
        <View style={[styles.banner, { backgroundColor: tintOf(status) }]}>
          <VeloraLogo style={styles.logo} resizeMode="contain" />
          {hasCode(status) ? <Code link={bookingLink(display_id)} /> : <NoCode />}
        </View>
      )}
      {headline && (
        <News role="status" says={`${headline.title ?? ''}${headline.text}`} style={styles.headline}>
          {!!headline.title && (
            <Text role="heading" aria-level={1} style={styles.title}>
              {headline.title}
            </Text>
          )}
          <Text style={styles.text}>{headline.text}</Text>
        </News>
      )}
    </>
  );
}

function Code({ link }: { link: string }) {
  const size = useSize();
  const { showVelAlert } = useUIElements();
  const copy = async () => {
    // Without a successful copy the alert is skipped, as it would claim something untrue.
    if (!(await copyText(link))) return;
    showVelAlert({
      title: 'Copied! ',
      description: `Link ${link} copied to clipboard.`,
      unDismissable: true,
    });
  };
  return (
    <>
      <View role="img" aria-label="QR code of the booking">
        <QRCode value={link} size={size} backgroundColor="transparent" />
      </View>
      <Touchable aria-label={`Copy ${link}`} onPress={() => void copy()} style={styles.link}>
        <Text style={styles.linkText}>{link}</Text>
        <CopyBlue style={styles.copy} />
      </Touchable>
    </>
  );
}

/**
 * The drawn code holds a fixed text and no link, so scanning it leads to no booking. It is hidden
 * from screen readers, which get the sentence instead.
 */
function NoCode() {
  const size = useSize();
  return (
    <View style={styles.noCode}>
      <View aria-hidden>
        <QRCode value="Payment beign verified" size={size} color="#DDC487" backgroundColor="transparent" />
      </View>
      <Text style={styles.overCode}>
        QR Code will only be available once your booking has been confirmed !
      </Text>
    </View>
  );
}

/**
 * overCode is absolute, so it lies over the drawn code and not below it. In linkText, flexShrink
 * with minWidth 0 lets a long link wrap and leaves room for the icon.
 */
const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 12, padding: PADDING },
  logo: { alignSelf: 'flex-start' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  linkText: {
    ...fonts.IBMPlexSansMedium(12),
    flexShrink: 1,
    minWidth: 0,
    lineHeight: 18,
    color: colors.SHERPA_BLUE,
  },
  copy: { width: 18, height: 18 },
  noCode: { alignItems: 'center', justifyContent: 'center' },
  overCode: {
    ...fonts.IBMPlexSansSemiBold(15),
    position: 'absolute',
    width: '100%',
    lineHeight: 22,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  headline: { alignItems: 'center', gap: 4, marginTop: 16, marginHorizontal: 20 },
  title: { ...fonts.IBMPlexSansBold(18), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
