import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { Page, Waiting } from '@/components/Page';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { t } from '@/store/texts';

interface ReadPageProps<Id, Data> {
  titleKey: string;
  /** Without one the screen goes back. */
  id: Id | null | undefined;
  read: (id: Id) => Promise<Data | null>;
  /** Reads anew each time the screen shows again. */
  followsFocus?: boolean;
  children: (data: Data) => ReactNode;
}

/** A screen about one order or one claim. */
export function ReadPage<Id, Data>({ titleKey, id, read, followsFocus, children }: ReadPageProps<Id, Data>) {
  const screen = useNavigation();
  const isFocused = useIsFocused();
  const { data, hasFailed, reload } = useFreshRead(
    async () => (id ? read(id) : null),
    isFocused || !followsFocus,
  );
  useEffect(() => {
    if (!id) screen.goBack();
  }, [id, screen]);
  return (
    <Page title={t(titleKey)}>{data ? children(data) : <Waiting error={hasFailed} onRetry={reload} />}</Page>
  );
}
