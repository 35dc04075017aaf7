import RenderHTML, { type MixedStyleDeclaration } from '@native-html/render';
import { memo } from 'react';
import { Linking, useWindowDimensions, type TextStyle } from 'react-native';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { CommonBugFender } from '@/platform/logging';
import { colors, fonts } from './theme';

type HtmlTextProps = {
  html: string;
  /** How wide pictures may be; the screen, unless told otherwise. */
  contentWidth?: number;
  /** Replaces the look of the text. Keep it constant. */
  baseStyle?: MixedStyleDeclaration;
  /** Without them a link is only a text. */
  hasLinks?: boolean;
  /** Without them nothing that the texts say of their own look counts. */
  hasOwnStyles?: boolean;
};

/** Texts of the back end that are marked up as HTML, in the application's own type. */
export const HtmlText = memo(function HtmlText({
  html,
  contentWidth,
  baseStyle = base,
  hasLinks = true,
  hasOwnStyles = true,
}: HtmlTextProps) {
  const { width } = useWindowDimensions();
  return (
    <RenderHTML
      source={{ html }}
      contentWidth={contentWidth ?? width}
      baseStyle={baseStyle}
      tagsStyles={tagsStyles}
      systemFonts={systemFonts}
      enableCSSInlineProcessing={hasOwnStyles}
      ignoredStyles={ignoredStyles}
      ignoredDomTags={ignoredTags}
      domVisitors={hasLinks ? visitors : visitorsWithoutLinks}
      defaultTextProps={textProps}
      renderersProps={renderersProps}
    />
  );
});

// Browsers are told what to use in place of a face; the renderer wants its name alone.
const nameOf = ({ fontFamily }: TextStyle) => fontFamily!.split(',')[0]!;
const boldFace = nameOf(fonts.IBMPlexSansBold());
/** For a `baseStyle` of its own. */
export const regularFace = nameOf(fonts.IBMPlexSansRegular());
export const lightFace = nameOf(fonts.IBMPlexSansLight());
export const mediumFace = nameOf(fonts.IBMPlexSansMedium());

// The renderer builds itself anew whenever one of these is another object.
const base: MixedStyleDeclaration = {
  fontFamily: regularFace,
  fontSize: 14,
  lineHeight: 20,
  color: colors.SHERPA_BLUE,
};
const bold = { fontFamily: boldFace, fontWeight: 'normal' } as const;
const block = { marginTop: 0, marginBottom: 8 };
const heading = { ...bold, ...block, fontSize: 15 };
const tagsStyles = {
  b: bold,
  strong: bold,
  p: block,
  ul: block,
  ol: block,
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
  a: { color: colors.BUTTON_TEAL_BLUE },
};
const systemFonts = [regularFace, boldFace, lightFace, mediumFace];
const ignoredStyles = [
  'lineHeight',
  'marginBottom',
  'color',
  'textAlign',
  'fontSize',
  'fontFamily',
] as const satisfies (keyof MixedStyleDeclaration)[];
const ignoredTags = ['script', 'style', 'iframe', 'form', 'input', 'button'];
const textProps = { allowFontScaling: false };

type Element = { name: string; attribs: Record<string, string> };

const visitors = {
  /** A link to somewhere unknown is only a text. */
  onElement(element: Element) {
    if (element.name === 'a' && !mayOpenAddress(element.attribs.href)) element.name = 'span';
  },
};
const visitorsWithoutLinks = {
  onElement(element: Element) {
    if (element.name === 'a') element.name = 'span';
  },
};
const renderersProps = {
  a: {
    onPress: (_: unknown, address: string) =>
      void Linking.openURL(address).catch((error: unknown) => CommonBugFender('openURL_error', error)),
  },
};
