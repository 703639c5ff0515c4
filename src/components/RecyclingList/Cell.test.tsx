/*
 * Takes the layout handler while row 4 is shown, redraws the cell as row 0, then calls the old
 * handler: only the second row's callback may hear it.
 */
import { render, screen } from '@testing-library/react-native';
import { Cell } from './Cell';

test('a size that is told late belongs to the row that the cell shows by then', () => {
  const [last, first] = [jest.fn(), jest.fn()];
  const { rerender } = render(<Cell testID="cell" index={4} onLayout={last} />);
  const { onLayout: tellLate } = screen.getByTestId('cell').props;
  rerender(<Cell testID="cell" index={0} onLayout={first} />);
  tellLate({ nativeEvent: { layout: { height: 80 } } });
  expect([last.mock.calls.length, first.mock.calls.length]).toEqual([0, 1]);
});
