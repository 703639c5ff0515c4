/*
 * Lays out the form for cancelling or returning products: the selectable lines, the reason and the
 * request button. State and actions live in the form passed in; this view reads the products and
 * the draft from it and calls its handlers. Only the scroll position is handled here, so that the
 * reason comes into view when its field gets the focus. The claim type picks all the wording.
 */
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { useKeyboardHandler } from '@/components/Layout';
import { LoadingWindow } from '@/components/Loading';
import { NothingHere } from '@/components/Page';
import { ContentAnchor, HomeAnchorHandler } from '@/components/Scroll';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { t } from '@/store/texts';
import { layout } from '@/theme';
import { Block } from '../blocks';
import { ClaimHeader } from './ClaimHeader';
import { ClaimLine } from './ClaimLine';
import { ClaimReasonInput } from './ClaimReasonInput';
import { MAX_REASON_LENGTH } from './draft';
import type { ClaimForm } from './useClaimForm';

/**
 * Both entries need the same keys, as they are read by claimType without a fallback.
 */
const wording = {
  cancel: {
    singularTitleKey: 'cancel/product',
    severalTitleKey: 'cancel/product/select',
    reasonKey: 'reason/claimType/cancel',
    buttonKey: 'request/cancel',
    emptyKey: 'cancel/product/none',
    anchor: 'cancelReason',
  },
  refund: {
    singularTitleKey: 'refund/product',
    severalTitleKey: 'refund/product/select',
    reasonKey: 'reason/claimType/refund',
    buttonKey: 'request/refund',
    emptyKey: 'refund/product/none',
    anchor: 'refundReason',
  },
};

interface ClaimFormViewProps {
  form: ClaimForm;
  /**
   * Decided by the caller. This view only disables the button with it and doesn't check the draft
   * itself.
   */
  buttonActive: boolean;
  /** Without it the reason is given, not chosen. */
  onClickReasonActionSheet?: () => void;
  /** Below the reason. */
  children?: ReactNode;
}

export function ClaimFormView({
  form,
  buttonActive,
  onClickReasonActionSheet,
  children,
}: ClaimFormViewProps) {
  const scroller = useRef<ScrollView>(null);
  // Kept in state so that one handler lasts as long as the view. A new one on each render would
  // lose the anchors registered before.
  const [anchors] = useState(() => new HomeAnchorHandler());
  // What is left over goes to ClaimHeader as props, so a key added to the wording must be taken
  // out here unless the header wants it.
  const { reasonKey, buttonKey, emptyKey, anchor, ...titles } = wording[form.claimType];
  // products is everything that can be claimed, draft.lines what is selected. With 1 of 3 selected
  // the header gets 1 and 3, and all three lines are listed.
  const { products, draft } = form;
  // Must stay below the hooks, which React needs to run in the same order on every render. It also
  // means the header never sees a total of 0.
  if (products.length === 0) return <NothingHere title={t(emptyKey)} />;
  return (
    <AboveKeyboard style={layout.flex}>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <Block isFirst>
          <ClaimHeader
            {...titles}
            selectedProductCount={draft.lines.length}
            totalProductCount={products.length}
            onClickAllSelect={form.handleClickSelectAll}
          />
          {products.map((line) => (
            <ClaimLine
              key={line.orderOptionNo}
              line={line}
              isOnlyOneProduct={products.length === 1}
              isLastItem={line === products.at(-1)}
              selectProducts={draft.lines}
              onClickCancelProduct={form.toggle}
            />
          ))}
        </Block>
        <ContentAnchor keyName={anchor} onAnchor={anchors.register} />
        <ClaimReasonInput
          titleKey={reasonKey}
          reasonTypeText={draft.selectClaimReasonType?.label}
          reasonType={draft.selectClaimReasonType?.responsibleObjectType}
          reasonDetailText={draft.detailClaimReason}
          maxLength={MAX_REASON_LENGTH}
          showClaimReasonDesc={onClickReasonActionSheet !== undefined}
          onChangeReasonDetailText={form.handleChangeDetailReason}
          onClickReasonActionSheet={onClickReasonActionSheet}
          onFocus={() => anchors.scrollToAnchor(anchor, scroller.current, 'scrollView')}
        />
        {children}
      </ScrollView>
      <ClaimRequestButton
        buttonTitleKey={buttonKey}
        buttonActive={buttonActive}
        onPressButton={form.submit}
      />
      {form.submitLoading && <LoadingWindow />}
    </AboveKeyboard>
  );
}

/**
 * The button gets its state from outside and calls onPressButton directly. The loading window
 * above the form is what shows that a request is running.
 */
interface ClaimRequestButtonProps {
  buttonTitleKey: string;
  buttonActive: boolean;
  onPressButton: () => void;
}

/** Makes way for the keyboard. */
function ClaimRequestButton({ buttonTitleKey, buttonActive, onPressButton }: ClaimRequestButtonProps) {
  // The hook sits in this component because the form returns early when it has no products, and a
  // hook can't come after that.
  if (useKeyboardHandler()) return null;
  return (
    <ButtonBar>
      <BarButton label={t(buttonTitleKey)} disabled={!buttonActive} onPress={onPressButton} />
    </ButtonBar>
  );
}
