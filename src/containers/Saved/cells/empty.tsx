/*
 * Collects what the saved and watched lists show when they have nothing to show. Brands and
 * creators get a single line of text that fades in, while videos and cosmetics get a picture with
 * words and a button that leads elsewhere. Those four take a loading flag and show a spinner in
 * its place while it is set. The logic sits in Line and Guide, and the exported views mostly
 * supply texts, a destination and an event name.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { OpacityAnimator } from '@/components/Animation';
import { LoadingSpinner } from '@/components/Loading';
import { EmptyZZimProduct } from '@/entities/cosmetic/EmptyZZimProduct';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x, vh } from '@/theme';
import { images } from '@/theme/images';
import { ImageLabel } from '../lists/ImageLabel';

type Loading = { loading?: boolean };

/**
 * The spinner and the text use the same area style, so the space taken does not jump when loading
 * ends.
 */
const Line = ({ loading, text }: Loading & { text: string }) =>
  loading ? (
    <LoadingSpinner customStyle={styles.area} />
  ) : (
    <OpacityAnimator initialPlay style={styles.area}>
      <Text style={styles.line}>{text}</Text>
    </OpacityAnimator>
  );

const EmptyZZimBrand = (props: Loading) => <Line {...props} text={t('myQiv/emptyBrandTitle')} />;
const EmptyZZimCreator = (props: Loading) => <Line {...props} text={t('myQiv/emptyBCTitle')} />;

/**
 * Has no loading state and no button; a caller has to hold it back until the list is known to be
 * empty.
 */
export const EmptyWatchedVideo = () => <ImageLabel desc={t('save/scrap/empty/desc')} />;

/**
 * The title, desc and buttonText go on to the label as they are; go and event are kept for the
 * press.
 */
interface GuideProps extends Loading {
  title: string;
  desc: string;
  buttonText: string;
  go: () => void;
  event: string;
}

function Guide({ loading, go, event, ...words }: GuideProps) {
  // Navigates first and logs after, so an error thrown by go leaves no event.
  function press() {
    go();
    logEvent(event);
  }
  if (loading) return <LoadingSpinner customStyle={styles.area} />;
  return (
    <View style={styles.area}>
      <Image source={images.icon_sorry} style={styles.mascot} />
      <View style={styles.words}>
        <ImageLabel {...words} onButtonPress={press} />
      </View>
    </View>
  );
}

/**
 * Sends the person to the Home screen at its '#cate' anchor.
 */
export const EmptyZZimVideo = (props: Loading) => (
  <Guide
    {...props}
    title={t('myQiv/emptyVideoTitle')}
    desc={t('myQiv/emptyVideoDesc')}
    buttonText={t('myQiv/buttonTitleGoHome')}
    go={() => navigation.navigate('Home', { anchor: '#cate' })}
    event="click_guide_video_in_profile"
  />
);

export const EmptyWatchedCosmetics = (props: Loading) => (
  <Guide
    {...props}
    title={t('empty/watchedCosmetics/title')}
    desc={t('empty/watchedCosmetics/desc')}
    buttonText={t('myQiv/buttonTitleProducts')}
    go={() => navigation.navigate('Rank')}
    event="click_guide_cosmetics_in_profile"
  />
);

/**
 * Functions rather than ready elements, so that a list can pass its current loading flag each time
 * it draws. The showroom also walks the keys to draw each of them.
 */
export const emptyViews = {
  cosmetics: (loading: boolean) => <EmptyZZimProduct loading={loading} />,
  brand: (loading: boolean) => <EmptyZZimBrand loading={loading} />,
  creator: (loading: boolean) => <EmptyZZimCreator loading={loading} />,
};

const styles = StyleSheet.create({
  area: { ...layout.center, height: vh(60) },
  line: { ...font.baseR28, textAlign: 'center', color: color.gray_400 },
  mascot: { width: unit2x(90), height: unit2x(90) },
  words: { height: unit2x(150) },
});
