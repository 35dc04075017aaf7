/**
 * What `UIElements` shows or plays only later. Imported from here, since every import puts the names of all the
 * files that it stands for into the first script.
 */
export const alertLayer = () => import('./AlertLayer');
export const callSounds = () => import('./callSounds');
export const feedbackPopup = () => import('./MedAndTestFeedbackPopup');
export const sound = () => import('@/platform/sound');
