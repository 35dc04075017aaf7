import { render, screen } from '@testing-library/react-native';
import { WindowEdges } from '@/components/ui/windowEdges';
import { RestartPrompt } from './RestartPrompt';

test("the restart stands above the phone's own buttons", async () => {
  await render(
    <WindowEdges value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <RestartPrompt visible />
    </WindowEdges>,
  );
  expect(screen.root).toHaveStyle({ paddingBottom: 60 });
});
