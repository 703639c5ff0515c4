/*
 * Looks up the component for a card number and draws it inside an error boundary. The body
 * receives every prop except the number. When something below it throws during rendering, the
 * error is logged under that number and the card draws nothing from then on, since no code sets
 * the failure flag back.
 */
import { Component, type ComponentType } from 'react';
import { logError } from '@/api/logging/errors';
import type { CardNumber } from '../structure';
import type { CardProps } from '../widget';
import { MatchingInducePersonalColor, MatchingInduceSkin } from './MatchingInduce';
import { MatchingVideoPersonalColor, MatchingVideoSkin } from './MatchingVideos';
import { PopularCosmeticsPersonalColor, PopularCosmeticsSkin } from './PopularCosmetics';
import {
  같은스킨제품클릭한유저의관심제품캐러셀,
  같은퍼컬제품클릭한유저의관심제품캐러셀,
  나의퍼컬추천제품캐러셀,
} from './productCarousels';
import { RecommendBaseReviewPersonalColor, RecommendBaseReviewSkin } from './RecommendBaseReview';

const cardOf: Record<CardNumber, ComponentType<CardProps>> = {
  1: RecommendBaseReviewPersonalColor,
  2: 나의퍼컬추천제품캐러셀,
  3: PopularCosmeticsPersonalColor,
  4: MatchingVideoPersonalColor,
  5: 같은퍼컬제품클릭한유저의관심제품캐러셀,
  6: MatchingInducePersonalColor,
  7: RecommendBaseReviewSkin,
  8: 같은스킨제품클릭한유저의관심제품캐러셀,
  9: PopularCosmeticsSkin,
  10: MatchingVideoSkin,
  // Draws nothing, but the entry has to exist because the Record type demands a component for each
  // CardNumber.
  11: () => null,
  12: MatchingInduceSkin,
};

/** A card that can't be drawn leaves the others alone. */
export class Card extends Component<CardProps & { number: CardNumber }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  /**
   * Only these props count as a change, so a parent that renders again with the same values costs
   * the card nothing. A prop added to CardProps must be compared here too, or the bodies won't see
   * its new value until one of the others changes.
   */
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
