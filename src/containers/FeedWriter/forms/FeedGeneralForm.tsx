/*
 * Builds the form in which a question is written or edited. The route decides which: with an id
 * the stored post is loaded first, otherwise the form starts blank. `QuestionForm` keeps text,
 * photos, cosmetics and tags in its own state, and on sending turns them into a register that goes
 * to `useUploadToS3` together with the log fields. The button works in two steps, "next" and then
 * register, and focusing the input goes back to the first.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, View, type TextInput } from 'react-native';
import { Page, Waiting } from '@/components/Page';
import { redDotNames } from '@/components/RedDot';
import type { ScreenProps } from '@/components/screens';
import { TooltipTweenCountView } from '@/components/Tooltip';
import { FeedsRegister } from '@/entities/post/FeedsRegister';
import { FEEDS_QA_TYPE, MAX_IMAGE_ATTACHMENTS } from '@/store/constants/app';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { PickerLayer } from '../parts';
import {
  convertFromSearchItemToGoodsInterface,
  goodsLog,
  MIN_TEXT_LENGTH,
  registerFeedHashTag,
  takeText,
  validationNewFeed,
} from '../rules';
import { useStoredPost, type StoredPost } from '../useStoredPost';
import { alertMessageBuilder, FeedTextInput, FormPage, HashTagView } from './form';
import { SelectPhotoMenu } from './SelectPhotoMenu';
import { useUploadToS3 } from './useUploadToS3';

const blank: StoredPost = { text: '', images: [], hashTags: [], cosmetics: [] };

const getImageUri = ({ images }: StoredPost) => images.map(({ uri }) => uri);

/**
 * `post` seeds the states on the first render alone, so a stored post has to be loaded before this
 * mounts; a later change of the prop would not reach the fields.
 */
function QuestionForm({
  from = 'feed',
  feedId,
  post = blank,
}: {
  from?: string;
  feedId?: number;
  post?: StoredPost;
}) {
  const [text, setText] = useState(post.text);
  const [photos, setPhotos] = useState(getImageUri(post));
  const [cosmetics, setCosmetics] = useState(post.cosmetics);
  const [addHashTag, setAddHashTag] = useState(post.hashTags);
  // "next" puts the keyboard away for a last look at the whole; only then does the button send.
  const [isWriting, setWriting] = useState(true);
  const [isPicking, setPicking] = useState(false);
  // The argument is true while there is no text, no photo and no cosmetic. Tags do not count: a
  // form with nothing but tags still passes true.
  const [isUploading, uploadToS3] = useUploadToS3(!text && photos.length + cosmetics.length === 0);
  const input = useRef<TextInput>(null);

  // Clearing `isWriting` changes the button's label, and `FeedHeader` picks its action by that
  // label. The next press therefore calls `uploadHelper`, unless the input gets focus again first.
  function onClickNext() {
    Keyboard.dismiss();
    setWriting(false);
  }

  // Optional fields are left out rather than sent as zero or empty: without tags there is no
  // `hashtag`, and without cosmetics no `goods_tag_cnt`. `photo_count` is for new posts, while
  // `is_photo` is logged for edits too.
  const getLogInfo = () => ({
    post_type: 'question',
    place: from,
    ...(addHashTag.length > 0 && { hashtag: registerFeedHashTag(addHashTag) }),
    ...(cosmetics.length > 0 && { goods_tag_cnt: cosmetics.length }),
    ...(!feedId && { photo_count: photos.length }),
    is_photo: photos.length > 0,
    ...goodsLog(cosmetics),
  });

  function uploadHelper() {
    // Returns before a register is built, so nothing is sent and the form keeps its contents.
    if (photos.length > MAX_IMAGE_ATTACHMENTS) {
      alertMessageBuilder('feed/versus/alert');
      return;
    }
    // An edit sends the text alone. Tags, photos and cosmetics are set for a new post only, which
    // matches the form: with a `feedId` the tag row gets no `onChange` and the photo strip is in
    // edit mode. Letting an edit change them means altering this branch as well as both controls.
    const register = feedId
      ? FeedsRegister.modifyFeeds(feedId)
      : FeedsRegister.createFeeds(FEEDS_QA_TYPE, registerFeedHashTag(addHashTag))
          .setImages(photos)
          .setGoods(cosmetics.map(convertFromSearchItemToGoodsInterface));
    uploadToS3(register.setText('', text), getLogInfo());
  }

  return (
    <FormPage
      formStatus={{
        canNext: text.length >= MIN_TEXT_LENGTH,
        btnLabel: t(isWriting ? 'next' : 'feed/register/title'),
      }}
      onClickNext={onClickNext}
      uploadToS3={uploadHelper}
      onClickDeactive={() => alertMessageBuilder(validationNewFeed.general(text))}
      isUploading={isUploading}
      cover={
        isPicking && (
          <PickerLayer cosmetics={cosmetics} onChange={setCosmetics} onClose={() => setPicking(false)} />
        )
      }
    >
      <View>
        <HashTagView addHashTag={addHashTag} onChange={feedId ? undefined : setAddHashTag} />
        {!isWriting && !feedId && addHashTag.length === 0 && (
          <TooltipTweenCountView name={redDotNames.feedHashTagTooltip} limitShowCount={1} style={styles.hint}>
            <Text style={styles.hintText}>{t('feedInput/hashTagHint')}</Text>
          </TooltipTweenCountView>
        )}
      </View>
      <FeedTextInput
        ref={input}
        autoFocus
        multiline
        isGeneralFeed
        value={text}
        placeholder={t('feedInput/question')}
        onFocus={() => setWriting(true)}
        onChangeText={(next) => setText(takeText(text, next))}
        style={styles.input}
      />
      <SelectPhotoMenu
        photos={photos}
        cosmetics={cosmetics}
        maxImgLength={MAX_IMAGE_ATTACHMENTS - photos.length}
        setGeneralImages={setPhotos}
        onClickRemoveImage={(index) => setPhotos(photos.filter((_, other) => other !== index))}
        onClickRemoveCosmetic={(item) => setCosmetics(cosmetics.filter((other) => other !== item))}
        isEditMode={Boolean(feedId)}
        focusTextInput={() => input.current?.focus()}
        onClickSearchButton={() => {
          Keyboard.dismiss();
          setPicking(true);
        }}
      />
    </FormPage>
  );
}

/**
 * Shows the waiting page until the post is there, and only then mounts the form, so that its
 * states start from the stored values. `from` is not passed on, so the log gives an edit's place
 * as "feed".
 */
function EditedQuestion({ feedId }: { feedId: number }) {
  const { post, waiting } = useStoredPost(feedId);
  if (post) return <QuestionForm feedId={feedId} post={post} />;
  return (
    <Page>
      <Waiting {...waiting} />
    </Page>
  );
}

export default function FeedGeneralForm({ route }: ScreenProps<'FeedGeneralForm'>) {
  // `params` may be undefined, hence the empty object. A missing or zero id opens a new question.
  const { from, idForModifying } = route.params ?? {};
  return idForModifying ? <EditedQuestion feedId={idForModifying} /> : <QuestionForm from={from} />;
}

const styles = StyleSheet.create({
  input: {
    ...font.baseR32,
    ...line2x(24),
    flex: 1,
    paddingHorizontal: unit2x(15),
    paddingVertical: unit2x(10),
  },
  hint: {
    position: 'absolute',
    top: unit2x(10),
    left: unit2x(110),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(8),
    backgroundColor: color.gray_800,
  },
  hintText: { ...font.baseR24, ...line2x(30), color: color.white },
});
