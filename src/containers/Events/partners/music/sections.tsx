/*
 * Draws the music event's sections and the sheet for the ID. Most of what the user sees is
 * pictures, with the pressable parts laid over them at positions given in design units and scaled
 * by unit2x. The sections keep no state: data comes from the settings, and presses go back up
 * through the handlers passed in. The sheet works directly on the coupon, which holds the typed ID
 * and the sending state.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { InfinityLoopAnimation } from '@/components/Animation';
import { CachedImage } from '@/components/Pictures';
import { AutoHeightFastImage, DynamicWidthImage } from '@/components/Pictures/proportions';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceLongTime } from '@/store/utils/debounce';
import { attachWebCache } from '@/store/webCache';
import { bg, c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { Coupon } from '../PartnerPage';
import { box, ImageButton, named, PartnerIdField, sheetStyles, SoldOut, WideImage } from '../parts';
import { words, type MusicSettings, type Place } from './settings';

type Data = { data: MusicSettings['data'] };
type OpenLink = { onClickDeepLinkBtn: (link: string, buttonName: string) => void };

/**
 * The sliding strip is positioned absolutely over the top images, at an offset from the block's
 * upper edge, so it adds no height. Each top image reports through onLoadEnd, and the first report
 * is enough for the page to show what lies below; the list therefore needs at least one image.
 */
export const TopBlock = ({
  data: { topImages, topSliderImage: strip },
  onLoadEnd,
}: Data & { onLoadEnd: () => void }) => (
  <View style={[styles.clipped, layout.overlapped]}>
    {topImages.map((name) => (
      <AutoHeightFastImage
        key={name}
        source={named(name)}
        onLoadEnd={onLoadEnd}
        style={[styles.wide, layout.overlapped]}
      />
    ))}
    <InfinityLoopAnimation
      horizontal
      duration={strip.duration}
      loopLength={-unit2x(strip.flowLength)}
      style={[styles.over, { top: unit2x(strip.top) }]}
    >
      <View style={[styles.strip, { height: unit2x(strip.height) }]}>
        {strip.imageUrl.map((name, index) => (
          <DynamicWidthImage key={index} {...named(name)} />
        ))}
      </View>
    </InfinityLoopAnimation>
  </View>
);

interface ApplySectionProps extends Data, OpenLink {
  isSoldOut: boolean;
  onClickApplyEvent: () => void;
  onClickCopyCoupon: () => void;
}

/**
 * Once sold out, the three steps shrink to the copy button alone, which stays because earlier
 * participants may still want their code. Otherwise the steps lie absolutely over two background
 * pictures, and those alone give the section its height. The steps take 136 + 112 + 112 + 510
 * units and three gaps of 16, which is 918; starting at 92 they end at 1010, within the roughly
 * 1050 of the pictures. Taller steps would need taller pictures.
 */
export const EventApplySection = ({
  data,
  isSoldOut,
  onClickApplyEvent,
  onClickCopyCoupon,
  onClickDeepLinkBtn,
}: ApplySectionProps) =>
  isSoldOut ? (
    <View style={styles.soldOut}>
      <ImageButton
        source={images.applyButton_soldOut}
        label={t('event/partner/copy')}
        style={box(300, 112)}
        onPress={onClickCopyCoupon}
      />
    </View>
  ) : (
    <View style={layout.overlapped}>
      <Image source={images.applyBackgroundImage_1} style={[box(360, 500), layout.overlapped]} />
      <Image source={images.applyBackgroundImage_2} style={box(360, 550)} />
      <View style={styles.steps}>
        <ImageButton
          source={images.applyButton_1}
          label={t('event/partner/install')}
          style={box(300, 136)}
          onPress={() => onClickDeepLinkBtn(data.deepLinkUrl, 'genie_install')}
        />
        <ImageButton
          source={images.applyButton_2}
          label={t('event/partner/sheet')}
          style={box(300, 112)}
          onPress={onClickApplyEvent}
        />
        <ImageButton
          source={images.applyButton_3}
          label={t('event/partner/copy')}
          style={box(300, 112)}
          onPress={onClickCopyCoupon}
        />
        <View style={[box(300, 510), styles.clipped]}>
          <Image
            role="img"
            aria-label={t('event/music/howToRegister')}
            source={images.applyNoticeBackgroundImage_4}
            style={[styles.over, box(300, 510)]}
          />
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.guide}>
            {data.applyImages.map((name) => (
              <CachedImage key={name} source={attachWebCache(named(name))} style={box(200, 336)} />
            ))}
          </ScrollView>
        </View>
      </View>
    </View>
  );

/**
 * A press area over something that is only drawn in the picture beneath. It has no content of its
 * own, so its size must come from the place and its name for screen readers from the label. The
 * offsets count from the surrounding View.
 */
const InvisibleButton = ({ place, onPress }: { place: Place; onPress: () => void }) => (
  <Pressable
    role="link"
    aria-label={t('event/open')}
    onPress={onPress}
    style={[
      styles.invisible,
      box(place.width, place.height),
      { top: unit2x(place.top), left: unit2x(place.left) },
    ]}
  />
);

/**
 * The places have two different origins. introButtonPosition counts from the top of the second
 * image, while introSectionButtons count from the top of the whole section. If the first image is
 * 400 units high, a top of 50 lies at 450 for the former and at 50 for the latter. The areas come
 * after the images so that they lie above them and get the touches.
 */
export function EventIntroSection({ data, onClickDeepLinkBtn }: Data & OpenLink) {
  // Only the first two images are drawn; the defaults keep both names strings when the list is
  // shorter.
  const [first = '', second = ''] = data.introSectionImages;
  return (
    <View>
      <WideImage name={first} />
      <View>
        <WideImage name={second} />
        <InvisibleButton
          place={data.introButtonPosition}
          onPress={() => onClickDeepLinkBtn(data.bottomDeepLinkUrl, 'genie_web_event')}
        />
      </View>
      {data.introSectionButtons.map((button, index) => (
        <InvisibleButton
          key={index}
          place={button}
          onPress={() => onClickDeepLinkBtn(button.deepLinkUrl, button.log)}
        />
      ))}
    </View>
  );
}

/**
 * The bullet is a Text of its own, so wrapped lines align with the words and not with the bullet.
 */
const WrapPointText = ({ children }: { children: string }) => (
  <View style={styles.point}>
    <Text style={sheetStyles.text}>{'• '}</Text>
    <Text style={[sheetStyles.text, layout.flex]}>{children}</Text>
  </View>
);

export function InputIdModal({ coupon }: { coupon: Coupon }) {
  // Stands before the sold-out branch because hooks must run in the same order on every render,
  // and isSoldOut can change while the sheet is open.
  const onClickSubmit = useDebouncedPress(coupon.submit, debounceLongTime());
  return coupon.isSoldOut ? (
    <SoldOut title={words.soldOutTitle} text={words.soldOutDescription} />
  ) : (
    <View style={sheetStyles.sheet}>
      <Text style={sheetStyles.title}>{words.title}</Text>
      <View style={styles.strip}>
        <View style={layout.flex}>
          <PartnerIdField coupon={coupon} placeholder={words.placeHolder} />
        </View>
        <Pressable
          role="button"
          disabled={!coupon.partnerId || coupon.isSending}
          aria-busy={coupon.isSending}
          onPress={onClickSubmit}
          style={[
            sheetStyles.button,
            box(80, 44),
            coupon.partnerId && !coupon.isSending ? bg.gray_850 : bg.gray_150,
          ]}
        >
          <Text style={[font.baseB28, c.white]}>{words.buttonText}</Text>
        </Pressable>
      </View>
      <WrapPointText>{words.description1}</WrapPointText>
      <WrapPointText>{words.description2}</WrapPointText>
      <WrapPointText>{words.description3}</WrapPointText>
    </View>
  );
}

/**
 * The strip style serves both the sliding pictures and the row with the ID field and its button,
 * so a change to its gap shows in both.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  wide: { width: '100%' },
  over: { position: 'absolute' },
  strip: { flexDirection: 'row', gap: unit2x(10) },
  soldOut: { ...layout.center, height: unit2x(192), backgroundColor: '#0091f7' },
  steps: { position: 'absolute', top: unit2x(92), alignSelf: 'center', gap: unit2x(16) },
  guide: { gap: unit2x(15), paddingTop: unit2x(112), paddingLeft: unit2x(20), paddingRight: unit2x(80) },
  invisible: { position: 'absolute', borderRadius: unit2x(10) },
  point: { flexDirection: 'row' },
});
