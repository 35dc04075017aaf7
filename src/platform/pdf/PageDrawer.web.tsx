/** A browser draws each page where it stands. */
export const PageDrawer = () => null;
