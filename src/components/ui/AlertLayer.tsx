import type { ComponentProps } from 'react';
import { GlobalAlert } from './GlobalAlert';
import { TopLayer } from './TopLayer';

/** The global alert in a layer over everything else. */
export default function AlertLayer(props: ComponentProps<typeof GlobalAlert>) {
  return (
    <TopLayer onRequestClose={props.onPressOutside}>
      <GlobalAlert {...props} />
    </TopLayer>
  );
}
