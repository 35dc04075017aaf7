import LottieView, { type LottieViewProps } from 'lottie-react-native';
import { useStandsStill } from '../motion';

type Props = {
  /** A vector animation as its JSON record. */
  source: LottieViewProps['source'];
  size: number;
  loop?: boolean;
  onEnd?: () => void;
};

export function Animation({ source, size, loop = true, onEnd }: Props) {
  const standsStill = useStandsStill();
  return (
    <LottieView
      // The player reads this only at its start.
      key={String(standsStill)}
      source={source}
      autoPlay={!standsStill}
      progress={standsStill ? 0.5 : undefined}
      loop={loop}
      onAnimationFinish={() => onEnd?.()}
      style={{ width: size, height: size }}
    />
  );
}
