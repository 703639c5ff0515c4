/*
 * Holds the edit mode of a screen and hands it to the content through a render function, so list
 * and title follow one state. The content switches the mode on; the cancel button, which stands
 * only while editing, switches it off.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Page } from '@/components/Page';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import type { Editing } from './editing';

/**
 * The hook may be called within the props because it runs on each render, under no condition.
 */
export const TextAction = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={unit2x(10)} onPress={useDebouncedPress(onPress)}>
    <Text style={styles.action}>{label}</Text>
  </Pressable>
);

/** A saved list as a screen of its own. */
export function EditablePage({
  title,
  children,
}: {
  title: string;
  children: (editing: Editing) => ReactNode;
}) {
  const [editMode, setEditMode] = useState(false);
  return (
    <Page
      title={editMode ? t('save/list/edit') : title}
      buttons={
        editMode ? [<TextAction key="cancel" label={t('cancel')} onPress={() => setEditMode(false)} />] : []
      }
      showHeaderBottom={false}
    >
      {children({ editMode, setEditMode })}
    </Page>
  );
}

const styles = StyleSheet.create({ action: { ...font.baseR30, color: color.primary_skyblue } });
