import { useRef, useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView } from 'react-native';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { useKeyboardHandler } from '@/components/Layout';
import { LoadingWindow } from '@/components/Loading';
import { ContentAnchor, HomeAnchorHandler } from '@/components/Scroll';
import { t } from '@/store/texts';
import { layout } from '@/theme';
import { ClaimLines } from './ClaimLines';
import { ClaimReasonInput } from './ClaimReasonInput';
import type { ClaimForm } from './useClaimForm';

interface ClaimFormViewProps {
  form: ClaimForm;
  buttonTitleKey: string;
  buttonActive: boolean;
  onClickReasonActionSheet?: () => void;
  /** Below the reason. */
  children?: ReactNode;
}

export function ClaimFormView({
  form,
  buttonTitleKey,
  buttonActive,
  onClickReasonActionSheet,
  children,
}: ClaimFormViewProps) {
  const scroller = useRef<ScrollView>(null);
  const [anchors] = useState(() => new HomeAnchorHandler());
  const anchor = `${form.claimType}Reason`;
  const isKeyboardUp = useKeyboardHandler();
  return (
    <KeyboardAvoidingView behavior="padding" style={layout.flex}>
      <ScrollView ref={scroller} showsVerticalScrollIndicator={false}>
        <ClaimLines form={form} />
        <ContentAnchor keyName={anchor} onAnchor={anchors.register} />
        <ClaimReasonInput
          form={form}
          onClickReasonActionSheet={onClickReasonActionSheet}
          onFocus={() => anchors.scrollToAnchor(anchor, scroller.current, 'scrollView')}
        />
        {children}
      </ScrollView>
      {!isKeyboardUp && (
        <ButtonBar>
          <BarButton label={t(buttonTitleKey)} disabled={!buttonActive} onPress={form.submit} />
        </ButtonBar>
      )}
      {form.submitLoading && <LoadingWindow />}
    </KeyboardAvoidingView>
  );
}
