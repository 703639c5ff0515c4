/*
 * Shows a person who is about to leave what the account still holds, before leading on to
 * WithdrawalTextGuide. Two reads are joined into one set of figures, and Waiting stands in for the
 * guide until that set is there. The rows are of two kinds: links that open a list, and figures
 * that drop out when they are 0.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { needed } from '@/api/graphql/answer';
import { getAllMyQiv } from '@/api/graphql/users';
import { logError } from '@/api/logging/errors';
import { Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { getAccumulationsSummary } from '@/entities/product/summaries';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { c, color, font, layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { Guide, GuideText, NoticeBox } from './guide';

/** Whoever leaves must know what they lose, so a failure is no 0. */
async function loadFigures() {
  try {
    // The reads run one after the other and share one try block, so if either rejects there are no
    // figures at all, not half of them.
    const { getRelation } = await needed(getAllMyQiv());
    const { totalAvailableAmt } = await getAccumulationsSummary();
    // A null or missing value inside an answer that did arrive counts as 0, and RenderItem then
    // leaves its row out.
    return {
      follower: getRelation?.follower ?? 0,
      following: getRelation?.following ?? 0,
      qivPoint: getRelation?.point ?? 0,
      shoppingMoney: totalAvailableAmt ?? 0,
    };
  } catch (error) {
    logError(error);
    // Thrown on after logging, because returning here would resolve with undefined and look to the
    // caller like a load that went well.
    throw error;
  }
}

export default function WithdrawalGuide() {
  const { data: figures, hasFailed, retry } = useLoad(loadFigures);
  // One debounced handler serves both links and takes the route as its argument, so presses on
  // either row go through the same debounce.
  const open = useDebouncedPress((route: 'ZZimCosmetics' | 'PersonalColorHistory') => navigation.push(route));

  // The test is on the object, not on its numbers, so a person whose figures are all 0 still gets
  // the guide, with just the two links and the notice.
  return (
    <Page title={t('unsubscribe/title')}>
      {figures ? (
        <Guide title="withdrawal/title" next="WithdrawalTextGuide">
          <Blank size={unit2x(15)} />
          <RenderItem
            text="withdrawal/likedCosmetics"
            icon={images.ic_14_like}
            onPress={() => open('ZZimCosmetics')}
          />
          <RenderItem
            text="withdrawal/pcolor"
            icon={images.ic_14_pcolor}
            onPress={() => open('PersonalColorHistory')}
          />
          <RenderItem text="withdrawal/follower" icon={images.ic_14_follow} figure={figures.follower} />
          <RenderItem text="withdrawal/following" icon={images.ic_14_follow} figure={figures.following} />
          <RenderItem text="withdrawal/qivpoint" icon={images.ic_14_qivpoint} figure={figures.qivPoint} />
          <RenderItem text="withdrawal/money" icon={images.ic_14_money} figure={figures.shoppingMoney} />
          <NoticeBox title="withdrawal/bottomTitle">
            <GuideText text="withdrawal/newguide1" />
            <GuideText text="withdrawal/newguide2" />
            <GuideText text={['withdrawal/newguide3', 'withdrawal/newguide4', 'withdrawal/newguide5']} />
          </NoticeBox>
        </Guide>
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
    </Page>
  );
}

interface RenderItemProps {
  text: string;
  icon: PackagedImage;
  /**
   * Undefined and 0 differ here: undefined means a row without a number, which is still drawn,
   * while 0 removes the whole row.
   */
  figure?: number;
  onPress?: () => void;
}

/**
 * Compared with 0 and not tested for truth, since the two link rows pass no figure and must stay.
 * A follower count of 0 makes the expression false, which React draws as nothing; a count of 12
 * gives the label followed by 12 in pink. The confirm button depends on onPress alone, and its
 * aria-label adds the row's text, as both buttons show the same word.
 */
const RenderItem = ({ text, icon, figure, onPress }: RenderItemProps) =>
  figure !== 0 && (
    <View style={styles.row}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.label}>
        {t(text)} <Text style={c.primary_pink}>{figure !== undefined && toCommaNumber(figure)}</Text>
      </Text>
      {onPress && (
        <Pressable
          role="button"
          aria-label={`${t(text)} ${t('withdrawal/confrim')}`}
          hitSlop={layout.hitSlop}
          onPress={onPress}
        >
          <Text style={[font.baseR28, c.primary_pink]}>{t('withdrawal/confrim')}</Text>
        </Pressable>
      )}
    </View>
  );

const styles = StyleSheet.create({
  row: {
    ...layout.flexRow,
    height: unit2x(46),
    columnGap: unit2x(10),
    borderBottomWidth: 1,
    borderColor: color.gray_50,
  },
  icon: { width: unit2x(14), height: unit2x(14) },
  label: { ...font.baseB28, flex: 1, color: color.gray_800 },
});
