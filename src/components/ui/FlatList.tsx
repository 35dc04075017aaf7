/*
 * Wraps React Native's `FlatList` so that its props, a ref among them, go through `useScroller`
 * first.
 */
import type { Ref } from 'react';
import { FlatList as NativeFlatList, type FlatListProps } from 'react-native';
import { useScroller } from './useScroller';

export type FlatListRef<Item> = NativeFlatList<Item>;

type Props<Item> = FlatListProps<Item> & { ref?: Ref<FlatListRef<Item>> };

export const FlatList = <Item,>(props: Props<Item>) => <NativeFlatList {...useScroller(props)} />;
