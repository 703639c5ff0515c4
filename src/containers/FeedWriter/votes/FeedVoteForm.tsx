/*
 * Draws the form for a vote, with a tab for each kind of choice, a note and hash tags. All values
 * and the rules for changing them come from useVoteForm; this component keeps only references, for
 * scrolling and focus. The selected tab decides whether photos or text choices are shown, and the
 * rest of the form is common to both.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View, type TextInput } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { MOST_CHOICES } from '@/entities/post/votes/vote';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { FormPage, HashTagView } from '../forms/form';
import { maxTextLength } from '../rules';
import { AdditionalNote, FeedVersusPhoto, FeedVoteTab, VOTE_GROUND, VoteItem } from './items';
import { kinds, useVoteForm } from './useVoteForm';

/** A vote between two to four texts, or between two photos. */
export default function FeedVoteForm({ route }: ScreenProps<'FeedVoteForm'>) {
  // The route may be opened without parameters, so "from" can be undefined.
  const form = useVoteForm(route.params?.from);
  const { selectedTab, description, voteItems } = form;
  const card = useRef<ScrollView>(null);
  const note = useRef<TextInput>(null);
  // The timeout lets the current work finish first, so that a choice just added can be on the
  // screen before the card scrolls. The optional call covers a form that was closed in between.
  const scrollToEnd = () => void setTimeout(() => card.current?.scrollToEnd(), 0);

  // Called as a plain function and not used as a component. As a component it would be a new type
  // on every render, and the inputs would be made anew and lose their focus while someone types.
  // Choices have no id, so their position is their key. The add button goes away once there are
  // MOST_CHOICES of them.
  const showVoteItem = () =>
    selectedTab === 'image' ? (
      <FeedVersusPhoto versusPhoto={form.versusPhoto} setVersusPhoto={form.setVersusPhoto} />
    ) : (
      <>
        {voteItems.map((text, index) => (
          <VoteItem
            key={index}
            index={index}
            text={text}
            onChange={(next) => form.changeVoteItem(index, next)}
            onRemove={() => form.removeVoteItem(index)}
            scrollToEnd={scrollToEnd}
          />
        ))}
        {voteItems.length < MOST_CHOICES && (
          <Pressable role="button" onPress={form.onPressAddBtn} style={styles.add}>
            <Text style={styles.addText}>{t('feedInput/vote/addForm')}</Text>
          </Pressable>
        )}
      </>
    );

  // The tabs stand outside the scrolling card and stay in view. The notice appears only while the
  // note is empty, and pressing it focuses the note, as the bare input is easy to miss.
  return (
    <FormPage {...form.page}>
      <ScrollView
        ref={card}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.card}
      >
        <HashTagView addHashTag={form.addHashTag} onChange={form.setAddHashTag} />
        <View style={styles.choices}>{showVoteItem()}</View>
        <AdditionalNote ref={note} description={description} onChangeText={form.changeDescription} />
        {description === '' && (
          <Text role="button" onPress={() => note.current?.focus()} style={styles.notice}>
            {t('feed/register/notice/vote')}
          </Text>
        )}
        <Text style={styles.counter}>{`${description.length}/${maxTextLength}`}</Text>
      </ScrollView>
      <FeedVoteTab tabs={kinds} selectedTab={selectedTab} onClickTab={form.handleClickVoteTab} />
    </FormPage>
  );
}

/**
 * The card uses the ground color exported by items, the same one as the titled photo form.
 */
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
