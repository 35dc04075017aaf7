import { memo } from 'react';
import { Image, type ImageStyle } from 'react-native';

/** The plan's own logo, from the address that the back end gives. */
export const MembershipHeaderLogo = memo(function MembershipHeaderLogo(props: {
  src?: string;
  style?: ImageStyle;
}) {
  return <Image source={{ uri: props.src }} style={{ ...props.style }} resizeMode="contain" />;
});
