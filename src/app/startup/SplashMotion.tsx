/*
 * Draws the moving part of the start: the logo with a single beat, and below it a loader. The
 * loader picks one pair of icon and motion hook from a table and spreads the hook's style over the
 * icon.
 */
import { useState } from 'react';
import { SplashCapsule } from '@/components/ui/icons/SplashCapsule';
import { SplashStethoscope } from '@/components/ui/icons/SplashStethoscope';
import { SplashSyringe } from '@/components/ui/icons/SplashSyringe';
import { AnimatedView } from '@/components/ui/AnimatedView';
import { useBeat, usePulse, useTurn } from './motion';
import { SplashLogo } from './SplashLogo';

const loaders = [
  { Icon: SplashCapsule, useMotion: useTurn },
  { Icon: SplashSyringe, useMotion: useTurn },
  { Icon: SplashStethoscope, useMotion: usePulse },
];

/** The logo beats once; below it one of three pictures keeps moving, another at each start. */
export default function SplashMotion() {
  return (
    <>
      <AnimatedView style={useBeat()}>
        <SplashLogo />
      </AnimatedView>
      <Loader />
    </>
  );
}

function Loader() {
  // The initializer runs once per mount, so a re-render keeps both the icon and its hook; a new
  // draw could swap hooks between renders. A draw of 0.5 gives floor(1.5) = 1, the syringe.
  const [{ Icon, useMotion }] = useState(() => loaders[Math.floor(Math.random() * loaders.length)]);
  return (
    <AnimatedView style={[{ position: 'absolute', bottom: 50 }, useMotion()]}>
      <Icon style={{ width: 70, height: 70 }} />
    </AnimatedView>
  );
}
