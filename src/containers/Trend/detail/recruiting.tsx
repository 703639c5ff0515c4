/*
 * Draws the parts of a campaign's page that tell who may apply and under which terms: the
 * condition box, the sheet that explains it, and the guidance with its notices. The box only
 * reports its press; the page holds the sheet's ref and opens it. Guidance and alarm text come in
 * as props, while the notices are fixed texts chosen by the trend's kind.
 */
import type { Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage, DynamicHeightImage } from '@/components/Pictures';
import { BulletText, RichText } from '@/components/RichText';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { Cloudfront } from '@/store/urls/content';
import { getTrendServiceIntroImage } from '@/store/urls/media';
import { chunk } from '@/store/utils/lists';
import { bd, bg, c, font, layout, line2x, unit2x } from '@/theme';
import { trendTypes } from '../trend';

/**
 * A `Map` finds only these three codes. In a plain object, free words such as "constructor" would
 * hit an inherited property.
 */
const conditions = new Map([
  ['qivfluencer', 'trend/condition/qivfluencer'],
  ['creator', 'trend/condition/creator'],
  ['qivfluencer_and_creator', 'trend/condition/qivfluencerAndCreator'],
]);

/** Who may apply: a known code, which can be explained, or any words. */
export function RecruitingCondition({ text, onClick }: { text: string; onClick: () => void }) {
  // The match is exact: "creator" gives the translated text and can be pressed, while "Creator" is
  // shown as it stands and can't.
  const key = conditions.get(text);
  return key ? (
    <Pressable role="button" onPress={onClick} style={styles.condition}>
      <RichText text={t(key)} style={[font.baseR28, c.primary_pink]} />
    </Pressable>
  ) : (
    <View style={styles.condition}>
      <Text style={[font.baseR26, c.primary_pink]}>{text}</Text>
    </View>
  );
}

/**
 * The ref passes straight to the sheet, so the page's `intro.current?.open()` reaches it. The
 * picture's height isn't given here, as `DynamicHeightImage` finds it.
 */
export const TrendServiceIntroPopup = ({ ref }: { ref: Ref<SheetHandle> }) => (
  <CustomModalize ref={ref} aria-label={t('trend/service/popup/title')} modalStyle={styles.sheet}>
    <Text role="heading" style={styles.sheetTitle}>
      {t('trend/service/popup/title')}
    </Text>
    <DynamicHeightImage uri={getTrendServiceIntroImage()} showLoadingSpinner />
  </CustomModalize>
);

/**
 * Places start at 1, as the text keys do: a count of 3 asks for 1, 2 and 3.
 */
const numbered = (count: number, text: (place: number) => string) =>
  Array.from({ length: count }, (_, index) => text(index + 1));

/**
 * Each count must match the number of texts under its key, so a new notice needs a higher count as
 * well. As functions they look the texts up at each drawing and not once when the module loads. A
 * kind without an entry gets the heading and the picture, but no bullets.
 */
const notices: Partial<Record<string, () => string[]>> = {
  [trendTypes.recruiting]: () => numbered(10, (place) => t(`trend/recruiting/footer/notice/${place}`)),
  [trendTypes.survey]: () => numbered(9, (place) => t(`trend/survey/footer/notice/${place}`)),
  [trendTypes.sampling]: () => numbered(7, (place) => t(`trend/sampling/footer/notice/${place}`)),
};

interface RecruitingDescriptionProps {
  title: string;
  /** Labels and values in turn. */
  guidance: readonly string[];
  alarmText?: string;
  trendType: string;
}

/**
 * `guidance` is cut into pairs: ["Winners", "20", "Area", "Seoul"] gives two rows. With an odd
 * number the last label stands without a value. Labels and notices also serve as React keys, so
 * within one trend neither may repeat. The alarm box is left out when its text is missing or
 * empty.
 */
export const RecruitingDescription = ({
  title,
  guidance,
  alarmText,
  trendType,
}: RecruitingDescriptionProps) => (
  <>
    {!!alarmText && (
      <View style={styles.alarm}>
        <Text style={[font.baseB28, styles.centred]}>{t('trend/beforeAlarmTitle')}</Text>
        <Text style={[font.baseR26, styles.centred]}>{alarmText}</Text>
      </View>
    )}
    <View style={styles.guidance}>
      <Text role="heading" style={[font.baseB32, c.gray_800]}>
        {title}
      </Text>
      {chunk(guidance, 2).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </View>
    <View style={styles.notices}>
      <Text role="heading" style={[font.baseB30, c.white]}>
        {t('trend/desc/title')}
      </Text>
      <CachedImage
        source={{ uri: `${Cloudfront}/image/trend/trend_footer_desc_buttle.webp` }}
        style={styles.picture}
      />
      {notices[trendType]?.().map((notice) => (
        <BulletText key={notice} style={styles.notice} bulletStyle={c.gray_c}>
          {notice}
        </BulletText>
      ))}
    </View>
  </>
);

/**
 * A row just fits the page: the least label width of 65, the gap of 24 and the widest value of 247
 * make 336, which is 360 less the padding of 12 on both sides. The picture has that width too. A
 * change to one of these numbers affects the others.
 */
const styles = StyleSheet.create({
  condition: {
    ...layout.center,
    marginHorizontal: unit2x(12),
    marginBottom: unit2x(20),
    padding: unit2x(12),
    borderRadius: unit2x(8),
    backgroundColor: '#fff4ff',
  },
  sheet: { borderTopLeftRadius: unit2x(15), borderTopRightRadius: unit2x(15) },
  sheetTitle: {
    ...font.baseB52,
    ...c.gray_800,
    textAlign: 'center',
    marginTop: unit2x(36),
    marginBottom: unit2x(20),
  },
  alarm: {
    ...bd.gray_150,
    gap: unit2x(8),
    marginTop: unit2x(30),
    marginHorizontal: unit2x(12),
    padding: unit2x(16),
    borderWidth: 1,
    borderRadius: unit2x(10),
  },
  centred: { ...c.gray_800, ...line2x(20), textAlign: 'center' },
  guidance: { gap: unit2x(10), paddingHorizontal: unit2x(12), paddingVertical: unit2x(30) },
  row: { flexDirection: 'row', gap: unit2x(24) },
  label: { ...font.baseB26, ...c.gray_800, ...line2x(20), minWidth: unit2x(65) },
  value: { ...font.baseR26, ...c.gray_700, ...line2x(20), maxWidth: unit2x(247) },
  notices: { ...bg.black3, gap: unit2x(8), paddingHorizontal: unit2x(12), paddingVertical: unit2x(24) },
  picture: { width: unit2x(336), height: unit2x(72), marginVertical: unit2x(6) },
  notice: { ...font.baseR24, ...c.gray_c, ...line2x(18) },
});
