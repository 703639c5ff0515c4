/*
 * Shows the cut photos with the list of tagged cosmetics, and lets both be trimmed before the text
 * step. Photos and cosmetics live in shared state, reached through the contexts in the route's
 * params, so a change here is made to the state that the steps have in common. Only whether the
 * picker is open is local. The picker lies over the page as its cover and writes its result
 * straight into the shared cosmetics.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { CosmeticsHorizontal } from '@/entities/cosmetic/CosmeticsHorizontal';
import { toCosmeticsFromLegacy } from '@/entities/cosmetic/record';
import { useSharedState } from '@/store/hooks/sharedState';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { PickerLayer, RemoveButton } from '../parts';
import { WriterPage } from '../WriterPage';
import { CroppedImages } from './CroppedImages';

const EmptyCosmetics = () => <Text style={styles.empty}>{t('feedWriter/emptyCosmetics')}</Text>;

/** The second step: which cosmetics the photos show. */
export default function CosmeticSelectorScreen({ route }: ScreenProps<'FeedWriterCosmetic'>) {
  const navigation = useNavigation();
  const { sharedStateContexts } = route.params;
  // Can be shortened here, but not emptied: the remove marks show only while more than one photo
  // is left. With two photos, removing one hides the mark on the other. A photo is matched by the
  // `uri` of its cut file.
  const [croppedImages, setCroppedImages] = useSharedState(sharedStateContexts.croppedImages);
  // A row is removed by object identity, not by its contents, so a separate entry with equal
  // contents stays in the list.
  const [cosmetics, setCosmetics] = useSharedState(sharedStateContexts.cosmetics);
  const [isPicking, setPicking] = useState(false);

  return (
    <WriterPage
      title={t('feedWriter/title')}
      action={{
        label: t('next'),
        isReady: true,
        // Cosmetics are optional, so the button is ready even with an empty list. The contexts are
        // passed on instead of the two lists, which keeps the next step on the same state.
        onPress: () => navigation.navigate('FeedWriterText', { sharedStateContexts }),
      }}
      cover={
        isPicking && (
          <PickerLayer cosmetics={cosmetics} onChange={setCosmetics} onClose={() => setPicking(false)} />
        )
      }
    >
      <ScrollView>
        <CroppedImages
          croppedImages={croppedImages}
          fit="auto"
          fixedSideLength={unit2x(200)}
          isVisibleDelete={croppedImages.length > 1}
          onClickDelete={({ uri }) => setCroppedImages(croppedImages.filter((other) => other.uri !== uri))}
        />
        <View style={styles.list}>
          <Pressable role="button" onPress={() => setPicking(true)} style={styles.add}>
            <Text style={styles.addText}>{t('feedWriter/addCosmetic')}</Text>
          </Pressable>
          {cosmetics.length === 0 && <EmptyCosmetics />}
          {cosmetics.map((item, index) => (
            <CosmeticsHorizontal
              key={index}
              cosmetics={toCosmeticsFromLegacy(item.contents)}
              rightComponent={
                <RemoveButton
                  name={item.contents.name}
                  onPress={() => setCosmetics(cosmetics.filter((other) => other !== item))}
                />
              }
            />
          ))}
        </View>
      </ScrollView>
    </WriterPage>
  );
}

const styles = StyleSheet.create({
  list: { gap: unit2x(15), padding: unit2x(15) },
  add: {
    ...layout.center,
    height: unit2x(44),
    borderRadius: unit2x(22),
    borderWidth: 1,
    borderColor: color.gray_800,
  },
  addText: { ...font.baseB28, color: color.gray_800 },
  empty: { ...font.baseR28, marginTop: unit2x(60), textAlign: 'center', color: color.gray_400 },
});
