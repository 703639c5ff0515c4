import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View, type TextInput } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { FeedsRegister } from '@/entities/post/FeedsRegister';
import { FEEDS_QA_TYPE } from '@/store/constants/app';
import { t } from '@/store/texts';
import { alertWithOK, selectionAlert } from '@/store/utils/alerts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { FormPage, HashTagView } from '../forms/form';
import { useUploadToS3 } from '../forms/useUploadToS3';
import {
  isUnUniqueItem,
  maxTextLength,
  MIN_TEXT_LENGTH,
  takeText,
  validationVoteFeed,
  withoutBlanks,
} from '../rules';
import { AdditionalNote, FeedVersusPhoto, FeedVoteTab, VOTE_GROUND, VoteItem } from './items';

const kinds = ['general', 'image'] as const;
type Kind = (typeof kinds)[number];

const MAX_ITEMS = 4;
const noItems = ['', ''];
const noPhotos = [
  { path: '', desc: 'A' },
  { path: '', desc: 'B' },
];
const noGoods = {
  is_photo: false,
  goods_id: null,
  goods_name: null,
  goods_option_id: null,
  goods_tag_cnt: null,
  photo_count: 0,
  has_goods_tag: false,
};

/** A vote between two to four texts, or between two photos. */
export default function FeedVoteForm({ route }: ScreenProps<'FeedVoteForm'>) {
  const [selectedTab, setSelectedTab] = useState<Kind>('general');
  const [description, setDescription] = useState('');
  const [voteItems, setVoteItems] = useState(noItems);
  const [versusPhoto, setVersusPhoto] = useState(noPhotos);
  const [tags, setTags] = useState<string[]>([]);
  const [isUploading, uploadToS3] = useUploadToS3();
  const card = useRef<ScrollView>(null);
  const note = useRef<TextInput>(null);
  const scrollToEnd = () => void setTimeout(() => card.current?.scrollToEnd(), 0);

  const isTextVote = selectedTab === 'general';
  const paths = versusPhoto.map(({ path }) => path);
  const stripped = withoutBlanks(description);
  const isReady = stripped.length >= MIN_TEXT_LENGTH && (isTextVote ? voteItems : paths).every(Boolean);

  function handleClickVoteTab(tab: Kind) {
    function initResetData() {
      setDescription('');
      setVoteItems(noItems);
      setVersusPhoto(noPhotos);
      setTags([]);
      setSelectedTab(tab);
    }
    if ([description, ...voteItems, ...paths, ...tags].some(Boolean)) {
      selectionAlert(
        t('feed/alert/change/tab'),
        '',
        t('rozozaReview/cancelDelete'),
        t('change'),
        initResetData,
      );
    } else setSelectedTab(tab);
  }

  function uploadHelper() {
    if (isTextVote && isUnUniqueItem(voteItems)) {
      alertWithOK(t('feed/vote/duplicate/alert'));
      return;
    }
    const register = FeedsRegister.createVotes(FEEDS_QA_TYPE, tags).setText('', description);
    if (isTextVote) register.setVotes(voteItems);
    else register.setImages(paths).setVotes(versusPhoto.map(({ desc }) => desc));
    uploadToS3(register, {
      post_type: 'poll',
      place: route.params?.from ?? 'feed',
      hashtag: tags,
      ...noGoods,
    });
  }

  return (
    <FormPage
      lacking={!isReady && validationVoteFeed[selectedTab](stripped, versusPhoto)}
      onSubmit={uploadHelper}
      isUploading={isUploading}
    >
      <ScrollView
        ref={card}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.card}
      >
        <HashTagView tags={tags} onChange={setTags} />
        <View style={styles.choices}>
          {!isTextVote && <FeedVersusPhoto versusPhoto={versusPhoto} setVersusPhoto={setVersusPhoto} />}
          {isTextVote &&
            voteItems.map((text, index) => (
              <VoteItem
                key={index}
                index={index}
                text={text}
                onChange={(next) =>
                  setVoteItems(voteItems.map((old, place) => (place === index ? next : old)))
                }
                onRemove={() => setVoteItems(voteItems.filter((_, place) => place !== index))}
                scrollToEnd={scrollToEnd}
              />
            ))}
          {isTextVote && voteItems.length < MAX_ITEMS && (
            <Pressable role="button" onPress={() => setVoteItems([...voteItems, ''])} style={styles.add}>
              <Text style={styles.addText}>{t('feedInput/vote/addForm')}</Text>
            </Pressable>
          )}
        </View>
        <AdditionalNote
          ref={note}
          description={description}
          onChangeText={(next) => setDescription(takeText(description, next))}
        />
        {description === '' && (
          <Text onPress={() => note.current?.focus()} style={styles.notice}>
            {t('feed/register/notice/vote')}
          </Text>
        )}
        <Text style={styles.counter}>{`${description.length}/${maxTextLength}`}</Text>
      </ScrollView>
      <FeedVoteTab tabs={kinds} selectedTab={selectedTab} onClickTab={handleClickVoteTab} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: VOTE_GROUND },
  choices: { alignItems: 'center', gap: unit2x(10), paddingVertical: unit2x(30) },
  add: {
    ...layout.center,
    width: unit2x(260),
    height: unit2x(40),
    borderRadius: unit2x(20),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.gray_700,
  },
  addText: { ...font.baseR28, color: color.gray_700 },
  notice: { ...font.baseR26, ...line2x(19), textAlign: 'center', color: color.gray_700 },
  counter: { ...font.numberR24, margin: unit2x(15), textAlign: 'right', color: color.gray_700 },
});
