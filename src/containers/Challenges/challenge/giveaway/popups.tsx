/*
 * Draws the two popups of the giveaway: the result of an application and the list of prizes
 * applied for earlier. The first takes its words from the page settings, choosing them by the
 * outcome stored in the same params. The second loads its list when it is mounted and then shows a
 * failure, an empty notice or the titles. Both leave their closing to the caller through onClose.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { LoadingWindow } from '@/components/Loading';
import { CommonCustomPopUp } from '@/components/Popup';
import { FireworkAnim } from '@/entities/mission/FireworkAnim';
import { useLoad } from '@/store/hooks/useLoad';
import { formatText } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { AppliedGiveawaysParams, ApplyPopupParams, ChallengePageEvent } from '../settings';
import { isSuccess } from './rules';

interface ApplyPopupProps {
  applyParams: ApplyPopupParams;
  onEvent: (event: ChallengePageEvent) => void;
  onClose: () => void;
}

export function ApplyPopup({ applyParams, onEvent, onClose }: ApplyPopupProps) {
  const { applyState, name = '' } = applyParams;
  // The settings alone carry no outcome, so the popup stays hidden until applyState has been added
  // to them.
  if (!applyState) return null;
  // The outcome is itself the key of its words: 'duplicated' reads applyParams.duplicated. An
  // outcome without words gives an empty title and no subtitle instead of failing.
  const { mainTitle = '', subTitle } = applyParams[applyState] ?? {};

  // The follow-up event, if the settings name one, goes out before onClose. onClose runs in either
  // case, so the popup closes with or without an event.
  function confirm() {
    if (applyParams.onClose) onEvent(applyParams.onClose);
    onClose();
  }
  // For an outcome that is no success this is false, and spreading false adds no props, so the
  // popup keeps its default look.
  const celebration = isSuccess(applyState) && {
    containerStyle: styles.narrow,
    colorButtonStyle: styles.ok,
    headComponent: <Image source={images.big_check} style={styles.check} />,
    coverComponent: <FireworkAnim />,
  };
  return (
    <CommonCustomPopUp
      {...celebration}
      mainTitle={formatText(mainTitle, name)}
      mainTitleStyle={font.baseB32}
      subTitle={subTitle}
      colorButtonText="ok"
      onClickColorButton={confirm}
    />
  );
}

/**
 * The box is at most 245 high and a row is 70, so three rows fit, the fourth is cut in half and
 * the rest is reached by scrolling. The place serves as the key because two prizes may have the
 * same title.
 */
const History = ({ titles }: { titles: string[] }) => (
  <View style={styles.box}>
    {titles.length > 1 && <Image source={images.img_gradient_appliedGiveaway} style={styles.gradient} />}
    <ScrollView role="list" showsVerticalScrollIndicator={false}>
      {titles.map((title, place) => (
        <View key={place} role="listitem" style={[styles.row, place > 0 && styles.separated]}>
          <Image source={images.ic_12_checkmark_pink} style={styles.mark} />
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </View>
      ))}
    </ScrollView>
  </View>
);

export function AppliedGiveaways({
  params,
  onClose,
}: {
  params: AppliedGiveawaysParams;
  onClose: () => void;
}) {
  const { data, isLoading, hasFailed } = useLoad(() => needed(graphqlApi.listTimeEventHistory()));
  if (isLoading) return <LoadingWindow />;

  // An answer without a list counts as an empty history.
  const titles = data?.listTimeEventHistory?.map(({ title }) => title) ?? [];
  const common = {
    mainTitleStyle: font.baseB32,
    colorButtonText: 'ok',
    colorButtonStyle: styles.ok,
    onClickColorButton: onClose,
  };
  // This has to come before the check for emptiness, since a failed load without data leaves
  // titles empty too and would pass for "nothing applied for".
  if (hasFailed) return <CommonCustomPopUp {...common} mainTitle="alert/exceptionTitle" />;
  // The words in params are finished texts from the settings, so the popup is told not to look
  // them up as text keys, unlike the title of the failure above.
  return titles.length === 0 ? (
    <CommonCustomPopUp
      {...common}
      mainTitle={params.emptyTitle}
      isMainTitleKey={false}
      subTitle={params.emptyText}
      isSubTitleKey={false}
    />
  ) : (
    <CommonCustomPopUp
      {...common}
      mainTitle={params.title}
      isMainTitleKey={false}
      contentComponent={<History titles={titles} />}
    />
  );
}

/**
 * The check mark is 110 high and pulled up by 85, so 25 of it still takes room in the popup and
 * the rest rises above its place.
 */
const styles = StyleSheet.create({
  narrow: { width: unit2x(220) },
  ok: { width: unit2x(160), height: unit2x(50), borderRadius: unit2x(25) },
  check: { width: unit2x(110), height: unit2x(110), marginTop: unit2x(-85), marginBottom: unit2x(12) },
  box: {
    width: unit2x(270),
    maxHeight: unit2x(245),
    marginTop: unit2x(20),
    borderWidth: unit2x(1),
    borderColor: '#e6edf4',
    borderRadius: unit2x(5),
    overflow: 'hidden',
  },
  gradient: { position: 'absolute', bottom: 0, width: unit2x(270), height: unit2x(140) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: unit2x(10),
    height: unit2x(70),
  },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: '#e6edf4' },
  mark: { width: unit2x(12), height: unit2x(12) },
  title: { ...font.baseB28, width: unit2x(224), lineHeight: unit2x(20), color: color.black3 },
});
