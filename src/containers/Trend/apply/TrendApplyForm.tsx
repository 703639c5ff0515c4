/*
 * Lays out the application to a trend and connects it to `useApplication`. The route parameters
 * describe the trend; the hook supplies the answers, photo, profile and sending state, and takes
 * the changes that the sections report. The submit button reads the same state, so it opens as
 * soon as the last missing entry is there. The leave guard and the loading window both follow
 * `isSending`.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { NavigationTitleCenter } from '@/components/Header';
import { Band } from '@/components/Layout';
import { LoadingWindow } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { t } from '@/store/texts';
import { askFor } from '@/store/utils/alerts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { bg, layout } from '@/theme';
import { goodsLabel, optionKeyOf } from '../cosmetics/goods';
import { CONTENT_TEXT, isCompleteInfo, type ApplyInfo } from './application';
import { ApplyAgreement } from './ApplyAgreement';
import { ApplyComment, Poll } from './fields';
import { ApplyPhoto, ApplyProductOption, ApplyShippingInfo, ApplyTrendOptionPopup } from './sections';
import { useApplication } from './useApplication';

interface ApplySubmitButtonProps {
  applyInfo: ApplyInfo;
  /** The option is chosen and the poll answered. */
  isActiveOptionSubmit: boolean;
  onTrendApply: () => void;
}

/**
 * Two conditions meet here. `isCompleteInfo` wants every field filled and both consents at 'Y', so
 * an empty address alone keeps the button disabled; the option and the poll come as one flag from
 * outside.
 */
function ApplySubmitButton({ applyInfo, isActiveOptionSubmit, onTrendApply }: ApplySubmitButtonProps) {
  const isActive = isActiveOptionSubmit && isCompleteInfo(applyInfo);
  // Debounced, since a quick second press would otherwise call `onTrendApply` again.
  const press = useDebouncedPress(onTrendApply, debounceDefaultTime());
  return (
    <ButtonBar>
      <BarButton label={t('trendApply/submit')} disabled={!isActive} onPress={press} />
    </ButtonBar>
  );
}

/**
 * Without route parameters the form still renders: the lists are empty, so no poll appears, and
 * there is no option sheet.
 */
export default function TrendApplyForm({ route: { params = {} } }: ScreenProps<'TrendApplyForm'>) {
  const { goods = [], poll = [], recipient = '' } = params;
  const navigation = useNavigation();
  const form = useApplication(params);
  const { comment, agreeA, agreeB } = form.applyInfo;
  // The sheet is opened and closed through its handle, not through state. It is mounted only for
  // an `optionType` of 1, so the handle may be null.
  const sheet = useRef<SheetHandle>(null);
  // A content type that `CONTENT_TEXT` doesn't list gives undefined; the title then falls back to
  // 'trendApply' and the question to 'alert/notifyBackTrendApply'.
  const words = CONTENT_TEXT[params.contentType ?? ''];
  // The selection is kept as a key and its goods are looked up on each render. With no match, the
  // option row gets an empty name.
  const chosen = goods.find((entry) => optionKeyOf(entry) === form.selectedOption);

  // A slow sending takes precedence over the words of the content type. A survey asks
  // 'alert/notifyBackSurveyTrendApply' at first, and 'trendApply/stillSending' once `isSlow` is
  // set.
  const question = form.isSlow ? 'trendApply/stillSending' : (words?.alert ?? 'alert/notifyBackTrendApply');
  useLeaveGuard(true, {
    // Most answers come before a question could be read, and would find it in their way.
    isSending: form.isSending,
    isSlow: form.isSlow,
    ask: () => askFor(t(question), '', t('continue'), t('exit')),
  });

  return (
    <View style={styles.page}>
      <NavigationTitleCenter navigation={navigation} title={t(words?.title ?? 'trendApply')} />
      <AboveKeyboard style={layout.flex}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <ApplyProductOption
            isSelectedOptionType={params.optionType === 1}
            trendGoods={goods}
            selectedGoodsName={chosen ? goodsLabel(chosen) : ''}
            onClickOptionName={() => sheet.current?.open()}
          />
          <ApplyComment comment={comment} onWriteApplyComment={form.onWriteApplyComment} />
          <ApplyPhoto
            expectationDesc={params.expectationDesc}
            showImageInput={params.showImageInput}
            photo={form.photo}
            onPick={() => void form.pickPhoto()}
            onRemove={form.removePhoto}
          />
          <Poll
            items={poll}
            {...form.answers}
            onSelectIndex={form.onSelectIndex}
            onChangeAnswer={form.onChangeAnswer}
          />
          <Band />
          <ApplyShippingInfo applyInfo={form.applyInfo} {...form.profile} />
          <Band />
          <ApplyAgreement
            agreeA={agreeA}
            agreeB={agreeB}
            recipient={recipient}
            onClickAgreeButton={form.onClickAgreeButton}
          />
          <ApplySubmitButton
            applyInfo={form.applyInfo}
            isActiveOptionSubmit={form.isActiveOptionSubmit}
            onTrendApply={form.onTrendApply}
          />
        </ScrollView>
        {/* Below the header: a slow line holds nobody. */}
        {form.isSending && <LoadingWindow />}
      </AboveKeyboard>
      {params.optionType === 1 && (
        <CustomModalize ref={sheet} aria-label={t('trendApply/option/select')}>
          <ApplyTrendOptionPopup
            trendOptionGoods={goods}
            selectedOption={form.selectedOption}
            onClickGoodsOption={(key) => {
              // The new key reaches the option row through `chosen` on the next render, so the
              // sheet has nothing to hand back and can close at once.
              form.setSelectedOption(key);
              sheet.current?.close();
            }}
          />
        </CustomModalize>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { ...bg.white, flex: 1 } });
