/*
 * Draws the heading and text of one benefit, with a picture where the plan calls for it. The two
 * texts are built once and then placed in one of two layouts: beside a picture for a corporate
 * card, or under a heading row that can hold an icon.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { sectionText } from './sectionText';

type CardContentProps = {
  heading?: string;
  bodyText?: string;
  icon?: string;
  /**
   * Without this flag the ordinary layout leaves out the icon even when its address is known. The
   * corporate layout doesn't look at it.
   */
  isActivePlan?: boolean;
  /** Stands after the icon. */
  iconElement?: ReactNode;
  isExpired?: boolean;
  /** The card belongs to an employer's plan: its picture stands at the right, in a size of its own. */
  isCorporateCard?: boolean;
  /**
   * Read by the corporate layout alone, where it also decides whether the picture is drawn:
   * without a style there is none.
   */
  imageStyle?: StyleProp<ImageStyle>;
};

/** What a benefit gives. */
export function CardContent({ heading = '', bodyText = '', isExpired, ...props }: CardContentProps) {
  // Phones draw no vector pictures; each lies beside its copy.
  const source = { uri: props.icon?.replace('.svg', '.png') };
  // It comes last in each style list so that its colour overrides the normal one. While the plan
  // runs the value is false or undefined, which React Native ignores in a style list.
  const ended = isExpired && sectionText.ended;
  const title = <Text style={[sectionText.heading, ended]}>{heading}</Text>;
  const body = <Text style={[sectionText.body, ended]}>{bodyText}</Text>;
  if (props.isCorporateCard)
    return (
      <View style={styles.row}>
        <View style={styles.texts}>
          {title}
          {body}
        </View>
        {Boolean(props.imageStyle) && (
          <CachedImage
            source={source}
            resizeMode="contain"
            contentPosition="right"
            style={props.imageStyle}
          />
        )}
      </View>
    );
  // The icon needs both an address and an active plan, and it fades once the plan has expired.
  // iconElement is drawn regardless of either.
  return (
    <View style={styles.content}>
      <View style={styles.row}>
        {title}
        {!!props.icon && props.isActivePlan && (
          <CachedImage source={source} style={[styles.icon, isExpired && sectionText.endedIcon]} />
        )}
        {props.iconElement}
      </View>
      {body}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  texts: { flexShrink: 1, gap: 6, width: '70%' },
  icon: { width: 25, height: 25 },
});
