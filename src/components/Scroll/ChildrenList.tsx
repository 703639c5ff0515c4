import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { Children, isValidElement, type ReactNode, type Ref } from 'react';
import { MeasuredView } from '../RecyclingList/Cell';

interface ChildrenListProps extends Omit<FlashListProps<ReactNode>, 'data' | 'renderItem' | 'children'> {
  ref?: Ref<FlashListRef<ReactNode>>;
  children: ReactNode;
}

// Keys of children end with the key that their parent gave them.
const keyOf = (child: ReactNode, index: number) => String((isValidElement(child) && child.key) || index);

/** A list whose items are its children; empty ones don't count. */
export const ChildrenList = ({ children, ...props }: ChildrenListProps) => (
  <FlashList
    keyExtractor={keyOf}
    CellRendererComponent={MeasuredView}
    {...props}
    data={Children.toArray(children)}
    renderItem={({ item }) => <>{item}</>}
  />
);
