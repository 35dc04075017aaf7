import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnchoredPopover } from '@/components/ui/AnchoredPopover';
import { Touchable } from '@/components/ui/Touchable';
import { useMenu } from '@/components/ui/useMenu';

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
export function ChooserMenu({ children, menu, menuContainerStyle, ...chooser }: ChooserMenuProps) {
  const { isOpen, open, close } = useMenu(chooser.showMenu, chooser.menuHidden);
  return (
    <AnchoredPopover
      anchor={
        <Touchable aria-expanded={isOpen} onPress={open}>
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
