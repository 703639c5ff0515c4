/*
 * Lists a cosmetic's videos as rows under an optional colour filter. The chosen option comes in
 * through the subject and decides which videos are loaded, while the key of the playing row is
 * kept here. Each row reports a tap or its scrolling away through a callback, and those only set
 * or clear that key.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { optionNameOf } from '@/entities/cosmetic/options/rules';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { useIsShown } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import type { Subject } from '../model/logs';
import { TabRows } from '../page/DetailList';
import { EmptyOption } from '../page/EmptyOption';
import { NewCosmeticsColorFilterTab } from '../page/filterButtons';
import { Notice } from '../page/Notice';
import type { Detail } from '../page/useNewCosmetics';
import { NewCosmeticsVideoItem } from './NewCosmeticsVideoItem';
import { useNewCosmeticsVideo } from './useNewCosmeticsVideo';

interface VideoContentsProps {
  detail: Detail;
  subject: Subject;
  onClickColorOptionsPopup: () => void;
  onClickPopupColor: (chasu: number) => void;
}

/** The videos that show a cosmetic. They play in their rows, one at a time. */
export function NewCosmeticsVideoContents({
  detail,
  subject: { cosmetic, chasu },
  onClickColorOptionsPopup,
  onClickPopupColor,
}: VideoContentsProps) {
  const list = useNewCosmeticsVideo(cosmetic, chasu);
  const isFocused = useIsShown();
  // Holds a single row key, so starting one row stops whichever was playing. Undefined means that
  // none plays.
  const [playing, setPlaying] = useState<string>();
  // Set during rendering, so React renders again with the cleared key before the rows are drawn
  // from the old one. The check on playing ends that cycle: once cleared, the condition is false.
  if (playing && (!isFocused || list.isLoading)) setPlaying(undefined);

  const rows = (list.data ?? []).map((item, index) => {
    // One video can come back for several moments or options, so its address alone isn't unique.
    // The index tells exact duplicates apart: "abc" at 30 seconds for option 2 in row 4 gives
    // "abc_30_24".
    const key = `${item.video.movUrl}_${item.sec}_${item.chasu}${index}`;
    return (
      <NewCosmeticsVideoItem
        key={key}
        item={item}
        subject={{ cosmetic, chasu: item.chasu, optionName: optionNameOf(detail.options, item.chasu) }}
        isPlaying={key === playing}
        onClickVideoItem={() => setPlaying(key)}
        onScrolledAway={() => setPlaying(undefined)}
      />
    );
  });

  // With no rows, another option is offered only if a particular one is chosen and rCnt isn't zero
  // or missing. Otherwise a plain notice is shown.
  return (
    <>
      {detail.options.length > 0 && (
        <View style={styles.options}>
          <NewCosmeticsColorFilterTab
            detail={detail}
            currentOptionId={chasu}
            onClickColorOptionsPopup={onClickColorOptionsPopup}
          />
        </View>
      )}
      <TabRows
        rows={rows}
        pages={list}
        empty={
          chasu !== REP_OPTION && cosmetic.rCnt ? (
            <EmptyOption of="video" onChangeOption={onClickPopupColor} />
          ) : (
            <Notice text={t('cosmetics/video/empty/title')} />
          )
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', alignItems: 'center', height: unit2x(54), paddingLeft: unit2x(15) },
});
