/*
 * Shows past results in two modes, viewing and editing, and one state, selection, decides which.
 * While viewing, a press opens an item, and the head and the button for a new matching are there.
 * While editing, a press ticks or unticks an item, and TabButtons offers to clear or delete the
 * choice. The head's render receives the function that starts editing; cancelling or a finished
 * deletion ends it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CheckBox } from '../Form/CheckBox';
import { NavigationTitleCenterWithTextButton } from '../Header';
import { Waiting } from '../Page';
import { BrokenOff } from '../RecyclingList';
import { FoldingHead, MatchButton } from './parts';
import { TabButtons } from './TabButtons';

export { EDIT_BUTTON_CONTAINER_HEIGHT, EditLink, EmptyHistory, keptResultHead } from './parts';
export { TabButtons };

interface HistoryProps<Item> {
  /** A translation key. */
  title: string;
  /** Nothing before the first answer. */
  items: readonly Item[] | undefined;
  /**
   * Before the first answer it turns the waiting view into a failure. With items on screen it adds
   * a notice below them and leaves them usable.
   */
  hasFailed: boolean;
  onRetry: () => void;
  /** Nothing can be deleted meanwhile. */
  isLoading: boolean;
  /**
   * The height is that of the unfolded head, already scaled. FoldingHead clips to it, so it must
   * fit what render draws; keptResultHead returns both together.
   */
  head?: { height: number; render: (startEditing: () => void) => ReactNode };
  renderItem: (item: Item, editMode: boolean) => ReactNode;
  /** False where the items draw their own. */
  hasArrows?: boolean;
  /**
   * Stands below the items; an empty list shows empty in its place.
   */
  footer: string;
  empty: ReactNode;
  /**
   * Not called while editing, when a press changes the choice.
   */
  onOpen: (item: Item) => void;
  /** Editing ends when this has. */
  onDelete: (ids: number[]) => void | Promise<void>;
  onRematch: () => void;
}

/** A screen of past results, which can be opened, or chosen and deleted. */
export function History<Item extends { id: number }>({
  items,
  head,
  hasArrows = true,
  ...props
}: HistoryProps<Item>) {
  const navigation = useNavigation();
  // Undefined means viewing, an empty array means editing with nothing chosen yet. The checks
  // below rely on an empty array being truthy, so do not replace them with a check of the length.
  const [selection, setSelection] = useState<readonly number[]>();
  // False both before the first answer and for an empty list.
  const hasItems = Boolean(items?.length);

  // Editing ends only after onDelete has ended. If it rejects, the selection stays and the person
  // can try again. The ids are copied because the state is readonly and onDelete takes a plain
  // array.
  const remove = useSingleRunCallback(async () => {
    // The delete button reacts even when it looks faint, so an empty choice and a running load are
    // turned away here.
    if (!selection?.length || props.isLoading) return;
    await props.onDelete([...selection]);
    setSelection(undefined);
  });

  // With 3 and 5 chosen, pressing 5 leaves [3], and pressing 8 gives [3, 5, 8]. Each change makes
  // a new array, as React skips a render for the same one.
  function press(item: Item) {
    if (!selection) props.onOpen(item);
    else if (selection.includes(item.id)) setSelection(selection.filter((id) => id !== item.id));
    else setSelection([...selection, item.id]);
  }

  return (
    <View style={layout.safeArea}>
      <NavigationTitleCenterWithTextButton
        navigation={navigation}
        title={selection ? 'matching/history/edit' : props.title}
        rightButton={
          selection && (
            <Pressable role="button" hitSlop={layout.hitSlop} onPress={() => setSelection(undefined)}>
              <Text style={styles.cancel}>{t('cancel')}</Text>
            </Pressable>
          )
        }
      />
      {items ? (
        <ScrollView contentContainerStyle={styles.list}>
          {head && (
            <FoldingHead isShown={!selection} height={head.height}>
              {head.render(() => setSelection([]))}
            </FoldingHead>
          )}
          {items.map((item) => (
            <Pressable
              key={item.id}
              role={selection ? 'checkbox' : 'button'}
              aria-checked={selection?.includes(item.id)}
              style={styles.row}
              onPress={() => press(item)}
            >
              {selection && <CheckBox selected={selection.includes(item.id)} />}
              <View style={layout.flex}>{props.renderItem(item, Boolean(selection))}</View>
              {!selection && hasArrows && <Image source={images.ic_24_forward_active} style={styles.arrow} />}
            </Pressable>
          ))}
          {props.hasFailed && <BrokenOff isOld onRetry={props.onRetry} />}
          {hasItems ? <Text style={styles.footer}>{props.footer}</Text> : props.empty}
        </ScrollView>
      ) : (
        <Waiting error={props.hasFailed} onRetry={props.onRetry} />
      )}
      {selection && (
        <TabButtons
          activated={selection.length > 0}
          buttons={[
            {
              icon: images.ic_20_reset,
              activatedIcon: images.ic_20_reset_black,
              label: 'initialization',
              // Clears the choice but stays in editing, unlike cancel, which sets undefined.
              onPress: () => setSelection([]),
            },
            {
              icon: images.delete_gray,
              activatedIcon: images.icon_mini_delete,
              label: 'delete',
              onPress: () => void remove(),
            },
          ]}
        />
      )}
      {!selection && hasItems && (
        <View style={styles.floating}>
          <MatchButton label={t('rematch')} onPress={props.onRematch} />
        </View>
      )}
    </View>
  );
}

/**
 * The list grows to the full height so that an empty view with flex can centre itself. Its bottom
 * padding lets the last lines scroll clear of the floating button, whose top is at 24 + 46 = 70
 * unscaled units plus the bottom space.
 */
const styles = StyleSheet.create({
  cancel: { ...font.baseR30, color: color.blue1 },
  list: { flexGrow: 1, paddingBottom: unit2x(100) },
  row: { ...layout.flexRow, gap: unit2x(12), paddingHorizontal: unit2x(15), paddingVertical: unit2x(10) },
  arrow: { width: unit2x(24), height: unit2x(24) },
  footer: { ...font.baseR24, marginTop: unit2x(20), color: color.gray_400, textAlign: 'center' },
  floating: { position: 'absolute', bottom: unit2x(24) + bottomSpace, alignSelf: 'center' },
});
