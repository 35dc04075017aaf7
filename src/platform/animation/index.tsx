import LottieView, { type LottieViewProps } from 'lottie-react-native';

type Props = {
  /** A vector animation as its JSON record. */
  source: LottieViewProps['source'];
  size: number;
  loop?: boolean;
  onEnd?: () => void;
};

export function Animation({ source, size, loop = true, onEnd }: Props) {
  return (
    <LottieView
      source={source}
      autoPlay
      loop={loop}
      onAnimationFinish={() => onEnd?.()}
      style={{ width: size, height: size }}
    />
  );
}
