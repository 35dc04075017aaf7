import { lazy, Suspense, useRef, type ComponentRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

// What it opens at shows without it.
const PopoverCard = lazy(() => import('./PopoverCard').then((module) => ({ default: module.PopoverCard })));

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
export function AnchoredPopover({ anchor, ...card }: AnchoredPopoverProps) {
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
      <Suspense>
        <PopoverCard anchor={place} {...card} />
      </Suspense>
    </>
  );
}
