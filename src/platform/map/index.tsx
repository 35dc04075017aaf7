import MapView, { type Region } from 'react-native-maps';

export type { Region } from 'react-native-maps';

type Props = { region: Region; onMoved: (region: Region) => void };

/** A map that the user moves under whatever lies over its middle. */
export function Map({ region, onMoved }: Props) {
  return (
    <MapView
      testID="map"
      style={{ flex: 1 }}
      region={region}
      onRegionChangeComplete={(moved, details) => {
        if (details?.isGesture !== false) onMoved(moved);
      }}
    />
  );
}
