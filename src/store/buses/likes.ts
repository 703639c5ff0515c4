export type LikeEvent = 'like_creator' | 'like_goods' | 'like_video' | 'following';
type LikeObserver = (name: LikeEvent, key: string) => void;

const observers: LikeObserver[] = [];

/** Observers register when their module loads and stay for as long as the app runs. */
export const addEventObserver = (observer: LikeObserver) => {
  observers.push(observer);
};

export const notifyEvent = (name: LikeEvent, key: string) => {
  for (const observer of observers) observer(name, key);
};
