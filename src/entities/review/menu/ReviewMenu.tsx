/*
 * Offers what a person can do with a review: report it or its writer when it is someone else's,
 * modify or delete it when it is their own, or cancel it while its upload still runs. Deleting and
 * cancelling share one path, from the alert through `remove` to a toast, and differ only in their
 * texts. Once the review is gone for this person, `tellGone` announces the change to the lists and
 * then tells the owner of the menu.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { removeReview } from '@/api/graphql/reviews';
import { showAlert } from '@/platform/alert';
import { showShortToast } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import app from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { reviewsChanged } from '../changes';
import type { ReviewModifyOptions } from './modifyOptions';

export interface ReviewMenuProps {
  id: number | null;
  isMyReview: boolean;
  /**
   * Like `isModify`, it counts only for one's own review whose upload has ended.
   */
  isShowDelete: boolean;
  isModify?: boolean;
  /** False while the review's upload still runs. */
  isEndedLoadUploadFile: boolean;
  /** The writer. */
  reviewUser: number | string;
  /** Without it the menu can't offer to modify. */
  reviewModifyOptions?: ReviewModifyOptions;
  onClose: () => void;
  /** This person sees the review no more: it was deleted or reported, or its upload cancelled. */
  onModify?: () => void;
}

export function ReviewMenu(props: ReviewMenuProps) {
  const { id, reviewUser, reviewModifyOptions: data, onClose, onModify } = props;
  const screen = useScreen();

  // Naming the review and whether it is one's own tells listeners which one went; the calls of
  // `reviewsChanged` without an argument name none.
  function tellGone() {
    if (id) reviewsChanged({ id, isOwn: props.isMyReview });
    onModify?.();
  }

  // `data` may be undefined here, but the button that calls this is shown only when it is set.
  const modify = useDebouncedPress(() => {
    app.push('ModifyReview', { data });
    onClose();
  }, debounceDefaultTime());

  // A single run at a time, so a second confirmation can't send the removal twice while the first
  // is still waiting.
  const remove = useSingleRunCallback(async (reviewId: number, toast: string) => {
    if (!(await removeReview(reviewId))) {
      // It may be gone already.
      reviewsChanged();
      // The toast waits until `screen.isBack` resolves, on both the failing and the successful
      // path.
      await screen.isBack();
      showShortToast(t('review/remove/failed'));
      return;
    }
    // Lists are told before the menu closes and before the wait, so the review doesn't linger
    // until the toast.
    tellGone();
    onClose();
    await screen.isBack();
    showShortToast(t(toast));
  });

  // Comes after the hooks, which React needs to run in the same order on every render. Below it
  // `id` is a number, as `remove` requires; an id of 0 counts as none.
  if (!id) return null;

  // Returns a press handler. Declining closes the menu at once, while agreeing leaves that to
  // `remove`, which closes it after the request has succeeded.
  const askToRemove = (title: string, yes: string, no: string, toast: string) => () =>
    showAlert(t(title), '', [
      { text: t(yes), style: 'cancel', onPress: () => void remove(id, toast) },
      { text: t(no), onPress: onClose },
    ]);

  // The menu closes right away, but `tellGone` runs only when the report is finished, with the
  // review of this render.
  const reportReview = () => {
    app.navigate('CommonReport', {
      item: { type: 'K', type2: 'rozozaReview', id1: id },
      onFinishReport: tellGone,
    });
    onClose();
  };
  const reportUser = () => {
    app.navigate('CommonReport', {
      item: { type: 'U', id1: reviewUser },
      isUserReport: true,
      // It hides none of the writer's reviews.
      onFinishReport: () => reviewsChanged(),
    });
    onClose();
  };

  return (
    <View role="menu" style={styles.menu}>
      {!props.isMyReview ? (
        <>
          <MenuButton title={t('reported/feed')} onClick={reportReview} />
          <MenuButton title={t('reported/user')} onClick={reportUser} />
        </>
      ) : props.isEndedLoadUploadFile ? (
        <>
          {props.isModify && data && (
            <MenuButton title={t('modalList/modify')} icon={images.icon_edit_button} onClick={modify} />
          )}
          {props.isShowDelete && (
            <MenuButton
              title={t('commDelete')}
              icon={images.icon_comm_delete}
              onClick={askToRemove(
                'rozozaReview/deleteTitle',
                'rozozaReview/delete',
                'rozozaReview/cancelDelete',
                'toast/successDelete',
              )}
            />
          )}
        </>
      ) : (
        <MenuButton
          title={t('fullText/cancel')}
          icon={images.icon_comm_delete}
          onClick={askToRemove('review/cancel/desc', 'confirm/cancel', 'no', 'toast/successCancel')}
        />
      )}
    </View>
  );
}

/**
 * The press event is dropped, so `onClick` handlers get no argument.
 */
const MenuButton = ({
  title,
  icon,
  onClick,
}: {
  title: string;
  icon?: PackagedImage;
  onClick: () => void;
}) => (
  <Pressable role="menuitem" onPress={() => onClick()} style={styles.entry}>
    {icon && <Image source={icon} style={styles.icon} />}
    <Text style={styles.title}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  menu: { marginTop: unit2x(-15), paddingBottom: unit2x(15) },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(10),
    height: unit2x(50),
    paddingHorizontal: unit2x(18),
  },
  icon: { width: unit2x(20), height: unit2x(20) },
  title: { ...font.baseR30, color: color.black3 },
});
