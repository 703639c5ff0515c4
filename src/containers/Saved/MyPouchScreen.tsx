/*
 * Shows the saved things of the signed-in person in five tabs under one header. The screen owns
 * the chosen tab and a single edit flag, and hands the flag with its setter to the tab's draw
 * function. The lists inside switch editing on, while the header's cancel button and a change of
 * tab switch it off.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { TabView } from '@/components/TabView';
import { TabBar } from '@/components/TabView/TabBar';
import { ShownWhile } from '@/store/hooks/useIsShown';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { ZZimCosmetics } from './cosmetics/ZZimCosmetics';
import { ZZimBrands, ZZimYoutubers } from './likes/LikedRows';
import { ZZimVideo } from './likes/ZZimVideo';
import { TextAction } from './lists/EditablePage';
import type { Editing } from './lists/editing';
import { ZZimProducts } from './products/ZZimProducts';

/**
 * The order matters: an index into this array is the state of the screen, and the first entry is
 * both the fallback tab and the one with the folder button in the header.
 */
const tabs = [
  {
    key: 'cosmetics',
    name: 'save/carousel/title/cosmetic',
    // The user id is read when the tab is drawn, not when this module loads.
    draw: (editing: Editing) => <ZZimCosmetics {...editing} userId={getUserId()} isInHub />,
  },
  {
    key: 'products',
    name: 'save/carousel/title/product',
    draw: (editing: Editing) => <ZZimProducts {...editing} isInHub />,
  },
  { key: 'video', name: 'save/carousel/title/video', draw: (editing: Editing) => <ZZimVideo {...editing} /> },
  {
    key: 'brand',
    name: 'save/carousel/title/brand',
    draw: (editing: Editing) => <ZZimBrands {...editing} isInHub />,
  },
  {
    key: 'youtuber',
    name: 'save/carousel/title/youtuber',
    draw: (editing: Editing) => <ZZimYoutubers {...editing} isInHub />,
  },
];

/** Everything that the person has saved. Only the tab that shows is ever edited. */
export default function MyPouch({ route: { params } }: ScreenProps<'MyPouch'>) {
  const navigation = useNavigation();
  // A missing or unknown tab gives -1 from findIndex, which Math.max raises to 0, the cosmetics.
  // The route's tab counts for the first render; later changes of it do not move the tabs.
  const [index, setIndex] = useState(
    Math.max(
      0,
      tabs.findIndex(({ key }) => key === params?.tab),
    ),
  );
  const [editMode, setEditMode] = useState(false);

  // Leaves edit mode before the switch, so that the next tab does not open in it.
  function show(next: number) {
    setEditMode(false);
    setIndex(next);
  }

  // Editing puts cancel in the header on whichever tab shows. Otherwise the first tab offers the
  // folder list, and the others yield false, which draws nothing.
  const action = editMode ? (
    <TextAction key="cancel" label={t('cancel')} onPress={() => setEditMode(false)} />
  ) : (
    index === 0 && (
      <TextAction
        key="folders"
        label={t('folderList/title')}
        onPress={() => navigation.navigate('ZZimFolder')}
      />
    )
  );

  return (
    <Page title={t('myQiv/myPouch')} buttons={[action]} showHeaderBottom={false}>
      <TabView
        navigationState={{ index, routes: tabs.map((tab) => ({ ...tab, title: t(tab.name) })) }}
        onIndexChange={show}
        renderTabBar={(bar) => <TabBar {...bar} />}
        renderScene={({ route }) => {
          // Scenes beside the chosen one may be drawn too, so the shared edit flag is masked with
          // this for them.
          const isChosen = route.key === tabs[index]?.key;
          return (
            <ShownWhile isShown={isChosen}>
              {route.draw({ editMode: editMode && isChosen, setEditMode })}
            </ShownWhile>
          );
        }}
      />
    </Page>
  );
}
