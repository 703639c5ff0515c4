/*
 * Draws the liked brands and the liked creators with one shared list. A `LikedKind` says what is
 * loaded and removed, and `draw` how a row looks; `useLikedList` turns the kind into the list, the
 * selection and the props of the header and the edit bar. The two exported components only fill in
 * these parts.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { LoadingCover } from '@/components/Loading';
import { t } from '@/store/texts';
import { layout } from '@/theme';
import type { Editing } from '../lists/editing';
import { ImageLabel } from '../lists/ImageLabel';
import { SavedList } from '../lists/SavedList';
import { ZZimEditButton } from '../lists/ZZimEditButton';
import { ZZimListHeader } from '../lists/ZZimListHeader';
import { brands, youtubers, type LikedKind } from './kinds';
import { useLikedList } from './useLikedList';
import { renderViews, type RowParams } from './views';

/**
 * `isInHub` decides whether an empty list shows its message; without it the list stays blank.
 */
type Host = Editing & { isInHub?: boolean };

interface LikedRowsProps<Row> extends Host {
  kind: LikedKind<Row>;
  draw: (params: RowParams<Row>) => ReactElement;
  emptyText: string;
}

/**
 * What is left in `editing` is the edit mode and its setter, handed on whole to the hook.
 */
function LikedRows<Row>({ kind, draw, emptyText, isInHub, ...editing }: LikedRowsProps<Row>) {
  const { list, keyOf, selection, isDeleting, header, bar } = useLikedList(kind, editing);
  const { editMode } = editing;
  return (
    <View style={layout.flex}>
      <SavedList
        list={list}
        keyOf={keyOf}
        editMode={editMode}
        header={<ZZimListHeader {...header} />}
        empty={isInHub && <ImageLabel desc={emptyText} />}
        renderRow={(item) =>
          draw({
            item: { item },
            editMode,
            selectedItem: selection.selected,
            onClickDeleteItem: selection.toggle,
          })
        }
      />
      {editMode && <ZZimEditButton {...bar} />}
      {isDeleting && <LoadingCover />}
    </View>
  );
}

/**
 * The text is looked up at each drawing, not once when the module loads.
 */
export const ZZimBrands = (host: Host) => (
  <LikedRows
    {...host}
    kind={brands}
    draw={renderViews.brand}
    emptyText={t('save/recent/carousel/brand/empty/desc')}
  />
);

export const ZZimYoutubers = (host: Host) => (
  <LikedRows
    {...host}
    kind={youtubers}
    draw={renderViews.creator}
    emptyText={t('save/recent/carousel/youtuber/empty/desc')}
  />
);
