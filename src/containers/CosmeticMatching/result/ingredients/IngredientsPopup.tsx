/*
 * A sheet that its owner opens through a ref, with the efficacies and the tab bar in its header
 * and the chosen tab in its body. Opening picks the tab, raises the waiting flag and then shows
 * the sheet. While the flag is up, header and body are laid out but transparent under a spinner;
 * the ingredients tab reporting its load, or the time limit, takes it down. Asking for an edit
 * closes the sheet first.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadingSpinner } from '@/components/Loading';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { askAbout } from '@/entities/cosmetic/requestEdit';
import { TaggedIngredients } from '@/entities/cosmetic/TaggedIngredients';
import { outOfReach } from '@/platform/focus';
import { useAfter } from '@/store/hooks/timing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';
import { getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { look } from '../../parts';
import type { EfficaciesIngredients } from '../load';
import { IngredientsTab, WarnIngredientsTab } from './contents';
import { INGREDIENTS_TAB, Tabs, type IngredientsTabId } from './Tabs';

export interface IngredientsPopupHandle {
  /**
   * Without a tab, or with null, the sheet starts on the full ingredients, whichever tab was open
   * last.
   */
  open: (tab?: IngredientsTabId | null) => void;
}

interface IngredientsPopupProps {
  ref: Ref<IngredientsPopupHandle>;
  efficaciesIngredients: EfficaciesIngredients;
  productInfoChangeRequestParams: { shopId: number; goodsNo: number };
}

/**
 * The spinner needs this height as well as the sheet: it hangs in the header, yet has to span the
 * body below.
 */
const HEIGHT = unit2x(583);
/** A page that never says that it has loaded hides the rest for no longer than this. */
const LONGEST_WAIT = 2000;

/** All ingredients of a cosmetic, and those to be careful with. */
export function IngredientsPopup({
  ref,
  efficaciesIngredients,
  productInfoChangeRequestParams,
}: IngredientsPopupProps) {
  const { efficacies, goodsIngredients, goodsWarnIngredients, goodsClinical } = efficaciesIngredients;
  const sheet = useRef<SheetHandle>(null);
  const [tab, setTab] = useState<number>(INGREDIENTS_TAB.INGREDIENTS);
  const [isWaiting, setWaiting] = useState(false);
  useAfter(LONGEST_WAIT, () => setWaiting(false), isWaiting);
  useImperativeHandle(ref, () => ({
    open(first) {
      setTab(first ?? INGREDIENTS_TAB.INGREDIENTS);
      // An empty or absent list leaves nothing to wait for, so the content is visible at once.
      setWaiting(Boolean(goodsIngredients?.length));
      sheet.current?.open();
    },
  }));

  // The question is asked 250 ms after the sheet is told to close, which gives the sheet that long
  // to get out of the way.
  const requestEdit = useDebouncedPress(() => {
    sheet.current?.close();
    void yieldFor(250).then(() =>
      askAbout(productInfoChangeRequestParams, t('CosmeticsDetail/actionSheet/update/ingredient')),
    );
  });

  // While waiting, the header is only made transparent, so it keeps its size and nothing jumps
  // when it appears. Without efficacies their whole block goes, heading included.
  const header = (
    <>
      <View style={[styles.header, isWaiting && styles.unseen]}>
        {efficacies.length > 0 && (
          <View style={[look.sides, styles.efficacies]}>
            <Text role="heading" style={look.title}>
              {t('cosmeticsDetail/popup/ingredient/efficacy')}
            </Text>
            <TaggedIngredients tags={efficacies} />
          </View>
        )}
        <Tabs
          tabs={[
            t('cosmeticsDetail/popup/ingredient/ingredient'),
            t('cosmeticsDetail/popup/ingredient/warnIngredient'),
          ]}
          selectedIndex={tab}
          onIndexChanged={setTab}
        />
      </View>
      {isWaiting && <LoadingSpinner customStyle={styles.spinner} />}
    </>
  );

  // The ingredients tab stays mounted under either selection, because its `onLoad` is what ends
  // the wait. Opened straight on the warnings, it still loads while folded to no height. The
  // warnings tab has no such duty and is mounted only while selected.
  return (
    <CustomModalize
      ref={sheet}
      aria-label={t('cosmeticsDetail/popup/ingredient/ingredient')}
      modalHeight={HEIGHT}
      HeaderComponent={header}
    >
      <View style={[styles.body, isWaiting && styles.unseen]}>
        <View
          {...outOfReach(tab !== INGREDIENTS_TAB.INGREDIENTS)}
          style={tab !== INGREDIENTS_TAB.INGREDIENTS && styles.folded}
        >
          <IngredientsTab
            ingredients={goodsIngredients ?? []}
            onLoad={() => setWaiting(false)}
            onRequestEdit={requestEdit}
          />
        </View>
        {tab === INGREDIENTS_TAB.WARN_INGREDIENTS && (
          <WarnIngredientsTab ingredients={goodsWarnIngredients ?? []} clinicalIds={goodsClinical} />
        )}
      </View>
    </CustomModalize>
  );
}

/**
 * `pointerEvents: 'none'` lets touches pass through the spinner, which would otherwise catch them
 * over the whole sheet.
 */
const styles = StyleSheet.create({
  header: { paddingTop: unit2x(40) },
  efficacies: { rowGap: unit2x(14), marginBottom: unit2x(10) },
  body: { paddingTop: unit2x(14), paddingBottom: getBottomSpaceForIPhoneX(unit2x(20)) },
  unseen: { opacity: 0 },
  // Its page loads all the same.
  folded: { height: 0, overflow: 'hidden' },
  spinner: { position: 'absolute', width: '100%', height: HEIGHT, pointerEvents: 'none' },
});
