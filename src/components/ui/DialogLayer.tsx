import { useIsFocused } from '@react-navigation/native';
import { useRef, type ComponentRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { generateTestID } from '@/helpers/testId';
import { CrossPopup } from './icons/CrossPopup';
import { KeyboardRoom } from './KeyboardRoom';
import { ScrollView } from './ScrollView';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';
import { useBackPress } from './useBackPress';
import { useDialogFocus } from './useDialogFocus';

type DialogLayerProps = {
  title: string;
  /** Stands in place of the title, which then only names the card. */
  header?: ReactNode;
  /** Lets the host scroll the content. */
  scroller?: Ref<ComponentRef<typeof ScrollView>>;
  /** How dark the screen gets around the card: 1 is black. */
  darkness?: number;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Stays in view under what scrolls. */
  footer?: ReactNode;
};

const WIDTH = 480;

/**
 * A card over its dimmed screen. It is part of that screen and no modal window, which would also cover
 * the screens that open from it.
 */
export function DialogLayer(props: DialogLayerProps) {
  const { title, header, darkness = 0.5, onClose, style, children, footer } = props;
  const layer = useRef<ComponentRef<typeof View>>(null);
  const insets = useSafeAreaInsets();
  useDialogFocus(layer);
  useBackPress(useIsFocused(), onClose);

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      aria-label={title}
      tabIndex={-1}
      style={[
        styles.layer,
        {
          paddingTop: 16 + insets.top,
          paddingBottom: 16 + insets.bottom,
          backgroundColor: `rgba(0, 0, 0, ${darkness})`,
        },
      ]}
    >
      <KeyboardRoom style={styles.room}>
        <View style={styles.above}>
          <Touchable {...generateTestID('button-closeDialog')} accessibilityLabel="Close" onPress={onClose}>
            <CrossPopup style={styles.closeIcon} />
          </Touchable>
        </View>
        <View style={[styles.card, style]}>
          {header ?? (
            <Text role="heading" aria-level={2} style={styles.title}>
              {title}
            </Text>
          )}
          <ScrollView
            ref={props.scroller}
            bounces={false}
            style={styles.content}
            contentContainerStyle={styles.padded}
          >
            {children}
          </ScrollView>
          {footer}
        </View>
      </KeyboardRoom>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 5,
    elevation: 500,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  room: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  above: {
    alignItems: 'flex-end',
    width: '100%',
    maxWidth: WIDTH,
    // The cross stands at the top of the screen, the card in the middle of what is left below it.
    marginBottom: 'auto',
    paddingBottom: 12,
    pointerEvents: 'box-none',
  },
  closeIcon: { width: 28, height: 28 },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: WIDTH,
    marginBottom: 'auto',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  title: {
    ...fonts.IBMPlexSansSemiBold(16),
    paddingVertical: 14,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
    borderBottomWidth: 1,
    borderBottomColor: colors.SEPARATOR_LINE,
  },
  content: { flexGrow: 0, flexShrink: 1 },
  padded: { padding: 16 },
});
