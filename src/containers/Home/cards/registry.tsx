import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CardViewItem } from '@/api/v4/cards';

export interface ItemViewProps extends CardViewItem {
  containerStyle?: StyleProp<ViewStyle>;
  /** Told of a tap, before its link opens. */
  log?: (item: CardViewItem) => void;
}

type ItemView = ComponentType<ItemViewProps>;

/** Items hold items, so the views find each other here and not by import. */
export const itemViewRegistry = new Map<string, ItemView>();

/** Only the first call counts. */
export function registerItemView(views: Record<string, ItemView>) {
  if (itemViewRegistry.size > 0) return;
  for (const [type, view] of Object.entries(views)) itemViewRegistry.set(type, view);
}

/** Draws an item by its type; nothing for a type that this version doesn't know. */
export function renderItemView(item: ItemViewProps, key?: number | string) {
  const View = itemViewRegistry.get(item.type);
  return View ? <View key={key} {...item} /> : null;
}
