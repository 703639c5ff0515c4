/*
 * Collects a title, two photos with labels, an optional note and hash tags, and uploads them as a
 * vote. The form owns all of these values, while the pieces from items only draw them and report
 * changes. The action becomes available when the title and both photos are complete; pressed
 * earlier, it tells what is lacking. A final check for equal labels comes just before the upload.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Band, useKeyboardHandler } from '@/components/Layout';
import { FeedsRegister } from '@/entities/post/FeedsRegister';
import { FEEDS_QA_TYPE } from '@/store/constants/app';
import { t } from '@/store/texts';
import { bottomSpace, color, font, unit2x } from '@/theme';
import { alertMessageBuilder, FeedTextInput, FormPage, HashTagView } from '../forms/form';
import { useUploadToS3 } from '../forms/useUploadToS3';
import { isUnUniqueItem, registerFeedHashTag, validationVoteFeed } from '../rules';
import {
  AdditionalNote,
  changePhoto,
  FeedVersusPhoto,
  letterOf,
  VOTE_GROUND,
  type VersusPhoto,
} from './items';

/**
 * Both halves are needed: a photo without a label is as incomplete as a label without a photo.
 */
const isNotEmptyItem = ({ path, desc }: VersusPhoto) => path !== '' && desc !== '';

const FeedNotice = () => <Text style={styles.notice}>{t('feedInput/vote/notice')}</Text>;

/** A vote between two described photos, under a title. No route leads here; it stands in the showroom. */
export function FeedVersusForm({ from = 'feed' }: { from?: string }) {
  const [title, setTitle] = useState('');
  const [description, setDescription] = useState('');
  // The position in this list ties everything together: it gives the letter of the placeholder,
  // and the order in which paths and labels are sent. There are two entries from the start, and
  // changes replace an entry without adding or removing any.
  const [versusPhoto, setVersusPhoto] = useState([
    { path: '', desc: '' },
    { path: '', desc: '' },
  ]);
  const [addHashTag, setAddHashTag] = useState<string[]>([]);
  // True only while the title, both paths and both labels are empty. A note or a hash tag alone
  // doesn't make the form count as filled.
  const [isUploading, uploadToS3] = useUploadToS3(
    !title && versusPhoto.every(({ path, desc }) => !path && !desc),
  );
  // The notice below the form is hidden while the keyboard is up, which leaves more room for the
  // fields.
  const isKeyboardUp = useKeyboardHandler();
  // The note and the hash tags are left out here, since a vote can be sent without them.
  const versusCondition = title !== '' && versusPhoto.every(isNotEmptyItem);

  // Equal labels would leave voters unable to tell the choices apart, so nothing is sent then. The
  // comparison is exact: "Red" and "Red" are stopped, "Red" and "red" are not.
  function uploadHelper() {
    const labels = versusPhoto.map(({ desc }) => desc);
    if (isUnUniqueItem(labels)) {
      alertMessageBuilder('feed/vote/duplicate/alert');
      return;
    }
    // Images and votes are both taken from versusPhoto in its order, so the first label belongs to
    // the first photo.
    const register = FeedsRegister.createVotes(FEEDS_QA_TYPE, registerFeedHashTag(addHashTag))
      .setText(title, description)
      .setImages(versusPhoto.map(({ path }) => path))
      .setVotes(labels);
    uploadToS3(register, { post_type: 'poll_pics', place: from });
  }

  // An example for the alert of an incomplete form: with a title of 12 characters and one photo
  // missing, the key is feed/vote/valid2/alert. With both photos there but a label missing, it is
  // feed/vote/valid3/alert.
  return (
    <FormPage
      formStatus={{ canNext: versusCondition, btnLabel: t('completed') }}
      uploadToS3={uploadHelper}
      onClickDeactive={() => alertMessageBuilder(validationVoteFeed.image(title, versusPhoto))}
      isUploading={isUploading}
    >
      <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <HashTagView addHashTag={addHashTag} onChange={setAddHashTag} onlyAdds />
        <AdditionalNote description={description} onChangeText={setDescription} />
        <Band />
        <View style={styles.vote}>
          <FeedTextInput
            value={title}
            maxLength={50}
            placeholder={t('feedInput/vote/titlePlaceholder')}
            onChangeText={setTitle}
            style={styles.title}
          />
          <FeedVersusPhoto versusPhoto={versusPhoto} setVersusPhoto={setVersusPhoto} />
          <View style={styles.labels}>
            {versusPhoto.map(({ desc }, index) => (
              <FeedTextInput
                key={index}
                value={desc}
                maxLength={30}
                placeholder={`${letterOf(index)}. ${t('feedInput/vote/descPlaceholder')}`}
                onChangeText={(next) => setVersusPhoto(changePhoto(index, { desc: next }))}
                style={styles.label}
              />
            ))}
          </View>
        </View>
      </ScrollView>
      {!isKeyboardUp && <FeedNotice />}
    </FormPage>
  );
}

/**
 * Labels have the width and gap of the photo tiles in items, 110 and 12, so that each stands under
 * its photo. Change them together.
 */
const styles = StyleSheet.create({
  vote: { gap: unit2x(12), padding: unit2x(30), backgroundColor: VOTE_GROUND },
  title: { ...font.baseB32, textAlign: 'center' },
  labels: { flexDirection: 'row', justifyContent: 'center', gap: unit2x(12) },
  label: { ...font.baseR26, width: unit2x(110), textAlign: 'center' },
  notice: {
    ...font.baseR26,
    marginBottom: unit2x(20) + bottomSpace,
    textAlign: 'center',
    color: color.gray_400,
  },
});
