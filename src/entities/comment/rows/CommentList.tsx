/*
 * Gives lists of comments their common spacing, keys and scrolling; the caller's props are spread
 * last and so override any of these defaults.
 */
import { Blank } from '@/components/Layout';
import { RecyclingList, type RecyclingListProps } from '@/components/RecyclingList';
import { unit2x } from '@/theme';
import type { Comment } from '../comment';

const Gap = () => <Blank size={unit2x(20)} />;
/**
 * List keys have to be strings, hence the conversion.
 */
const keyOf = ({ idx }: Comment) => String(idx);

export const CommentList = (list: RecyclingListProps<Comment>) => (
  <RecyclingList
    screensAhead={4}
    keyExtractor={keyOf}
    ItemSeparatorComponent={Gap}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    {...list}
  />
);
