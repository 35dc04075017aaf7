/*
 * Draws the map with Leaflet and keeps it in step with `region`. One effect builds the map once,
 * the other moves it when the numbers of the region change. They share `known`: it is written
 * before the code moves the map, so that the handler of "moveend" can tell such moves from the
 * user's and report only the latter.
 */
import L from 'leaflet';
import { useEffect, useEffectEvent, useRef } from 'react';
import { settings } from '@/config/settings';
import { MIN_ZOOM, type MapProps, type Region } from './region';
import 'leaflet/dist/leaflet.css';

export type { Region } from './region';

export const hasMap = () => true;

/**
 * The deltas are whole spans, halved to each side: latitude 17 with a delta of 2 reaches from 16
 * to 18.
 */
const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  L.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

function regionOf(map: L.Map): Region {
  const bounds = map.getBounds();
  // Brings a longitude back into -180 to 180 when the map was dragged around the world.
  const { lat: latitude, lng: longitude } = map.getCenter().wrap();
  return {
    latitude,
    longitude,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

export function Map({ region, onMoved }: MapProps) {
  const box = useRef<HTMLDivElement>(null);
  const drawn = useRef<L.Map>(null);
  /** The place that the screen has last given to the map, or was last told by it. */
  const known = useRef<{ centre: L.LatLng; zoom: number }>(null);
  // Lets the handler, attached only once, call the latest `onMoved` without building the map
  // again.
  const report = useEffectEvent(onMoved);

  useEffect(() => {
    const map = L.map(box.current!, { zoomControl: false, attributionControl: false, minZoom: MIN_ZOOM });
    drawn.current = map;
    L.control.attribution({ prefix: false, position: 'bottomleft' }).addTo(map);
    L.tileLayer(settings.mapTiles, { maxZoom: 19, attribution: settings.mapTilesSource }).addTo(map);
    let isResizing = false;
    map.on('moveend', () => {
      if (isResizing) return;
      const before = known.current;
      const now = { centre: map.getCenter(), zoom: map.getZoom() };
      // A window that changes its size moves the map too, by less than anybody sees.
      const distance = before && map.project(before.centre).distanceTo(map.project(now.centre));
      // Null means that no region has been set yet. Distances are in pixels at the present zoom; a
      // change of zoom counts even around the same centre.
      if (distance === null || (distance < 2 && before?.zoom === now.zoom)) return;
      // Remembered first: when the screen hands this region back, the effect below finds the
      // centre known and leaves the map alone.
      known.current = now;
      report(regionOf(map));
    });
    const watcher = new ResizeObserver(() => {
      const { centre, zoom } = known.current ?? {};
      // While another screen lies on top the map has no size.
      if (!box.current?.offsetWidth) return;
      // Resizes the map without moving it, then puts the former centre into its middle.
      isResizing = true;
      // Fires "moveend" before it returns, which the flag keeps from being reported or changing
      // `known`.
      map.invalidateSize({ animate: false, pan: false });
      isResizing = false;
      if (centre) map.setView(centre, zoom, { animate: false });
    });
    watcher.observe(box.current!);
    return () => {
      watcher.disconnect();
      map.remove();
    };
  }, []);

  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  useEffect(() => {
    const map = drawn.current!;
    const centre = L.latLng(latitude, longitude);
    // Wrapped, because `regionOf` reported it so: a centre dragged to 190 comes back as -170.
    // Other deltas around the same centre do not move the map.
    if (known.current?.centre.wrap().equals(centre)) return;
    const zoom = map.getBoundsZoom(boundsOf({ latitude, longitude, latitudeDelta, longitudeDelta }));
    // Must precede `setView`, whose "moveend" would otherwise be taken for the user's move.
    known.current = { centre, zoom };
    map.setView(centre, zoom, { animate: false });
  }, [latitude, longitude, latitudeDelta, longitudeDelta]);

  return <div ref={box} data-testid="map" style={{ flex: 1, zIndex: 0 }} />;
}
