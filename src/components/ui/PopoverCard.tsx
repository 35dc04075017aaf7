import type { Component, ComponentRef, ReactNode, RefObject } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Popover, { PopoverMode, PopoverPlacement } from 'react-native-popover-view';
import { useIsInFront } from '@/helpers/useIsInFront';
import { target } from '@/platform/os';
import { colors } from './theme';
import { TopLayer } from './TopLayer';

type PopoverCardProps = {
  anchor: RefObject<ComponentRef<typeof View> | null>;
  children: ReactNode;
  isOpen: boolean;
  onClose: () => void;
  hasArrow?: boolean;
  sideSpace?: number;
  style?: StyleProp<ViewStyle>;
};

/** What the library keeps free at the sides by itself. */
const OWN_SPACE = 10;

/** The card of an `AnchoredPopover`. */
export function PopoverCard(props: PopoverCardProps) {
  // On iPhones the library's own dialog opens from no other layer, and keeps the next one from opening.
  if (target !== 'ios') return <Card {...props} />;
  if (!props.isOpen) return null;
  return (
    <TopLayer onRequestClose={props.onClose}>
      <Card {...props} />
    </TopLayer>
  );
}

function Card(props: PopoverCardProps) {
  const { sideSpace = OWN_SPACE } = props;
  const isInFront = useIsInFront();
  const inset = sideSpace - OWN_SPACE;
  return (
    <Popover
      mode={target === 'ios' ? PopoverMode.JS_MODAL : PopoverMode.RN_MODAL}
      // Android tells the anchor's place from the top of the screen: the library would add the status bar once more.
      statusBarTranslucent={false}
      from={props.anchor as unknown as RefObject<Component>}
      // A link may open another screen meanwhile.
      isVisible={props.isOpen && isInFront}
      onRequestClose={props.onClose}
      placement={[PopoverPlacement.BOTTOM, PopoverPlacement.TOP]}
      displayAreaInsets={{ left: inset, right: inset }}
      arrowSize={props.hasArrow ? undefined : { width: 0, height: 0 }}
      animationConfig={{ duration: 150 }}
      backgroundStyle={{ backgroundColor: 'transparent' }}
      popoverStyle={[card, props.style]}
    >
      <View ref={target === 'web' ? nameBackdrop : undefined}>{props.children}</View>
    </Popover>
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
