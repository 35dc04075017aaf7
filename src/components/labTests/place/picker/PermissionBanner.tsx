/*
 * Draws the notice for one obstacle, with its text and optional action looked up in obstacles. It
 * decides nothing about the action: onPress belongs to the parent, which knows whether to ask
 * again or to offer the settings.
 */
import { StyleSheet, View } from 'react-native';
import { LocationOff } from '@/components/ui/icons/LocationOff';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { obstacles, type Obstacle } from './permission';

type PermissionBannerProps = { obstacle: Obstacle; onPress: () => void };

/** Says why the device's position cannot be used, and what the user can do about it. */
export function PermissionBanner({ obstacle, onPress }: PermissionBannerProps) {
  // An entry without an action, such as 'notFound', gets the pointer in place of the button.
  const { text, action } = obstacles[obstacle];
  return (
    <View>
      {!action && <View style={styles.pointer} />}
      <View aria-live="polite" style={styles.banner}>
        <LocationOff />
        <Text style={styles.text}>{text}</Text>
        {!!action && (
          <Touchable {...generateTestID('button-permissionOption')} onPress={onPress}>
            <Text {...generateTestID(action)} style={styles.action}>
              {action.toUpperCase()}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The pointer has no size of its own, so its 8-wide borders make the shape: with just the bottom
 * one coloured, a triangle 16 wide and 8 high remains. Its left margin of 32 equals the banner's
 * margin of 20 plus its padding of 12.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 20,
    borderRadius: 8,
    padding: 12,
    backgroundColor: colors.LIGHT_YELLOW,
  },
  // Points at the row that was tapped.
  pointer: {
    alignSelf: 'flex-start',
    marginLeft: 32,
    borderWidth: 8,
    borderColor: 'transparent',
    borderBottomColor: colors.LIGHT_YELLOW,
  },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  action: { ...fonts.IBMPlexSansBold(13), color: colors.SHERPA_BLUE },
});
