/*
 * Draws the last step of a photo post, where the cut photos, tagged cosmetics, hash tags and text
 * come together and are sent as one post. The values live in shared contexts that arrive as route
 * parameters, so a photo deleted here is also gone for the earlier steps. Pressing the action
 * builds a register from those values and hands it to useSending, which asks first. It then calls
 * back onStored for logging and leave for closing the writer.
 */
import { useRef } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { useGuardedBack } from '@/components/Animation';
import type { ScreenProps } from '@/components/screens';
import type { SheetHandle } from '@/components/Sheet';
import { stickerAction } from '@/entities/mission/stickers';
import { postsChanged } from '@/entities/post/changes';
import { FeedsRegister } from '@/entities/post/FeedsRegister';
import { hashTagsLimit } from '@/entities/post/record';
import { useSharedState } from '@/store/hooks/sharedState';
import stack from '@/store/navigation';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { toggled } from '@/store/utils/lists';
import { unit2x } from '@/theme';
import { CosmeticsTagButton, HashTagAddButton, HashTagButton, HashTagSheet } from '../parts';
import {
  convertFromSearchItemToGoodsInterface,
  goodsLog,
  validateHashTags,
  validatePhoto,
  validateText,
} from '../rules';
import { useSending } from '../useSending';
import { WriterPage } from '../WriterPage';
import { CroppedImages } from './CroppedImages';
import { ChipRow, CountedInput, Loading } from './textParts';

const PHOTO_ROOM = 0;
/**
 * How many screens goBack must pass to leave the whole writer, this one included. It has to follow
 * the number of steps in the flow.
 */
const STEPS = 3;

/** The last step: text and hash tags, and the sending. */
export default function TextWriterScreen({ route }: ScreenProps<'FeedWriterText'>) {
  const screen = useScreen();
  const shared = route.params.sharedStateContexts;
  const [croppedImages, setCroppedImages] = useSharedState(shared.croppedImages);
  const [cosmetics] = useSharedState(shared.cosmetics);
  const [text, setText] = useSharedState(shared.text);
  const [hashTags, setHashTags] = useSharedState(shared.hashTags);
  // The draft comes from the shared contexts, so opening this step a second time goes on with the
  // same one.
  const [isSending, askAndSend] = useSending(shared.draft);
  const sheet = useRef<SheetHandle>(null);
  useGuardedBack();
  useLeaveGuard(false, { isSending, close: () => screen.goBack(STEPS) });

  // Serves both the sheet and the delete button of a chip. The new list is checked before it is
  // stored, so a tag beyond the limit leaves the old list as it was.
  function toggle(tag: string) {
    const next = toggled(hashTags, tag);
    if (validateHashTags(next)) setHashTags(next);
    else alertWithOK(t('alert/feedWriter/hashTagLimit', hashTagsLimit));
  }

  // Runs once the server has the post. The aspect ratio is read only here, because nothing on this
  // screen draws it.
  function onStored(feedId: number) {
    const { width, height } = shared.aspectRatio.getValue();
    if (hashTags.length > 0) void stickerAction('feeds_hashtag');
    logEvent('Feed_write_post', {
      feed_id: feedId,
      hashtag: hashTags,
      post_type: 'general',
      is_photo: croppedImages.length > 0,
      ...goodsLog(cosmetics),
      goods_tag_cnt: cosmetics.length,
      goods_category_sub: cosmetics.map(({ contents }) => contents.category ?? ''),
      photo_count: croppedImages.length,
      photo_size: `${width}:${height}`,
    });
    postsChanged();
  }

  // The writer's screens go first, so that the new post opens on top of whatever lay below them. A
  // post that is finished late comes without an id, and then the writer just closes.
  function leave(feedId?: number) {
    screen.goBack(STEPS);
    if (feedId) stack.push('NewFeedDetail', { feedId });
  }

  function submit() {
    // Paths and sizes are built from the same list and so match by position. Sizes are cut to
    // whole numbers: 1080.7 by 809.9 becomes 1080 by 809.
    const register = FeedsRegister.createFeeds(PHOTO_ROOM, hashTags)
      .setText('', text)
      .setImages(
        croppedImages.map(({ uri }) => uri),
        croppedImages.map(({ width, height }) => [Math.trunc(width), Math.trunc(height)]),
      )
      .setGoods(cosmetics.map(convertFromSearchItemToGoodsInterface));
    askAndSend('alert/feedWriter/trySubmit', register, {
      done: 'alert/feedWriter/successSubmit',
      onStored,
      leave,
    });
  }

  // An empty text passes, as only its upper limit is checked, but at least one photo is required.
  // Until all three hold, the action gets no handler.
  const isReady = validateText(text) && validatePhoto(croppedImages) && validateHashTags(hashTags);
  return (
    <WriterPage
      title={t('feedWriter/title')}
      action={{ label: t('feed/register/title'), isReady, onPress: isReady ? submit : undefined }}
      cover={isSending && <Loading />}
    >
      <CroppedImages
        croppedImages={croppedImages}
        fit="height"
        fixedSideLength={unit2x(80)}
        isVisibleDelete={croppedImages.length > 1}
        onClickDelete={({ uri }) => setCroppedImages(croppedImages.filter((other) => other.uri !== uri))}
      />
      <ChipRow>
        <CosmeticsTagButton count={cosmetics.length} onPress={() => screen.goBack()} />
        <HashTagAddButton onPress={() => sheet.current?.open()} />
        {hashTags.map((tag) => (
          <HashTagButton key={tag} name={`#${tag}`} onClickDelete={() => toggle(tag)} />
        ))}
      </ChipRow>
      <CountedInput text={text} onChange={setText} />
      <HashTagSheet ref={sheet} tags={hashTags} onPick={toggle} />
    </WriterPage>
  );
}
