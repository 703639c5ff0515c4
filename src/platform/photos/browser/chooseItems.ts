/*
 * Opens a sheet with tiles from the photo library and resolves with what the person takes. Pages
 * are read one after another while the tiles already there can be pressed, and every press goes
 * through `choose`. Files of the computer bypass the tiles: they are added to the library and end
 * the choice at once. A failed read or file closes the sheet and rejects.
 */
import { openDialog } from '../../browser/dialog';
import { button, element } from '../../browser/element';
import type { LibraryItem } from '../contract';
import { addFile, photoLibrary } from './library';

const PAGE = 12;

interface Choice {
  assetType: 'Photos' | 'Videos';
  /**
   * With 1 a single press ends the choice, and there is neither a confirm button nor a way to
   * select several files.
   */
  limit: number;
}

function makeTile(uri: string, isVideo: boolean, place: number) {
  const tile = button('', () => {});
  tile.ariaLabel = isVideo ? `동영상 ${place}` : `사진 ${place}`;
  tile.append(
    isVideo
      ? element('video', { src: uri, muted: true, preload: 'metadata' })
      : element('img', { src: uri, alt: '' }),
  );
  return tile;
}

/** Shows the library page by page for as long as somebody looks. */
async function fill(grid: HTMLElement, assetType: Choice['assetType'], add: (item: LibraryItem) => void) {
  let after: string | undefined;
  // The grid is not in the document yet when this starts, so whether it is still shown can only be
  // asked after a page has been read.
  do {
    const page = await photoLibrary.read({ first: PAGE, after, assetType });
    page.items.forEach(add);
    after = page.hasNextPage ? page.endCursor : undefined;
  } while (after && grid.isConnected);
  grid.ariaBusy = 'false';
}

/** The phone's picker: its library, and the files of this computer. None chosen: the person left. */
export const chooseItems = ({ assetType, limit }: Choice) =>
  new Promise<LibraryItem[]>((resolve, reject) => {
    const isVideo = assetType === 'Videos';
    const title = isVideo ? '동영상 선택' : '이미지 선택';

    openDialog({ look: 'sheet', title, onBack: () => resolve([]) }, (close) => {
      const finish = (items: LibraryItem[]) => {
        close();
        resolve(items);
      };
      const fail = (error: unknown) => {
        close();
        reject(error);
      };

      // A Map keeps the order of the presses, which gives both the numbers on the tiles and the
      // order of the result.
      const chosen = new Map<HTMLButtonElement, LibraryItem>();
      const grid = element('div', { className: 'photos', ariaBusy: 'true' });
      const confirm = button('확인', () => finish([...chosen.values()]), 'main');
      confirm.disabled = true;

      // `delete` returns true for a tile that was chosen, so a second press takes it back. At the
      // limit a press on another tile changes nothing.
      const choose = (tile: HTMLButtonElement, item: LibraryItem) => {
        if (limit === 1) finish([item]);
        else if (!chosen.delete(tile) && chosen.size < limit) chosen.set(tile, item);
        const order = [...chosen.keys()];
        for (const each of grid.querySelectorAll('button')) {
          each.ariaPressed = String(chosen.has(each));
          // A tile that is not chosen has index -1 and gets 0. When the first of three is taken
          // back, the others become 1 and 2.
          each.dataset.number = String(order.indexOf(each) + 1);
        }
        confirm.disabled = chosen.size === 0;
        confirm.textContent = `확인 ${chosen.size}/${limit}`;
      };
      const addTile = (item: LibraryItem) => {
        const tile = makeTile(item.uri, isVideo, grid.childElementCount + 1);
        tile.addEventListener('click', () => choose(tile, item));
        grid.append(tile);
      };
      fill(grid, assetType, addTile).catch(fail);

      const accept = isVideo ? 'video/*' : 'image/*';
      const files = element('input', { type: 'file', accept, multiple: limit > 1, hidden: true });
      files.addEventListener('change', () => {
        // The file dialog knows no upper limit: with a limit of 3 and five files, the first three
        // are taken.
        const own = [...(files.files ?? [])].slice(0, limit);
        // The result keeps the order of the files, whichever is measured first. A single failure
        // rejects them all.
        Promise.all(own.map((file) => addFile(file, file.name.split('.').pop()))).then(finish, fail);
      });

      return [
        grid,
        files,
        ...(limit > 1 ? [confirm] : []),
        button('이 컴퓨터에서 고르기', () => files.click()),
        button('취소', () => finish([])),
      ];
    });
  });
