import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useRef } from 'react';

type Props = { source: object; size: number; loop?: boolean; onEnd?: () => void };

export function Animation({ source, size, loop = true, onEnd }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: box.current!,
      // The player writes into the record that it is given.
      animationData: structuredClone(source),
      loop,
      autoplay: true,
      renderer: 'svg',
    });
    animation.addEventListener('complete', () => end());
    // Browsers draw it also where nobody sees it, and pages stutter for it.
    const observer = new IntersectionObserver(([entry]) =>
      entry?.isIntersecting ? animation.play() : animation.pause(),
    );
    // What plays once reports its end, once.
    if (loop) observer.observe(box.current!);
    return () => {
      observer.disconnect();
      animation.destroy();
    };
  }, [source, loop]);
  return <div ref={box} aria-hidden style={{ width: size, height: size }} />;
}
