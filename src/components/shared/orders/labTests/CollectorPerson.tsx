/*
 * Draws the collector beside a picture that doubles as the call button. Each part depends on what
 * is known of the person, so the row can shrink to a heading or to nothing but its empty frame.
 * The wording of the heading and the place of the badge are decided by helpers from the
 * collector's data; a press on the picture goes up through `onCall`.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { OrangeCall } from '@/components/ui/icons/OrangeCall';
import { StarYellow } from '@/components/ui/icons/StarYellow';
import { WhiteProfile } from '@/components/ui/icons/WhiteProfile';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { headingOf, isBadgeBelowName, type Collector } from './collector';

type CollectorPersonProps = {
  collector: Collector;
  isOrderPage: boolean;
  /**
   * The name is '' when it is not known. The number is never empty, because the button exists only
   * when there is one.
   */
  onCall: (name: string, mobile: string) => void;
};

export function CollectorPerson({ collector, isOrderPage, onCall }: CollectorPersonProps) {
  // The fallback to an empty object lets a collector without a person through: all five values are
  // then undefined and their parts are left out.
  const { name, mobile, profilePic, vaccinationStatus, rating } = collector.diagnosticPhlebotomists ?? {};
  const heading = headingOf(collector);
  // Nothing but a literal `true` permits the call. With null or undefined the button is still
  // drawn, but greyed by the disabled style, and a press does nothing.
  const mayCall = collector.allowCalling === true;
  // The picture hangs on the mobile number, not on `profilePic`: without a number neither photo
  // nor placeholder appears. The words need a name or a changed collector, so a rating or badge
  // alone does not bring them up. A changed collector without a name can still show the heading.
  return (
    <View style={styles.person}>
      {!!mobile && (
        <Touchable
          {...generateTestID('button-profilePic')}
          accessibilityLabel={`Call ${name || diagnostics.agent}`}
          aria-disabled={!mayCall}
          onPress={() => mayCall && onCall(name ?? '', mobile)}
          style={!mayCall && viewStyles.disabled}
        >
          {profilePic ? (
            <CachedImage source={{ uri: profilePic }} resizeMode="cover" style={styles.photo} />
          ) : (
            <WhiteProfile style={[styles.photo, styles.noPhoto]} />
          )}
          <OrangeCall style={styles.call} />
        </Touchable>
      )}
      {(!!name || collector.isPhleboChanged) && (
        <View style={styles.words}>
          {!!heading && (
            <Text {...generateTestID('isNewPhelboAssigned')} style={styles.heading}>
              {heading}
            </Text>
          )}
          <View style={isBadgeBelowName(collector, isOrderPage) ? styles.below : styles.beside}>
            {!!name && (
              <Text {...generateTestID('phelboName')} style={styles.name}>
                {name}
              </Text>
            )}
            {!!vaccinationStatus && (
              <View style={styles.badge}>
                <Text style={styles.badgeText}>{vaccinationStatus}</Text>
              </View>
            )}
          </View>
          {!!rating && (
            <View style={styles.beside}>
              <StarYellow style={styles.star} />
              <Text {...generateTestID('rating')} style={styles.name}>
                {rating}
              </Text>
            </View>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The photo is a circle because its radius is half its side, 27.5 of 55. The call icon is laid
 * over it and sticks out 4 to the right and 2 below. `person` may shrink, which leaves room for
 * what stands beside it in the row.
 */
const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, width: '80%', flexShrink: 1 },
  photo: { width: 55, height: 55, borderRadius: 27.5 },
  noPhoto: { backgroundColor: colors.SHERPA_BLUE },
  call: { position: 'absolute', right: -4, bottom: -2, width: 22, height: 22 },
  words: { flex: 1, gap: 2 },
  heading: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  beside: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  below: { alignItems: 'flex-start', gap: 4 },
  name: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  badge: {
    borderRadius: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    backgroundColor: colors.COMPLETE_STATUS_BGK,
  },
  badgeText: { ...fonts.IBMPlexSansMedium(10), color: colors.COMPLETE_STATUS_TEXT },
  star: { width: 14, height: 14 },
});
