/*
 * Draws one menu option as a person: photo or icon, name, relation and, if asked, a "New" tag. The
 * whole row is a single control, and its label joins name and relation for screen readers. The
 * selection colours the relation here, while the name takes its look from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { isValidImageUrl } from '@/helpers/validation';
import { CachedImage } from './CachedImage';
import { HospitalIdMark } from './HospitalIdMark';
import { AccountCircleDarkIcon } from './icons/AccountCircleDarkIcon';
import type { MenuRowProps } from './menuRow';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

/**
 * The rest, look, holds containerStyle and textStyle.
 */
export function MenuProfile({ option, selected, isNew, onPress, ...look }: MenuRowProps) {
  const { value, relation, photoUrl } = option;
  // The option stays in the caller's list although nothing is drawn for it, so MaterialMenu must
  // allow for it when it looks for the last visible row.
  if (value === '+add Member') return null;
  // Empty parts drop out of the label: 'All' with 'Self' reads "All, Self", and without a relation
  // just "All". A photo address that is missing or fails isValidImageUrl gives way to the icon.
  return (
    <Touchable
      {...generateTestID('button-profileImage')}
      accessibilityLabel={[value, relation].filter(Boolean).join(', ')}
      role="menuitem"
      isChosen={Boolean(selected)}
      onPress={onPress}
      style={[styles.row, look.containerStyle]}
    >
      {photoUrl && isValidImageUrl(photoUrl) ? (
        <CachedImage source={{ uri: photoUrl }} style={styles.photo} />
      ) : (
        <AccountCircleDarkIcon style={styles.noPhoto} />
      )}
      <View style={styles.texts}>
        <View style={styles.nameRow}>
          <Text numberOfLines={1} style={[styles.name, look.textStyle]}>
            {value}
          </Text>
          <HospitalIdMark option={option} selected={selected} />
        </View>
        {!!relation && (
          <Text style={[styles.relation, selected && { color: colors.APP_GREEN }]}>{relation}</Text>
        )}
      </View>
      {isNew && (
        <View style={styles.tag}>
          <Text style={styles.tagText}>New</Text>
        </View>
      )}
    </Touchable>
  );
}

/**
 * A radius of half the height makes the photo a circle (10 of 20) and rounds off the ends of the
 * tag.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    marginHorizontal: 16,
    paddingVertical: 4,
    borderBottomWidth: 0.5,
    borderBottomColor: 'rgba(2, 71, 91, 0.2)',
  },
  photo: { width: 20, height: 20, borderRadius: 10 },
  noPhoto: { width: 24, height: 24 },
  texts: { flex: 1 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { ...fonts.IBMPlexSansMedium(16), flexShrink: 1, color: colors.SHERPA_BLUE },
  relation: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  tag: {
    width: 40,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.APP_RED,
  },
  tagText: { ...fonts.IBMPlexSansMedium(12), color: colors.WHITE },
});
