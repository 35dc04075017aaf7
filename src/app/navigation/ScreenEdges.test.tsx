import { render, screen } from '@testing-library/react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { WindowEdges } from '@/components/ui/windowEdges';
import { ScreenEdges } from './ScreenEdges';

const Told = ({ by }: { by: string }) => <Text>{`${by} ${useSafeAreaInsets().top}`}</Text>;

test('a screen begins below the clock, and a layer over it knows where that is', async () => {
  await render(
    <WindowEdges value={{ top: 47, right: 0, bottom: 34, left: 0 }}>
      <ScreenEdges>
        <Told by="screen" />
        <Overlay name="Layer">
          <Told by="layer" />
        </Overlay>
      </ScreenEdges>
    </WindowEdges>,
  );
  expect(screen.root).toHaveStyle({ paddingTop: 47, paddingBottom: 34 });
  expect(screen.getByText('screen 0')).toBeOnTheScreen();
  expect(screen.getByText('layer 47')).toBeOnTheScreen();
});
