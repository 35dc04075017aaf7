/*
 * Draws one row for a file: a preview, the name, whatever the parent adds, and a remove button or
 * tick at the end. It keeps no state and reports opening and removing through callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { CrossYellow } from '@/components/ui/icons/CrossYellow';
import { FileBig } from '@/components/ui/icons/FileBig';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type FileCardProps = {
  name: string;
  /**
   * A document gets a file icon and `picture` is not used; otherwise `picture` is loaded as an
   * image.
   */
  isPdf: boolean;
  /** The address of the photo, or the photo itself as a data address. */
  picture: string;
  /**
   * Without it the preview is drawn bare, so screen readers meet no button that does nothing.
   */
  onOpen?: () => void;
  /**
   * Leaving this out does not hide the remove button; `showTick` does.
   */
  onRemove?: () => void;
  /** Shows a tick in place of the remove button. */
  showTick?: boolean;
  /**
   * The name is cut off after this many lines, two by default.
   */
  lines?: number;
  style?: StyleProp<ViewStyle>;
  pictureStyle?: ImageStyle;
  /** Stands between the name and the remove button. */
  children?: ReactNode;
};

/** A photo or document that serves as a prescription. */
export function FileCard({ name, onOpen, onRemove, showTick, lines = 2, ...props }: FileCardProps) {
  // The later entry wins, so `pictureStyle` can replace the 30 by 40 size for photo and icon
  // alike.
  const pictureStyle = [styles.picture, props.pictureStyle];
  // Built once, as the same preview goes either inside the button or straight into the row.
  const picture = props.isPdf ? (
    <FileBig style={pictureStyle} />
  ) : (
    <CachedImage source={{ uri: props.picture }} resizeMode="cover" style={pictureStyle} />
  );
  return (
    <View style={[styles.card, props.style]}>
      {onOpen ? (
        <Touchable
          {...generateTestID('button-openPrescription')}
          accessibilityLabel={`Open ${name}`}
          onPress={onOpen}
        >
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      <Text numberOfLines={lines} style={styles.name}>
        {name}
      </Text>
      {props.children}
      {showTick ? (
        <GreenTickIcon style={styles.mark} />
      ) : (
        <Touchable
          {...generateTestID('button-removePrescription')}
          accessibilityLabel={`Remove ${name}`}
          onPress={onRemove}
        >
          <CrossYellow style={styles.mark} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * `flex: 1` on the name takes the free width, which keeps the children and the mark at the right
 * edge.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  picture: { width: 30, height: 40, borderRadius: 4 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
  mark: { width: 22, height: 22, resizeMode: 'contain' },
});
