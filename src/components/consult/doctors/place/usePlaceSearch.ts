/*
 * Turns typed text into a list of places, with one request per pause instead of one per key.
 * `type` restarts a timer that calls `search`, and the `latest` ref decides whether an answer
 * still belongs to the text.
 */
import { useEffect, useRef, useState } from 'react';
import { locationSearch } from '@/helpers/location';
import { CommonBugFender } from '@/helpers/logging';
import { localPlaces, SHORTEST_SEARCH, type FoundPlace } from './model';

/**
 * In milliseconds. Keys pressed at 0 and 300 lead to a single search at 800.
 */
const PAUSE = 500;

/** Searches once the user pauses typing. */
export function usePlaceSearch() {
  const [text, setText] = useState('');
  const [found, setFound] = useState<FoundPlace[]>([]);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A ref, because a running search would see the `text` of the render that started it.
  const latest = useRef('');
  useEffect(() => () => clearTimeout(pending.current), []);

  async function search(wanted: string) {
    try {
      const places = localPlaces(await locationSearch(wanted));
      // A slow answer must not replace the places of a newer text.
      if (latest.current === wanted) setFound(places);
    } catch (error) {
      void CommonBugFender('SelectLocation', error);
    }
  }

  function type(typed: string) {
    setText(typed);
    latest.current = typed;
    clearTimeout(pending.current);
    if (typed.length >= SHORTEST_SEARCH) pending.current = setTimeout(() => void search(typed), PAUSE);
  }

  function clear() {
    // Going through `type` also stops the waiting timer and makes the answer of a running search
    // outdated.
    type('');
    setFound([]);
  }

  return { text, found: text.length >= SHORTEST_SEARCH ? found : [], type, clear };
}
