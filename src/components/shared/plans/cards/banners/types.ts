type Text = string | null;

/** A banner, as the operator has set it up. */
export type Banner = {
  _id?: string;
  banner?: Text;
  banner_display_type?: Text;
  cta_action?: {
    type?: Text;
    url?: Text;
    meta?: {
      /** For a chat, the telephone number. */
      action?: Text;
      message?: Text;
      app_action?: Text;
      category_id?: Text;
      category_name?: Text;
    } | null;
  } | null;
  /** Words over the picture. */
  banner_template_info?: Partial<Record<BannerText, Text>> | null;
};

type BannerText =
  | 'headerText1'
  | 'headerText2'
  | 'headerText3'
  | 'subHeaderText1'
  | 'subHeaderText2'
  | 'Button'
  | 'ButtonSubText'
  | 'fineText';
