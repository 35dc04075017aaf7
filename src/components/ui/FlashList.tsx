import { FlashList as NativeFlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { useScroller } from './useScroller';

type Props<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> };

/** A list of any length: it draws its rows again for others. */
export const FlashList = <Item,>(props: Props<Item>) => <NativeFlashList {...useScroller(props)} />;
