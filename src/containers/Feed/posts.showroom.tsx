import { useState } from 'react';
import { FeedCategoryModalList } from '@/entities/post/pickers';

export const title = '게시물 카테고리';

export function Content() {
  const [category, setCategory] = useState(0);
  return <FeedCategoryModalList currentCategory={category} onClickCategory={setCategory} />;
}
