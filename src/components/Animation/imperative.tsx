/*
 * Turns calls of show() and hide() on a ref into a visibility state, which the wrapped animator
 * receives as its isVisible prop and plays as usual. Repeating the same call changes nothing.
 */
import { useImperativeHandle, useState, type ComponentType, type Ref } from 'react';
import { OpacityAnimator, ScaleAnimator, SlideAnimator } from './animators';

export interface ImperativeAnimator {
  show: () => void;
  hide: () => void;
}

type ImperativeProps<Props> = Omit<Props, 'isVisible'> & {
  initialVisible?: boolean;
  ref?: Ref<ImperativeAnimator>;
};

/** Makes an animator that a handler shows and hides through its reference, without a flag in the screen. */
export const withImperativeAnimator = <Props extends { isVisible?: boolean }>(
  Animator: ComponentType<Props>,
) =>
  function Imperative({ initialVisible = true, ref, ...props }: ImperativeProps<Props>) {
    // Read on the first render only; a later change of initialVisible has no effect.
    const [isVisible, setVisible] = useState(initialVisible);
    useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide: () => setVisible(false) }), []);
    // Comes after the spread, so the state here decides even if a caller passes isVisible
    // regardless.
    return <Animator {...(props as unknown as Props)} isVisible={isVisible} />;
  };

export const SlideImperativeAnimator = withImperativeAnimator(SlideAnimator);
export const OpacityImperativeAnimator = withImperativeAnimator(OpacityAnimator);
export const ScaleImperativeAnimator = withImperativeAnimator(ScaleAnimator);
