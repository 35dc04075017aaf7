import Constants from 'expo-constants';
import { useRef } from 'react';
import MapView from 'react-native-maps';
import { target } from '@/platform/os';
import { MIN_ZOOM, type MapProps } from './region';

export type { Region } from './region';

const build = () => Constants.expoConfig?.extra;

/** Without its key Android's map would end the application. */
export const hasMap = () => target === 'ios' || build()?.hasAndroidMap === true;

/** A map that the user moves under whatever lies over its middle. */
export function Map({ region, onMoved }: MapProps) {
  // Apple's map, which iPhones draw without the key of Google's, does not tell with the end of a move who made it.
  const isUsers = useRef(false);
  const remember = () => {
    isUsers.current = true;
  };
  return (
    <MapView
      testID="map"
      provider={build()?.hasGoogleMapOnIos === true ? 'google' : undefined}
      style={{ flex: 1 }}
      region={region}
      minZoomLevel={MIN_ZOOM}
      zoomEnabled
      rotateEnabled={false}
      pitchEnabled={false}
      onPanDrag={remember}
      onDoublePress={remember}
      onRegionChangeComplete={(moved, details) => {
        const wasUsers = isUsers.current || details?.isGesture === true;
        isUsers.current = false;
        if (wasUsers) onMoved(moved);
      }}
    />
  );
}
