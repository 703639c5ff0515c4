import { Component, type ComponentType } from 'react';
import { logError } from '@/api/logging/errors';
import type { CardNumber } from '../structure';
import type { CardProps, Topic } from '../widget';
import { MatchingInduce } from './MatchingInduce';
import { MatchingVideos } from './MatchingVideos';
import { PopularCosmeticsPersonalColor, PopularCosmeticsSkin } from './PopularCosmetics';
import { ClickedTogether, ForMyColor, ForMySkin } from './productCarousels';
import { RecommendBaseReview } from './RecommendBaseReview';

const about = (topic: Topic, Body: ComponentType<CardProps & { topic: Topic }>) =>
  function TopicCard(props: CardProps) {
    return <Body {...props} topic={topic} />;
  };

const cardOf: Record<CardNumber, ComponentType<CardProps>> = {
  1: about('personalColor', RecommendBaseReview),
  2: ForMyColor,
  3: PopularCosmeticsPersonalColor,
  4: about('personalColor', MatchingVideos),
  5: ClickedTogether,
  6: about('personalColor', MatchingInduce),
  7: about('skin', RecommendBaseReview),
  8: ForMySkin,
  9: PopularCosmeticsSkin,
  10: about('skin', MatchingVideos),
  11: () => null,
  12: about('skin', MatchingInduce),
};

/** A card that can't be drawn leaves the others alone. */
export class Card extends Component<CardProps & { number: CardNumber }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override shouldComponentUpdate(
    { number, inViewPort, refreshing }: Card['props'],
    { hasFailed }: Card['state'],
  ) {
    const now = this.props;
    return (
      hasFailed || number !== now.number || inViewPort !== now.inViewPort || refreshing !== now.refreshing
    );
  }

  override componentDidCatch(error: Error) {
    logError(`matching_card_failure_${this.props.number}`, error);
  }

  override render() {
    const { number, ...props } = this.props;
    const Body = cardOf[number];
    return this.state.hasFailed ? null : <Body {...props} />;
  }
}
