export type Region = { latitude: number; longitude: number; latitudeDelta: number; longitudeDelta: number };

export type MapProps = {
  region: Region;
  /** Only what the user did: not the moves that another region asked for. */
  onMoved: (region: Region) => void;
};

/** Farther away nobody finds a place by moving the map. */
export const MIN_ZOOM = 5;
