/*
 * Opens ImageSliderScreen in a Modal over the page. The screen is not reached by navigation here,
 * so a NavigationRouteContext supplies the route with its pictures and heading. One number drives
 * it all: above zero it opens the Modal and sets how many pictures are passed, and zero closes it.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Button } from '@/components/ui/Button';
import { ImageSliderScreen } from '@/components/ui/ImageSliderScreen';
import { subscribe } from '@/platform/bus';
import { Section } from './Section';

/**
 * The markup must be encoded, since its quotes, angle brackets and the percent signs of '100%'
 * would not survive in a data URI as they are.
 */
const draw = (colour: string, width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${colour}"/><circle cx="50%" cy="50%" r="40" fill="white"/></svg>`,
  )}`;
const pictures = [draw('teal', 300, 600), draw('orange', 800, 300), draw('navy', 400, 400)];

export function Pictures() {
  const [count, setCount] = useState(0);
  // The screen's own way back arrives as a message on the bus, which closes the Modal. The result
  // of `subscribe` goes to React as the cleanup of the effect.
  useEffect(() => subscribe(PubSubTypes.Back, () => setCount(0)), []);
  return (
    <Section title="Pictures over the whole screen">
      <Button title="THREE PICTURES" onPress={() => setCount(3)} />
      <Button title="ONE PICTURE" onPress={() => setCount(1)} />
      {count > 0 && (
        <Modal onRequestClose={() => setCount(0)}>
          <NavigationRouteContext
            value={{
              key: 'pictures',
              name: 'pictures',
              params: {
                images: pictures.slice(0, count),
                heading: 'Prescription of a person with a long name',
              },
            }}
          >
            <ImageSliderScreen />
          </NavigationRouteContext>
        </Modal>
      )}
    </Section>
  );
}
