/*
 * Loads a published post and lets its text be rewritten, with its pictures, cosmetics count and
 * hashtags shown for reading only. The screen waits until the post is there and only then mounts
 * the editor, which takes its starting text from it. Saving goes through `useSending`, whose
 * sending flag also feeds the exit guard and the loading cover.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { postsChanged } from '@/entities/post/changes';
import { FeedsRegister } from '@/entities/post/FeedsRegister';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { useExitQuestion } from '../leaving';
import { CosmeticsTagButton, HashTagButton } from '../parts';
import { validateText } from '../rules';
import { useSending } from '../useSending';
import { useStoredPost, type StoredPost } from '../useStoredPost';
import { WriterPage } from '../WriterPage';
import { CroppedImages } from './CroppedImages';
import { ChipRow, CountedInput, Loading } from './textParts';

function Editor({ feedId, post }: { feedId: number; post: StoredPost }) {
  const screen = useScreen();
  // Seeded once, at mounting. If `post` changes later, the pictures and chips follow, but the
  // typed text stays.
  const [text, setText] = useState(post.text);
  const [isSending, askAndSend] = useSending();
  useExitQuestion('alert/feedWriter/exitModify', isSending);

  // Of what the page shows, only the text is set on the register here.
  const save = () =>
    askAndSend('alert/feedWriter/tryModify', FeedsRegister.modifyFeeds(feedId).setText('', text), {
      done: 'alert/feedWriter/successModify',
      onStored() {
        // Announces the change once the post is stored; the way back is left to `leave`.
        postsChanged();
        logEvent('Feed_edit_post', { post_type: 'general' });
      },
      leave: () => screen.goBack(),
    });

  // While the text doesn't pass, the button gets no handler at all, so `save` can't start with it.
  const isReady = validateText(text);
  return (
    <WriterPage
      title={t('feedWriter/Edit/title')}
      action={{ label: t('feed/register/title'), isReady, onPress: isReady ? save : undefined }}
      cover={isSending && <Loading />}
    >
      <Text style={styles.notice}>{t('feedWriter/modifyNoti')}</Text>
      <CroppedImages croppedImages={post.images} fit="height" fixedSideLength={unit2x(80)} />
      <ChipRow>
        <CosmeticsTagButton count={post.cosmetics.length} />
        {post.hashTags.map((tag) => (
          <HashTagButton key={tag} name={`#${tag}`} isVisibleDelete={false} />
        ))}
      </ChipRow>
      <CountedInput text={text} onChange={setText} />
    </WriterPage>
  );
}

/** Changes the text of a published photo post. */
export default function FeedEditorScreen({ route }: ScreenProps<'FeedEditor'>) {
  const { feedId } = route.params;
  const { post, waiting } = useStoredPost(feedId);
  // A post that is there goes before the waiting state. The editor must not be mounted earlier,
  // since its text would then start without the stored one.
  if (post) return <Editor feedId={feedId} post={post} />;
  return (
    <Page title={t('feedWriter/Edit/title')}>
      <Waiting {...waiting} />
    </Page>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...font.baseR24,
    ...line2x(28),
    textAlign: 'center',
    color: color.gray_800,
    backgroundColor: color.pink2,
  },
});
