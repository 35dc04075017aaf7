/** No phone is wider than this. */
const WIDEST_PHONE = 500;

/** Banners are drawn for phones, which they fill from edge to edge; wider, their lettering would be pulled out of shape. */
export const bannerFit = (screenWidth: number) => (screenWidth > WIDEST_PHONE ? 'contain' : 'stretch');
