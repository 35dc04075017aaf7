export type Region = { latitude: number; longitude: number; latitudeDelta: number; longitudeDelta: number };

export type MapProps = {
  region: Region;
  /** Only what the user did: not the moves that another region asked for. */
  onMoved: (region: Region) => void;
};

/** The largest area that the map shows: on a larger one nobody finds a place by moving it. */
export const MIN_ZOOM = 5;
