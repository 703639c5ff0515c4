import { useRef, useState } from 'react';
import type { Comment } from '@/entities/comment/comment';
import { useOnShow } from '@/store/hooks/useOnShow';
import type { VideoId } from './model';
import { getVideoComment, requestCommentFetch } from './requests';

/** The newest comment under a video and the number of all. It looks for news whenever the page comes to the front. */
export function useLatestComment(video: VideoId) {
  const [comment, setComment] = useState<Comment>();
  const [count, setCount] = useState(0);
  const last = useRef<string>(undefined);
  const isRead = useRef(false);

  async function reload() {
    const latest = await getVideoComment(video);
    isRead.current = latest?.count !== undefined;
    if (latest) setComment(latest.comment);
    if (latest?.count !== undefined) setCount(latest.count);
  }

  async function lookForNews() {
    const wasRead = isRead.current;
    if (!wasRead) void reload();
    const news = await requestCommentFetch(video, last.current);
    if (!news) return;
    last.current = news.timestamp;
    if (news.updated && wasRead) void reload();
  }
  useOnShow(() => void lookForNews());

  /** The open board counts for itself; fewer than before means that the newest may be gone. */
  function followCount(counted: number) {
    if (counted < count) void reload();
    setCount(counted);
  }

  return { comment, count, reload, followCount };
}
