/*
 * Hands the version in an event's settings to the update check, and separately draws the popup
 * that goes with it. The two do not call each other: whoever shows the popup decides when.
 */
import { useNavigation } from '@react-navigation/native';
import { CommonCustomPopUp } from '@/components/Popup';
import type { VersionGate } from '@/entities/mission/settings/common';
import { checkVersionForUpdate } from '@/shared/links';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';

/**
 * The settings may lack a version, but the check takes a string.
 */
export const needsNewerApp = ({ version }: VersionGate) => checkVersionForUpdate(version ?? '');

/** Its one button leaves the page. */
export function VersionPopup({ versionPopup }: VersionGate) {
  const navigation = useNavigation();
  const leave = useDebouncedPress(() => navigation.goBack());
  return (
    <CommonCustomPopUp
      mainTitle={versionPopup?.title}
      isMainTitleKey={false}
      colorButtonText={versionPopup?.buttonText ?? 'confirm'}
      onClickColorButton={leave}
    />
  );
}
