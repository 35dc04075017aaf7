export type Drag = {
  /** A finger holds the row, or has let go of it. */
  onHold?: (isHeld: boolean) => void;
  /** The user has moved the row by hand, and lets go of it. */
  onDrag?: () => void;
};

/** The props with which a row that scrolls sideways tells that it is moved by hand. */
export const useDrag = ({ onHold, onDrag }: Drag) => ({
  onScrollBeginDrag: () => onHold?.(true),
  onScrollEndDrag() {
    onHold?.(false);
    onDrag?.();
  },
});
