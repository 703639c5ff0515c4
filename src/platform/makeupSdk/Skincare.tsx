import type { CheckResult, FunctionReturn, SkinReport } from './layer/contract';
import { RNTSkincare, type RNTSkincareProps } from './layer/RNTSkincare';

type OnPicture = (success: boolean, image: string) => void;

interface SkincareProps extends Omit<
  RNTSkincareProps,
  'onLoadStatusChange' | 'onCheckResult' | 'onFunctionReturns'
> {
  /** Any status but `STATUS_ON_READY` means that the camera can't run. */
  onLoadStatusChange?: (status: number) => void;
  onCheckResult?: (checkResult: CheckResult) => void;
  /** Images are PNGs in base64, of what the view shows. */
  onTakePictureDone?: OnPicture;
  onGetAnalyzedImage?: OnPicture;
  onGetOverallScore?: (overallScore: number, skinAge: number) => void;
  /** Nothing when the analysis failed. */
  onGetReports?: (reports: SkinReport[] | undefined) => void;
}

/** The skin camera. Each command of its handle is answered through the handler of its name. */
export function Skincare({
  onLoadStatusChange,
  onCheckResult,
  onTakePictureDone,
  onGetAnalyzedImage,
  onGetOverallScore,
  onGetReports,
  ...view
}: SkincareProps) {
  function route({ function: name, ret }: FunctionReturn) {
    if (name === 'takePicture') onTakePictureDone?.(ret.success, ret.image);
    if (name === 'getAnalyzedImage') onGetAnalyzedImage?.(ret.success, ret.image);
    if (name === 'getOverallScore') onGetOverallScore?.(ret.overallScore, ret.skinAge);
    if (name === 'getReports') onGetReports?.(ret);
  }
  return (
    <RNTSkincare
      {...view}
      onLoadStatusChange={({ status }) => onLoadStatusChange?.(status)}
      onCheckResult={({ checkResult }) => onCheckResult?.(checkResult)}
      onFunctionReturns={({ functionRet }) => route(functionRet)}
    />
  );
}
