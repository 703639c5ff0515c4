/*
 * Keeps the state of a poll form and turns it into a post for upload. A poll has either text
 * options or photos; both kinds share the description and the hashtags. Each render works out from
 * that state whether the form is empty and whether it can be sent. The `page` part of the result
 * drives the register button, and the rest feeds the inputs.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { FeedsRegister } from '@/entities/post/FeedsRegister';
import { FEEDS_QA_TYPE } from '@/store/constants/app';
import { t } from '@/store/texts';
import { selectionAlert } from '@/store/utils/alerts';
import { alertMessageBuilder } from '../forms/form';
import { useUploadToS3 } from '../forms/useUploadToS3';
import {
  isUnUniqueItem,
  MIN_TEXT_LENGTH,
  registerFeedHashTag,
  takeText,
  validationVoteFeed,
  withoutBlanks,
} from '../rules';

export const kinds = ['general', 'image'] as const;
type Kind = (typeof kinds)[number];

/**
 * Two blank options to start with. The option handlers build new arrays, so this shared one is
 * still blank at the next reset.
 */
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

export function useVoteForm(from = 'feed') {
  const [selectedTab, setSelectedTab] = useState<Kind>('general');
  const [description, setDescription] = useState('');
  const [voteItems, setVoteItems] = useState(noItems);
  const [versusPhoto, setVersusPhoto] = useState(noPhotos);
  const [addHashTag, setAddHashTag] = useState<string[]>([]);
  const paths = versusPhoto.map(({ path }) => path);
  // One character or one photo path makes the form non-empty. Hashtags and the fixed labels A and
  // B don't count here.
  const isEmpty = ![description, ...voteItems, ...paths].some(Boolean);
  const [isUploading, uploadToS3] = useUploadToS3(isEmpty);

  const isTextVote = selectedTab === 'general';
  const stripped = withoutBlanks(description);
  // Measures the stripped text, while `createVote` sends the description as it was typed.
  const hasText = stripped.length >= MIN_TEXT_LENGTH;
  const voteCondition = hasText && voteItems.every(Boolean);
  const imageVoteCondition = hasText && paths.every(Boolean);

  function initResetData() {
    setDescription('');
    setVoteItems(noItems);
    setVersusPhoto(noPhotos);
    setAddHashTag([]);
  }

  function handleClickVoteTab(tab: Kind) {
    // Switches at once when nothing would be lost. Otherwise the person must agree, and the form
    // is emptied before the other tab shows.
    if (isEmpty && addHashTag.length === 0) setSelectedTab(tab);
    else {
      selectionAlert(t('feed/alert/change/tab'), '', t('rozozaReview/cancelDelete'), t('change'), () => {
        initResetData();
        setSelectedTab(tab);
      });
    }
  }

  const createVote = () =>
    FeedsRegister.createVotes(FEEDS_QA_TYPE, registerFeedHashTag(addHashTag)).setText('', description);
  const registerGeneralVote = () => createVote().setVotes(voteItems);
  // Paths and labels come from the same array, so photo and label keep the same position.
  const registerImageVote = () =>
    createVote()
      .setImages(paths)
      .setVotes(versusPhoto.map(({ desc }) => desc));
  const getLogInfo = () => ({ post_type: 'poll', place: from, hashtag: addHashTag, ...noGoods });

  function uploadHelper() {
    Keyboard.dismiss();
    // Two equal options pass `voteCondition`, so the button is active and the duplicate is caught
    // here, before the upload.
    if (isTextVote && isUnUniqueItem(voteItems)) alertMessageBuilder('feed/vote/duplicate/alert');
    else uploadToS3(isTextVote ? registerGeneralVote() : registerImageVote(), getLogInfo());
  }

  return {
    page: {
      formStatus: {
        canNext: isTextVote ? voteCondition : imageVoteCondition,
        btnLabel: t('feed/register/title'),
      },
      uploadToS3: uploadHelper,
      onClickDeactive: () => alertMessageBuilder(validationVoteFeed[selectedTab](stripped, versusPhoto)),
      isUploading,
    },
    selectedTab,
    handleClickVoteTab,
    description,
    // Passes the old text along, since `takeText` may keep it instead of cutting the new one:
    // going from 980 to 1030 characters leaves 980.
    changeDescription: (next: string) => setDescription(takeText(description, next)),
    voteItems,
    changeVoteItem: (index: number, text: string) =>
      setVoteItems(voteItems.map((old, place) => (place === index ? text : old))),
    onPressAddBtn: () => setVoteItems([...voteItems, '']),
    // Removes by position, because two options may hold the same text.
    removeVoteItem: (index: number) => setVoteItems(voteItems.filter((_, place) => place !== index)),
    versusPhoto,
    setVersusPhoto,
    addHashTag,
    setAddHashTag,
  };
}
