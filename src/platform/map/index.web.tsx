import L from 'leaflet';
import { useEffect, useEffectEvent, useRef } from 'react';
import { settings } from '@/config/settings';
import 'leaflet/dist/leaflet.css';

type Region = { latitude: number; longitude: number; latitudeDelta: number; longitudeDelta: number };
type Props = { region: Region; onMoved: (region: Region) => void };

const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  L.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

function regionOf(map: L.Map): Region {
  const bounds = map.getBounds();
  const { lat: latitude, lng: longitude } = map.getCenter();
  return {
    latitude,
    longitude,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

export function Map({ region, onMoved }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const drawn = useRef<L.Map>(null);
  const shown = useRef<Region>(null);
  const report = useEffectEvent((map: L.Map) => {
    shown.current = regionOf(map);
    onMoved(shown.current);
  });

  useEffect(() => {
    const map = L.map(box.current!, { zoomControl: false, attributionControl: false });
    drawn.current = map;
    L.tileLayer(`${settings.localBackend}/services/map-tiles/{z}/{x}/{y}`, { maxZoom: 19 }).addTo(map);
    // Only what the user did: the map also reports the moves that the region asked for.
    let isUsers = false;
    map.on('dragstart', () => (isUsers = true));
    box.current!.addEventListener('wheel', () => (isUsers = true), { passive: true });
    map.on('moveend', () => {
      if (isUsers) report(map);
      isUsers = false;
    });
    return () => {
      map.remove();
    };
  }, []);

  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  useEffect(() => {
    const wanted = { latitude, longitude, latitudeDelta, longitudeDelta };
    const here = shown.current;
    if (here?.latitude === latitude && here.longitude === longitude) return;
    shown.current = wanted;
    drawn.current?.fitBounds(boundsOf(wanted), { animate: false });
  }, [latitude, longitude, latitudeDelta, longitudeDelta]);

  return <div ref={box} data-testid="map" style={{ flex: 1, zIndex: 0 }} />;
}
