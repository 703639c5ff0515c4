import { useEffect, useEffectEvent } from 'react';
import {
  CARD_ID,
  CARD_TYPE,
  type CardKey,
  type WidgetLists,
  type WidgetReply,
  type WidgetRequest,
} from '@/api/endpoints/widget';
import { useAutoKeyApiV4Query, type AutoKeyOptions } from '@/api/v4';

export interface CardProps {
  /** At least half of the card shows. Known only of the two with reviews. */
  inViewPort: boolean;
  refreshing: boolean;
}

/** Most cards come twice: for the skin and for the personal colour. */
export type Topic = 'skin' | 'personalColor';

export const topicOf = (topic: Topic): WidgetRequest['topic'] => [
  topic === 'skin' ? 'TEXTURE' : 'COLOR_TONE',
];

/** How a card's request begins. */
export const cardRequest = (card: CardKey) => ({
  type: CARD_TYPE[card],
  id: CARD_ID[card],
  version: 1 as const,
});

/** The server knows a base skin type by two digits. */
export const twoDigits = (id: string) => id.padStart(2, '0');

/** Asks again, once for each pull. */
export function useRefetch(refreshing: boolean, refetch: () => unknown) {
  const again = useEffectEvent(refetch);
  useEffect(() => {
    if (refreshing) again();
  }, [refreshing]);
}

export function useWidget(
  request: WidgetRequest,
  refreshing: boolean,
  queryOptions?: AutoKeyOptions<WidgetReply, WidgetLists>['queryOptions'],
) {
  const query = useAutoKeyApiV4Query<WidgetReply, WidgetLists>('/widget', request, {
    transform: ({ data }) => data ?? {},
    queryOptions,
  });
  useRefetch(refreshing, query.refetch);
  return query;
}
