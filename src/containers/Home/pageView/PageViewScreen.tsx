/*
 * Shows one content page: a head with picture, texts and tags, then the list of active cards, then
 * a grid of options. `usePageView` delivers the content or an error; until content arrives there
 * is only the spinner, and an error opens a popup that leads back. Sharing builds a link from the
 * same content and hands it to the system.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { problemOf } from '@/api/v4';
import { isActive, type CardViewItem, type PageViewContent } from '@/api/v4/cards';
import { ShareButton } from '@/components/Header';
import { LoadingSpinner } from '@/components/Loading';
import { Page } from '@/components/Page';
import { AutoHeightFastImage } from '@/components/Pictures/proportions';
import { usePopup, withPopupProvider } from '@/components/Popup';
import { RichText } from '@/components/RichText';
import type { ScreenProps } from '@/components/screens';
import { generateUri, previewTypes, shareSystem } from '@/shared/links';
import { showShortToast } from '@/shared/toasts';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { renderItem } from '../cards/itemViews';
import { logCardItem } from '../cards/logCardItem';
import { Tag } from '../cards/widgets';
import { sectionStyles } from '../sections/parts';
import { usePageView } from './usePageView';

const MOST_TAGS = 10;

function Head({ image, title, text, tagList }: PageViewContent) {
  // The cut comes before the filter: with 12 tags and 2 blank ones among the first ten, 8 are
  // shown and the last two are not moved up.
  const tags = tagList?.slice(0, MOST_TAGS).filter((tag) => tag.text) ?? [];
  return (
    <View>
      {image ? <AutoHeightFastImage source={{ uri: image, cache: 'web' }} style={styles.picture} /> : null}
      <View style={styles.words}>
        <RichText role="heading" numberOfLines={2} text={title} style={styles.title} />
        <RichText numberOfLines={3} text={text} style={styles.text} />
        {tags.length > 0 && (
          <View style={styles.tags}>
            {tags.map((tag, index) => (
              <Tag key={index} textStyle={font.baseR26}>
                {tag.text}
              </Tag>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `logCardItem.Product` takes the item first and returns a function that takes the event name,
 * hence the two calls.
 */
const logOption = (item: CardViewItem) => logCardItem.Product(item)('Home_click_mktcontents_detail');

/**
 * The heading needs both a title and at least one active option, so it never stands over an empty
 * grid. Only items of type `PRODUCT_VERTICAL_COLOR` get the click log; the others are given
 * undefined.
 */
function Options({ optionTitle, optionItemList }: PageViewContent) {
  const options = optionItemList?.filter(isActive) ?? [];
  return (
    <View style={styles.foot}>
      {optionTitle && options.length > 0 ? (
        <Text role="heading" style={sectionStyles.title}>
          {optionTitle}
        </Text>
      ) : null}
      <View style={styles.grid}>
        {options.map((item, index) =>
          renderItem(
            { ...item, log: item.type === 'PRODUCT_VERTICAL_COLOR' ? logOption : undefined },
            `option-item-${index}`,
          ),
        )}
      </View>
    </View>
  );
}

function PageView({ route: { params } }: ScreenProps<'PageView'>) {
  const { contentId, shareImageUri } = params;
  const screen = useScreen();
  const popup = usePopup();
  const { loading, pageView } = usePageView({
    contentId,
    // After a failure `loading` is false and there is no content, so the page behind this popup is
    // blank. That is why confirming leaves the screen instead of only hiding the popup.
    onError: (error) =>
      popup.show({
        title: problemOf(error),
        // The popup is hidden before going back, while the screen that owns its provider is still
        // there.
        onConfirm() {
          popup.hide();
          screen.goBack();
        },
      }),
  });

  const share = useSingleRunCallback(async () => {
    // A missing title, or one made only of marks, becomes a single space, so the preview and the
    // message still get a title that is not empty.
    const title = withoutMarkup(pageView?.title) || ' ';
    const link = await generateUri({
      link: { link: 'pageView', contentId },
      desc: { type: previewTypes.PageView, imageUri: shareImageUri ?? pageView?.image ?? '', title },
    });
    // Making the link takes time, and the user may have left by now; neither the share sheet nor
    // the error toast should then appear over another screen.
    if (!screen.isShown()) return;
    if (link) await shareSystem(title, `${title}\n${link}`);
    else showShortToast(t('error/share'));
  });

  // Everything below relies on this exit: `Head` and `Options` spread the content and have no
  // loading state of their own.
  if (!pageView) return <Page>{loading && <LoadingSpinner customStyle={layout.flex} />}</Page>;
  return (
    <Page buttons={[<ShareButton key="share" onClickButton={() => void share()} />]}>
      <FlatList
        data={pageView.subItemList?.filter(isActive)}
        keyExtractor={(_, index) => `sub-item-${index}`}
        renderItem={({ item }) => renderItem({ ...item, containerStyle: styles.item })}
        windowSize={3}
        ListHeaderComponent={<Head {...pageView} />}
        ListFooterComponent={<Options {...pageView} />}
      />
    </Page>
  );
}

/** A messenger would show the style marks as they stand. */
const withoutMarkup = (text = '') => text.replace(/\[\[.*?\]\]/g, '');

/**
 * `PageView` calls `usePopup`, so the provider has to be wrapped around it from outside.
 */
export default withPopupProvider(PageView);

/**
 * `tags` clips at a height of 60, so rows beyond that are cut off even when fewer than ten tags
 * are given.
 */
const styles = StyleSheet.create({
  picture: { width: unit2x(360) },
  words: { margin: unit2x(16), marginTop: unit2x(24), marginBottom: unit2x(40), rowGap: unit2x(12) },
  title: { ...font.baseB52, lineHeight: unit2x(34), color: color.black3 },
  text: { ...font.baseR28, lineHeight: unit2x(22), color: color.gray_700 },
  tags: { maxHeight: unit2x(60), flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(8), overflow: 'hidden' },
  item: { marginBottom: unit2x(40) },
  foot: { paddingHorizontal: unit2x(16), paddingBottom: unit2x(24) + bottomSpace, rowGap: unit2x(16) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: unit2x(24) },
});
