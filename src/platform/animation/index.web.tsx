import lottie from 'lottie-web/build/player/lottie_light_canvas';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStandsStill } from '../motion';

type Props = { source: object; size: number; loop?: boolean; onEnd?: () => void };

const UNTIL_STILL = 150;

export function Animation({ source, size, loop = true, onEnd }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const end = useEffectEvent(() => onEnd?.());
  const standsStill = useStandsStill();
  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: box.current!,
      // The player writes into the record that it is given.
      animationData: structuredClone(source),
      loop,
      autoplay: !standsStill,
      // Drawn as SVG elements, every frame would have the browser paint the page anew.
      renderer: 'canvas',
    });
    animation.addEventListener('complete', () => end());
    // Draws the frames that the animation has, and none in between.
    animation.setSubframe(false);
    if (standsStill) {
      animation.goToAndStop(animation.totalFrames / 2, true);
      return () => animation.destroy();
    }
    // An animation that plays once must reach its end, which it reports.
    const stopResting = loop ? restUnseen(box.current!, animation) : undefined;
    return () => {
      stopResting?.();
      animation.destroy();
    };
  }, [source, loop, standsStill]);
  return <div ref={box} aria-hidden style={{ width: size, height: size, flexShrink: 0 }} />;
}

/** Every picture is drawn by the thread that also moves the page: it rests while the page moves or hides it. */
function restUnseen(box: Element, animation: { play: () => void; pause: () => void }) {
  let isSeen = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const goOn = () => {
    timer = undefined;
    if (isSeen) animation.play();
  };
  const observer = new IntersectionObserver((entries) => {
    isSeen = entries.at(-1)?.isIntersecting ?? false;
    if (!isSeen) animation.pause();
    else if (!timer) animation.play();
  });
  const waitForPage = () => {
    clearTimeout(timer);
    timer = setTimeout(goOn, UNTIL_STILL);
    animation.pause();
  };
  observer.observe(box);
  // Scrolling does not bubble.
  document.addEventListener('scroll', waitForPage, { capture: true, passive: true });
  return () => {
    clearTimeout(timer);
    observer.disconnect();
    document.removeEventListener('scroll', waitForPage, { capture: true });
  };
}
