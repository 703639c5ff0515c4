/*
 * Lays out the form for a one-to-one inquiry: type, order, title, content, photo and answer
 * channels, with a submit button below. The draft comes from useOneToOneInquiry; the parts show
 * their share of it and report edits through change with just the fields that differ. The hook's
 * isValid opens the submit button, and isBusy brings up a loading window. Types are fetched when
 * the type field is pressed, and the order comes back from the OrderFinder screen through a
 * callback.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { showActionSheet } from '@/components/ActionSheet';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { Band } from '@/components/Layout';
import { LoadingWindow } from '@/components/Loading';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { selectionAlert } from '@/store/utils/alerts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Field, fieldStyles, Notice } from '../parts';
import { AnswerChannels } from './AnswerChannels';
import { needsOrder } from './model';
import { PhotoBlock } from './PhotoBlock';
import { getInquiryTypes, useOneToOneInquiry } from './useOneToOneInquiry';

/**
 * The title is a text key, translated here, and is marked as a heading for screen readers.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={styles.title}>
      {t(title)}
    </Text>
    {children}
  </View>
);

/**
 * The || takes an empty string as well as undefined for nothing chosen, which matters for the
 * order field, where joining no parts gives an empty string. The placeholder is a text key, while
 * the text is shown as it is.
 */
const Chosen = ({ text, placeholder }: { text?: string; placeholder: string }) => (
  <Text numberOfLines={1} style={[fieldStyles.text, layout.flex, !text && c.placeholderDefaultColor]}>
    {text || t(placeholder)}
  </Text>
);

export default function OneToOneInquiryScreen({ route: { params } }: ScreenProps<'OneToOneInquiry'>) {
  const { draft, change, isValid, isBusy, send } = useOneToOneInquiry(params?.orderId);
  // The finder opens with the order chosen so far, and its callback replaces the whole order in
  // the draft.
  const findOrder = useDebouncedPress(() =>
    navigation.push('OrderFinder', { ...draft.order, onFindOrder: (order) => change({ order }) }),
  );

  const screen = useScreen();
  const chooseType = useSingleRunCallback(async () => {
    const types = await getInquiryTypes();
    // The person may have left while the types were loading; going on would open a sheet or an
    // alert over another screen.
    if (!screen.isShown()) return;
    // An empty list is met with an offer to try again. The alert is not awaited, so this run ends
    // with the return and the retry starts a fresh one.
    if (types.length === 0) {
      selectionAlert(
        t('oneToOneInquiry/type/failed'),
        '',
        t('cancel'),
        t('error/retry'),
        () => void chooseType(),
      );
      return;
    }
    // Cancel takes index 0, which shifts the types by one: index 2 stands for types[1].
    const index = await showActionSheet({
      title: t('oneToOneInquiry/type'),
      options: [t('cancel'), ...types.map(({ name }) => name)],
    });
    // Cancel, and a negative index too, leaves the earlier choice as it was.
    if (index > 0) change({ type: types[index - 1] });
  });

  // Buttons answer the first tap while the keyboard is open, because the scroll view lets handled
  // taps through. The submit bar lies outside the scroll view, so it stays in reach however long
  // the form is.
  return (
    <Page title={t('oneToOneInquiry/title')} showHeaderBottom={false}>
      <AboveKeyboard style={layout.flex}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <View style={styles.top}>
            <Notice isPink text={t('oneToOneInquiry/desc')} />
          </View>
          <Section title="oneToOneInquiry/type">
            <Pressable
              role="button"
              onPress={() => void chooseType()}
              style={[fieldStyles.box, layout.flexRow]}
            >
              <Chosen text={draft.type?.name} placeholder="oneToOneInquiry/type/placeholder" />
              <Image source={images.ic_8_expand_more} style={styles.more} />
            </Pressable>
            <View style={styles.order}>
              <View style={[fieldStyles.box, layout.flexRow, layout.flex]}>
                <Chosen
                  text={[draft.order.orderId, draft.order.productName].filter(Boolean).join(' · ')}
                  placeholder={`oneToOneInquiry/order/${needsOrder(draft.type) ? 'required' : 'optional'}`}
                />
              </View>
              <Pressable role="button" onPress={() => findOrder()} style={styles.find}>
                <Text style={styles.findText}>{t('orderFinder/title')}</Text>
              </Pressable>
            </View>
          </Section>
          <Band />
          <Section title="oneToOneInquiry/content">
            <Field
              value={draft.title}
              onChangeText={(title) => change({ title })}
              placeholder={t('oneToOneInquiry/title/placeholder')}
            />
            <Field
              multiline
              value={draft.content}
              onChangeText={(content) => change({ content })}
              placeholder={t('productInquiryMaker/contentPlaceHolder')}
            />
            <Notice text={t('oneToOneInquiry/notice')} />
          </Section>
          <Section title="oneToOneInquiry/photo">
            <PhotoBlock photo={draft.photo} onChange={(photo) => change({ photo })} />
          </Section>
          <Band />
          <Section title="oneToOneInquiry/channels">
            <AnswerChannels draft={draft} change={change} />
          </Section>
        </ScrollView>
        <ButtonBar>
          <BarButton label={t('oneToOneInquiry/submit')} disabled={!isValid} onPress={() => void send()} />
        </ButtonBar>
        {isBusy && <LoadingWindow />}
      </AboveKeyboard>
    </Page>
  );
}

const styles = StyleSheet.create({
  top: { paddingHorizontal: unit2x(16), paddingTop: unit2x(8) },
  section: { padding: unit2x(16), rowGap: unit2x(8) },
  title: { ...font.baseB30, marginBottom: unit2x(2), color: color.gray_800 },
  more: { width: unit2x(10), height: unit2x(10) },
  order: { flexDirection: 'row', columnGap: unit2x(8) },
  find: { ...layout.center, width: unit2x(84), borderRadius: unit2x(5), backgroundColor: color.primary_pink },
  findText: { ...font.baseM28, color: color.white },
});
