import { useState } from 'react';

/** The state of a menu, which opens on a press on its anchor and whenever `showMenu` turns true. */
export function useMenu(showMenu = false, menuHidden?: () => void) {
  const [isOpen, setIsOpen] = useState(false);
  const [wasAsked, setWasAsked] = useState(false);
  if (showMenu !== wasAsked) {
    setWasAsked(showMenu);
    if (showMenu) setIsOpen(true);
  }
  return {
    isOpen,
    open: () => setIsOpen(true),
    close() {
      setIsOpen(false);
      menuHidden?.();
    },
  };
}
