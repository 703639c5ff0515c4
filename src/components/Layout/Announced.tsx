import { View, type ViewProps } from 'react-native';

interface AnnouncedProps extends ViewProps {
  /** An alert breaks into what is being read out. */
  role: 'alert' | 'status';
}

/** What a screen reader says by itself, when it appears or changes. Android asks for more than the role. */
export const Announced = ({ role, ...view }: AnnouncedProps) => (
  <View {...view} role={role} aria-live={role === 'alert' ? 'assertive' : 'polite'} />
);
