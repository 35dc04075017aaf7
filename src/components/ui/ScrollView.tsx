/*
 * Passes the props, `ref` included, through `useScroller` before handing the result to React
 * Native's own `ScrollView`.
 */
import type { ComponentRef, Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps } from 'react-native';
import { useScroller } from './useScroller';

type Props = ScrollViewProps & { ref?: Ref<ComponentRef<typeof NativeScrollView>> };

export const ScrollView = (props: Props) => <NativeScrollView {...useScroller(props)} />;
