import { contentRefresh, refreshNames } from '@/store/buses/refresh';

/** After a comment or its writer was removed or reported: the boards of the category read anew, or all boards. */
export const commentsChanged = (category?: number) =>
  contentRefresh.refresh(refreshNames.commentReport, category === undefined ? null : { category });
