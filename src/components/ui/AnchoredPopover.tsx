import { lazy, Suspense, useEffect, useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ahead } from '@/common/ahead';
import { firstScreenStands } from '@/common/firstScreen';

const fetchCard = async () => ({ default: (await import('./PopoverCard')).PopoverCard });
const PopoverCard = lazy(fetchCard);

type AnchoredPopoverProps = {
  /** The control at which the card opens. */
  anchor: ReactNode;
  children: ReactNode;
  isOpen: boolean;
  /** Runs on a tap beside the card, on the back key and on Escape. */
  onClose: () => void;
  /** Draws an arrow that points at the anchor. */
  hasArrow?: boolean;
  /** How near the card comes to the sides of the page; 10 points without it. */
  sideSpace?: number;
  style?: StyleProp<ViewStyle>;
};

/** A card that opens below or above its anchor. */
export function AnchoredPopover({ anchor, ...card }: AnchoredPopoverProps) {
  const place = useRef<ComponentRef<typeof View>>(null);
  const [wasOpen, setWasOpen] = useState(false);
  if (card.isOpen && !wasOpen) setWasOpen(true);
  // The anchor shows without the card, whose code is fetched once the first screen stands.
  useEffect(() => void firstScreenStands.then(() => ahead(fetchCard)).catch(() => {}), []);
  return (
    <>
      <View
        // The last view is kept when it goes: the popover measures its anchor for a while after it has closed.
        ref={(view) => {
          if (view) place.current = view;
        }}
        collapsable={false}
      >
        {anchor}
      </View>
      {wasOpen && (
        <Suspense>
          <PopoverCard anchor={place} {...card} />
        </Suspense>
      )}
    </>
  );
}
