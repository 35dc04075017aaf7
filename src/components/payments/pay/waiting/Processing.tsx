import { Animation } from '@/platform/animation';
import processing from './paymentProcessing.json';

/** A module of its own: the player of animations comes with it, and no other part of paying needs that. */
export const Processing = ({ size }: { size: number }) => <Animation source={processing} size={size} />;
