/*
 * Shows reviews above a button that takes the user to where they can find out their own type. The
 * two exported cards differ only in the type and the button's destination; MatchingInduce derives
 * the request and the texts from the type. The articles come from useWidget, and until there is at
 * least one the card stays empty.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { MATCHING_TYPE, type WidgetArticle } from '@/api/endpoints/widget';
import { Button } from '@/components/HomeBlock/Button';
import { moveToLink } from '@/shared/links';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { cardRequest, topicOf, useWidget, type CardProps } from '../widget';
import { Author, cardStyles, Title } from './parts';

/**
 * One review in white on a dark ground, which is why Author gets isOnDark. Empty content is left
 * out altogether, since an empty Text would still take up a line and a gap.
 */
const MatchingInduceCard = ({ feed: { link, user, content } }: { feed: WidgetArticle }) => (
  <Pressable role="link" style={styles.article} onPress={() => link && moveToLink(link)}>
    <Author user={user} isOnDark />
    {!!content && (
      <Text numberOfLines={3} style={styles.content}>
        {content}
      </Text>
    )}
  </Pressable>
);

interface MatchingInduceProps extends CardProps {
  type: typeof MATCHING_TYPE.SkinType | typeof MATCHING_TYPE.PersonalColor;
  onHandlePressButton: () => void;
}

/** What others say of their type, for somebody who doesn't know theirs yet. */
function MatchingInduce({ type, refreshing, onHandlePressButton }: MatchingInduceProps) {
  // This one word picks the card to request and completes both text keys: the skin type gives
  // "matching/feed/title/skin" and "matching/feed/button/skin". Renaming it means renaming those
  // texts.
  const topic = type === MATCHING_TYPE.SkinType ? 'skin' : 'personalColor';
  const { data } = useWidget(
    {
      ...cardRequest(topic === 'skin' ? 'InduceFeedSkin' : 'InduceFeedPersonalColor'),
      method: 'RECOMMENDATION_BY_REVIEW',
      topic: topicOf(topic),
      language: 'ko',
    },
    refreshing,
  );
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // each render.
  const start = useDebouncedPress(onHandlePressButton);
  // Covers loading, a failure without data and an empty answer alike: neither the title nor the
  // button appears without reviews.
  if (!data?.articleList?.length) return null;

  return (
    <View style={cardStyles.card}>
      <Title text={t(`matching/feed/title/${topic}`)} />
      <View style={styles.column}>
        {data.articleList.map((feed, index) => (
          <MatchingInduceCard key={index} feed={feed} />
        ))}
        <Button containerStyle={styles.button} textStyle={font.baseB28} onPress={start}>
          {t(`matching/feed/button/${topic}`)}
        </Button>
      </View>
    </View>
  );
}

/**
 * The type and the action come after the spread, so they win over whatever the props hold.
 */
export const MatchingInducePersonalColor = (props: CardProps) => (
  <MatchingInduce
    {...props}
    type={MATCHING_TYPE.PersonalColor}
    onHandlePressButton={() => navigation.push('PersonalColor')}
  />
);

export const MatchingInduceSkin = (props: CardProps) => (
  <MatchingInduce
    {...props}
    type={MATCHING_TYPE.SkinType}
    onHandlePressButton={() => navigation.push('SkinMatchingIntroduction')}
  />
);

const styles = StyleSheet.create({
  column: { marginHorizontal: unit2x(15), gap: unit2x(8) },
  article: {
    padding: unit2x(16),
    gap: unit2x(10),
    borderRadius: unit2x(14),
    backgroundColor: color.gray_900,
  },
  content: { ...font.baseR28, lineHeight: unit2x(21), color: color.white },
  button: { height: unit2x(48), marginTop: unit2x(4), borderRadius: unit2x(14), borderColor: color.gray_850 },
});
