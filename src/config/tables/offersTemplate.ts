/**
 * Turns a few colours per template into the full nested description of an offer banner. `template`
 * fills in the parts that the banners share, and the table holds the results by name. A name that
 * the table lacks gives `undefined`, which the type makes the caller deal with.
 */
type OfferNotch = { type: string; text_color: string; bg_color: string; img_src: string };

export type OfferTemplate = {
  template_name: string;
  banner_bg_color: { gradients: string; primary_color: string; secondary_color: string };
  title_text_color: string;
  subtitle_text_color: string;
  coupon_color: string;
  left_notch: OfferNotch;
  /**
   * The reverse of the left notch: a picture named by `img_src`, with both colours left empty.
   */
  right_notch: OfferNotch;
  cta: { bg_color: string; text_color: string };
};

/**
 * One text colour serves the title, the subtitle and the coupon. For `default` these three become
 * #A15D59, the left notch #0B92DE and the button #FCB716. In the pair the primary colour comes
 * first, and `name` repeats the template's key in the table.
 */
const template = (
  name: string,
  [primary, secondary]: [string, string],
  textColour: string,
  notchColour: string,
  buttonColour: string,
): OfferTemplate => ({
  template_name: name,
  banner_bg_color: { gradients: 'linear-gradient', primary_color: primary, secondary_color: secondary },
  title_text_color: textColour,
  subtitle_text_color: textColour,
  coupon_color: textColour,
  left_notch: { type: 'text', text_color: '#FFFFFF', bg_color: notchColour, img_src: '' },
  right_notch: { type: 'image', text_color: '', bg_color: '', img_src: 'percentage_icon' },
  cta: { bg_color: buttonColour, text_color: '#FFFFFF' },
});

/** Colours of an offer banner, by the template that the back end names. */
export const DEFAULT_OFFERS_TEMPLATE: { templates: Record<string, OfferTemplate | undefined> } = {
  templates: {
    default: template('default', ['#FFE7AA', '#FCEFD0'], '#A15D59', '#0B92DE', '#FCB716'),
    pharmacy_first_transaction: template(
      'pharmacy_first_transaction',
      ['rgba(252, 239, 208, 0.6)', '#FFE7AA'],
      '#A15D59',
      '#0B92DE',
      '#FCB716',
    ),
    consultation_first: template(
      'consultation_first',
      ['rgba(252, 220, 255, 0.6)', '#FBD0FF'],
      '#81407C',
      '#3BCA9F',
      '#81407C',
    ),
  },
};
