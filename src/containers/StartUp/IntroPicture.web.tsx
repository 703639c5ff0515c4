import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

/** The page has shown the sign since before any script ran. It moves in here, or the app would cover it. */
export function IntroPicture() {
  const place = useRef<View>(null);
  useLayoutEffect(() => {
    const sign = document.getElementById('intro');
    if (sign) (place.current as unknown as Element).append(sign);
  }, []);
  return <View ref={place} />;
}
