import { Dimensions } from 'react-native';

/** The window as it was at the start; what must follow a turned phone or a resized browser asks again. */
export const { width: winWidth, height: winHeight } = Dimensions.get('window');

export const divisionFactorOf = (height: number) => (height > 750 ? 2.2 : height > 650 ? 1.7 : 1.5);

/** How many times the window is as high as the sheet with the steps of booking a lab test. */
export const divisionFactor = divisionFactorOf(winHeight);

/** Heights of the bar that leads to the cart. */
export const GO_TO_CART_HEIGHT = 70;
export const GO_TO_CART_HEIGHT_ORVANA_PLAN_ADDED = 90;
/** The strip about membership, above that bar. */
export const NON_ORVANA_NUDGE_HEIGHT = 35;

/** Height of a banner. */
export const imgHeight = 160;
/** Milliseconds. */
export const AUTO_SCROLL_INTERVAL = 3000;
export const HOMEPAGE_CAROUSEL_LOOP_CLONE_PER_SLIDE = 1;

/** Bread crumbs that are longer together than this are shortened. */
export const BREAD_CRUMB_MAX_LENGTH = 60;
/** To how many letters the last bread crumb is shortened. */
export const LAST_BREAD_CRUMB_LENGTH = 45;
/** A last bread crumb that is shorter than this is not shortened. */
export const LAST_BREAD_CRUMB_MAXLENGTH = 46;
export const ELLIPSES = '...';
