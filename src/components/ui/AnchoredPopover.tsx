import { useRef, type Component, type ComponentRef, type ReactNode, type RefObject } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Popover, { PopoverPlacement } from 'react-native-popover-view';
import { target } from '@/platform/os';
import { colors } from './theme';

type AnchoredPopoverProps = {
  /** What it opens at. */
  anchor: ReactNode;
  children: ReactNode;
  isOpen: boolean;
  /** Runs on a tap beside the card, on the back key and on Escape. */
  onClose: () => void;
  /** Points at what was pressed. */
  hasArrow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A card that opens below or above what was pressed. */
export function AnchoredPopover(props: AnchoredPopoverProps) {
  const { anchor, children, isOpen, onClose } = props;
  const place = useRef<ComponentRef<typeof View>>(null);
  return (
    <>
      <View
        // Kept when it goes: the popover measures its anchor for a while after it has closed.
        ref={(view) => {
          if (view) place.current = view;
        }}
        collapsable={false}
      >
        {anchor}
      </View>
      <Popover
        from={place as unknown as RefObject<Component>}
        isVisible={isOpen}
        onRequestClose={onClose}
        placement={[PopoverPlacement.BOTTOM, PopoverPlacement.TOP]}
        arrowSize={props.hasArrow ? undefined : { width: 0, height: 0 }}
        animationConfig={{ duration: 150 }}
        backgroundStyle={{ backgroundColor: 'transparent' }}
        popoverStyle={[card, props.style]}
      >
        <View ref={target === 'web' ? nameBackdrop : undefined}>{children}</View>
      </Popover>
    </>
  );
}

/** The popover lays a button over the page that closes it, and gives it no name. */
function nameBackdrop(content: ComponentRef<typeof View> | null) {
  const dialog = (content as unknown as HTMLElement | null)?.closest('[role="dialog"]');
  const backdrop = dialog?.querySelector<HTMLElement>('[role="button"], button');
  if (!backdrop || backdrop.contains(content as unknown as Node)) return;
  backdrop.ariaLabel = 'Close';
  backdrop.tabIndex = -1;
}

const card: ViewStyle = {
  borderRadius: 10,
  backgroundColor: colors.WHITE,
  boxShadow: '0 4px 12px rgba(2, 71, 91, 0.3)',
};
