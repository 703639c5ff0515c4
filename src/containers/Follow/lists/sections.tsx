/*
 * Offers two ready-made lists of people, one of suggestions and one of followings, drawn with the
 * same `FollowRow`. Both take their data from the caller and pass the remaining props on to the
 * rows as handlers. Neither loads anything itself.
 */
import { Blank } from '@/components/Layout';
import { RecyclingList } from '@/components/RecyclingList';
import { unit2x } from '@/theme';
import { FollowRow, type ListedUser, type RowHandlers } from '../rows/FollowRenderItem';
import { SHOWN_SUGGESTIONS } from './entries';
import { RecommendedRozozaSectionHeader } from './parts';

/**
 * Keys rest on the user ID alone, so a list that uses this must not hold the same person twice.
 */
export const keyOfRow = ({ user }: ListedUser) => String(user.userId);

/**
 * `onClickShowMoreRozoza` matters in the short form alone, as the full form has no heading to
 * press.
 */
interface RecommendedRozozaSectionProps extends RowHandlers {
  recommendRozozalist: ListedUser[];
  shouldShowFullSize?: boolean;
  onClickShowMoreRozoza?: () => void;
}

/**
 * From 10 suggestions the short form shows 2 under a heading; the full form shows all 10 under a
 * small gap.
 */
export const RecommendedRozozaSection = ({
  recommendRozozalist,
  shouldShowFullSize,
  onClickShowMoreRozoza = () => {},
  ...handlers
}: RecommendedRozozaSectionProps) => (
  <RecyclingList
    data={shouldShowFullSize ? recommendRozozalist : recommendRozozalist.slice(0, SHOWN_SUGGESTIONS)}
    keyExtractor={keyOfRow}
    renderItem={({ item }) => <FollowRow row={item} {...handlers} />}
    above={[
      shouldShowFullSize ? (
        <Blank key="gap" size={unit2x(10)} />
      ) : (
        <RecommendedRozozaSectionHeader key="head" onClick={onClickShowMoreRozoza} />
      ),
    ]}
    ListFooterComponent={<Blank size={unit2x(20)} />}
    showsVerticalScrollIndicator={false}
  />
);

/**
 * Takes bare users, without the partner that a listed row may have, so names and pictures here are
 * the members' own.
 */
interface FollowingUserSectionProps extends RowHandlers {
  followinglist: ListedUser['user'][];
  onEndReached?: () => void;
}

export const FollowingUserSection = ({
  followinglist,
  onEndReached,
  ...handlers
}: FollowingUserSectionProps) => (
  <RecyclingList
    data={followinglist}
    keyExtractor={(user) => keyOfRow({ user })}
    renderItem={({ item }) => <FollowRow row={{ user: item }} {...handlers} />}
    onEndReached={onEndReached}
    onEndReachedThreshold={0.3}
    showsVerticalScrollIndicator={false}
  />
);
