/*
 * Checks that the SDK is released once, by the last holder to unmount.
 */
import { render } from '@testing-library/react-native';
import { MakeupSdkLib } from '@/platform/makeupSdk';
import { MakeupSdkReleaser } from './MakeupSdkReleaser';

test('the SDK runs until the last of two screens that lie over each other has gone', () => {
  const release = jest.spyOn(MakeupSdkLib, 'release');
  const below = render(<MakeupSdkReleaser />);
  // Comes and goes while `below` is still mounted, so nothing may be released yet.
  render(<MakeupSdkReleaser />).unmount();
  expect(release).not.toHaveBeenCalled();
  below.unmount();
  expect(release).toHaveBeenCalledTimes(1);
});
