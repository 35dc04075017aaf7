import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnchoredPopover } from '@/components/ui/AnchoredPopover';
import { Touchable } from '@/components/ui/Touchable';

export type ChooserProps = {
  /** The field that shows the choice; a press on it opens the menu. */
  children?: ReactNode;
  menuContainerStyle?: StyleProp<ViewStyle>;
  /** Opens the menu whenever it turns true. */
  showMenu?: boolean;
  menuHidden?: () => void;
};

type ChooserMenuProps = ChooserProps & { menu: (close: () => void) => ReactNode };

/** A menu of more than plain texts that opens at the field it belongs to. */
export function ChooserMenu({
  children,
  menu,
  menuContainerStyle,
  showMenu = false,
  menuHidden,
}: ChooserMenuProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [wasAsked, setWasAsked] = useState(false);
  if (showMenu !== wasAsked) {
    setWasAsked(showMenu);
    if (showMenu) setIsOpen(true);
  }
  const close = () => {
    setIsOpen(false);
    menuHidden?.();
  };
  return (
    <AnchoredPopover
      anchor={
        <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(true)}>
          {children}
        </Touchable>
      }
      isOpen={isOpen}
      onClose={close}
      style={menuContainerStyle}
    >
      {menu(close)}
    </AnchoredPopover>
  );
}
