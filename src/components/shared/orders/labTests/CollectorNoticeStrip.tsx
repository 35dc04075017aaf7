/*
 * Draws one notice about the collector as a tinted strip. A notice of the kind 'arrival' gets an
 * icon and, if it has a link, a button for tracking; other kinds are text alone. The strip opens
 * nothing itself: it passes the link to `onTrack`.
 */
import { StyleSheet, View } from 'react-native';
import { LocationOutline } from '@/components/ui/icons/LocationOutline';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import type { CollectorNotice } from './collector';

type CollectorNoticeStripProps = {
  /**
   * The caller rules out the empty notice before rendering, as there is no case for it here.
   */
  notice: NonNullable<CollectorNotice>;
  onTrack: (link: string) => void;
};

export function CollectorNoticeStrip({ notice, onTrack }: CollectorNoticeStripProps) {
  // The check of `kind` comes first because it narrows the type to the one read for `trackLink`.
  // An undefined, null or empty link leaves out the button.
  const link = notice.kind === 'arrival' ? notice.trackLink : undefined;
  return (
    <View style={styles.strip}>
      {notice.kind === 'arrival' && <LocationOutline style={styles.icon} />}
      <Text
        {...generateTestID(notice.kind === 'arrival' ? 'isPhelboETAElapsed' : notice.text)}
        style={styles.text}
      >
        {notice.text}
      </Text>
      {!!link && (
        <Touchable {...generateTestID('button-phelboTrackLink')} onPress={() => onTrack(link)}>
          <Text style={styles.link}>{`Track ${diagnostics.agent}`.toUpperCase()}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: colors.TEST_CARD_BUTTOM_BG,
  },
  icon: { width: 16, height: 16 },
  text: { ...fonts.IBMPlexSansMedium(11), flex: 1, lineHeight: 16, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansBold(11), color: colors.APP_YELLOW },
});
