/*
 * Shows a bottom sheet for the one comment named in the `commentmodal` state and carries out what
 * is pressed in it: deletion of one's own comment, or else a report of the comment or of its
 * writer. The store decides whether the sheet is open, and an effect passes that on through the
 * sheet's ref. The entries call `close`, which changes the store, and the sheet follows from
 * there. Deletions and finished reports are announced with `commentsChanged`, so the menu needs no
 * access to the lists.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { tellRefusal, toastForPress } from '@/shared/toasts';
import { loadCommentBanner } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { alertWithOK, selectionAlert } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import { color, font, getBottomSpaceForIPhoneX, layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { commentsChanged } from './changes';
import type { CommentBoard } from './comment';
import { readComment } from './readComment';

const TOAST_DELAY = 1000;

/** The menu of the comment whose row asked for it. Each screen with comments holds one for its board. */
export function CommentModal({ bbsId }: Pick<CommentBoard, 'bbsId'>) {
  const navigation = useNavigation();
  const screen = useScreen();
  const { isOpen, from, idx = 0, isMine = false, userId } = useAppSelector((state) => state.commentmodal);
  const category = Number(from);
  const sheet = useRef<SheetHandle>(null);
  // The screens below hold one too.
  const isShown = useIsFocused() && isOpen;

  function close() {
    if (isOpen) dispatchStore(loadCommentBanner(false, from, idx, isMine, ''));
  }
  // An effect event sees the `isOpen` of the latest render. When the screen loses focus it is
  // still true and the store is told; after `close` it is false already and nothing is dispatched
  // a second time.
  const onLeft = useEffectEvent(() => {
    sheet.current?.close();
    close();
  });
  useEffect(() => {
    if (!isShown) return undefined;
    sheet.current?.open();
    return () => onLeft();
  }, [isShown]);

  const remove = useSingleRunCallback(async () => {
    const toast = toastForPress();
    // A refusal alone doesn't count as failure: the comment is read again, and `useYn` 'N' means
    // that it is deleted after all.
    const isDeleted =
      (await graphqlApi.commentDel(category, idx)) ||
      (await readComment({ category, bbsId }, idx))?.useYn === 'N';
    if (!isDeleted) {
      // It may be gone already.
      commentsChanged(category);
      const text = t('comments/deleteFailed');
      tellRefusal(screen, text, () => alertWithOK(t('alert'), text));
      return;
    }
    // The index is passed only here, where the deletion is certain. The calls without it say no
    // more than that something in the category may have changed.
    commentsChanged(category, idx);
    close();
    await yieldFor(TOAST_DELAY);
    toast(t('delCommComplete'));
  });
  const askToRemove = () =>
    selectionAlert(t('alert'), t('delCommAlert'), t('cancel'), t('confirmed'), () => void remove());

  const onFinishReport = () => commentsChanged(category);
  // The claim is sent without waiting for its answer, so the report page opens even if the claim
  // fails.
  function reportComment() {
    void graphqlApi.commentClaim(category, idx);
    navigation.navigate('CommonReport', { item: { type: 'I', id1: category, id2: idx }, onFinishReport });
    close();
  }
  // Here `id1` is the writer, whereas a report of a comment has the category in `id1` and the
  // comment in `id2`.
  function reportWriter() {
    const item = { type: 'U', id1: userId ?? '' } as const;
    navigation.navigate('CommonReport', { item, isUserReport: true, onFinishReport });
    close();
  }

  return (
    <CustomModalize ref={sheet} aria-label={t('comments/menu')} onClosed={close}>
      <View style={styles.entries}>
        {isMine ? (
          <Entry icon={images.icon_comm_delete} label={t('commDelete')} onPress={askToRemove} />
        ) : (
          <>
            <Entry label={t('reported/feed')} onPress={reportComment} />
            <Entry label={t('reported/user')} onPress={reportWriter} />
          </>
        )}
      </View>
    </CustomModalize>
  );
}

const Entry = ({ icon, label, onPress }: { icon?: PackagedImage; label: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.entry} onPress={onPress}>
    {icon && <Image source={icon} style={styles.icon} />}
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  entries: { paddingTop: unit2x(24), paddingBottom: getBottomSpaceForIPhoneX(unit2x(16)) },
  entry: { ...layout.flexRow, height: unit2x(52), paddingHorizontal: unit2x(20), gap: unit2x(10) },
  icon: { width: unit2x(22), height: unit2x(22) },
  label: { ...font.baseR32, color: color.black3 },
});
