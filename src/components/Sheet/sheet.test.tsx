/*
 * Pins down the order of steps in opening a sheet: the keyboard has to go before the sheet's
 * content is drawn, or the dismissal would take the focus from a field that had just asked for it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import { CustomModalize, type SheetHandle } from '.';
import { PortalHost } from '../Portal';

test('a sheet closes the keyboard as it opens, but not on a field of its own', () => {
  const sheet = createRef<SheetHandle>();
  render(
    <View>
      <CustomModalize ref={sheet}>
        <TextInput autoFocus aria-label="inside" />
      </CustomModalize>
      <PortalHost />
    </View>,
  );
  const fieldsThen: unknown[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {
    fieldsThen.push(screen.queryByLabelText('inside'));
  });
  act(() => sheet.current!.open());
  // One null proves two things: the keyboard was dismissed exactly once, and the field was not in
  // the tree then.
  expect(fieldsThen).toEqual([null]);
  expect(screen.getByLabelText('inside')).toBeVisible();
});
