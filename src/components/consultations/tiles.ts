import { useWindowDimensions } from 'react-native';

const EDGE = 16;
/** Still holds "Gastroenterology/" on one line. */
const NARROWEST = 104;

export const TILE_GAP = 8;

/** The width of tiles that fill the page from edge to edge. */
export function useTileWidth() {
  const room = useWindowDimensions().width - 2 * EDGE;
  const count = Math.max(1, Math.floor((room + TILE_GAP) / (NARROWEST + TILE_GAP)));
  return Math.floor((room + TILE_GAP) / count) - TILE_GAP;
}
