/*
 * Shows the collected beauty profile as rows and lets the user complete, change or save it. A
 * single status, worked out from the saved profile and the current picks, chooses the heading and
 * decides whether saving is possible. Each row then looks at its own value: an empty one becomes a
 * button that leads to the matching, a filled one shows the value with an edit button. The
 * component holds no state and reports each press through its props.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import {
  beautyProfileTypeFormType,
  currentUserProfileCollection,
  type BeautyProfileRecord,
  type UserTagPicks,
} from '@/entities/person/beautyProfile/model';
import { t } from '@/store/texts';
import { bd, c, color, font, layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { form } from '../parts/form';
import { StepPage, words } from './StepPage';
import { genderName } from './steps';

/**
 * The keys are the possible statuses and also type the header's prop, so a new status needs a
 * title here.
 */
const titles = {
  alreadyCompleted: 'beautyProfile/completed/title',
  completed: 'beautyProfile/form/main/title',
  emptyType: 'beautyProfile/form/main/emptyType/title',
  emptyPersonalColor: 'beautyProfile/form/main/emptyPersonalColor',
  emptySkinType: 'beautyProfile/form/main/emptySkinType',
};

/**
 * An empty status shows no heading at all, and only 'emptyType' adds a description.
 */
const BeautyProfileTypeFormHeader = ({ profileStatus }: { profileStatus: keyof typeof titles | '' }) => (
  <>
    {profileStatus !== '' && (
      <Text role="heading" style={words.title}>
        {t(titles[profileStatus])}
      </Text>
    )}
    {profileStatus === 'emptyType' && (
      <Text style={words.desc}>{t('beautyProfile/form/main/emptyType/desc')}</Text>
    )}
  </>
);

interface UserTypeFormProps {
  userProfile: BeautyProfileRecord;
  selectUserTags: UserTagPicks;
  alreadyCompleted: boolean;
  /**
   * The argument tells the parent which of its two sheets to open.
   */
  onClickEditBasicInfo: (field: 'age' | 'gender') => void;
  onClickEditPersonalColor: () => void;
  onClickEditSkinType: () => void;
  onClickSaveProfile: () => void;
}

/**
 * The handlers are gathered in `on`, apart from the data.
 */
export function BeautyProfileUserTypeForm({
  userProfile,
  selectUserTags,
  alreadyCompleted,
  ...on
}: UserTypeFormProps) {
  // Saving is enabled for 'completed' and 'alreadyCompleted' only. With 'emptySkinType', for
  // example, the heading asks for the skin type and the button stays disabled.
  const profileStatus = beautyProfileTypeFormType(userProfile, selectUserTags, alreadyCompleted);
  // The age and gender on display come from the saved profile and the picks together. A missing or
  // zero age is shown as '-', which is not empty, so the row keeps its edit button and does not
  // offer a matching.
  const { saveAgePeriod, saveGender } = currentUserProfileCollection(userProfile, selectUserTags);

  // A missing colour name becomes '', which turns that row into the matching button. The skin
  // concern has no handler, so its row is left out when empty: its button would do nothing.
  return (
    <StepPage
      button="save"
      disabled={profileStatus !== 'completed' && profileStatus !== 'alreadyCompleted'}
      onPress={on.onClickSaveProfile}
    >
      <BeautyProfileTypeFormHeader profileStatus={profileStatus} />
      <View style={styles.rows}>
        <UserTypeFormItem
          title="rozozaReview/list/birth"
          value={String(saveAgePeriod || '-')}
          onPress={() => on.onClickEditBasicInfo('age')}
        />
        <UserTypeFormItem
          title="rozozaReview/list/gender"
          value={genderName(saveGender)}
          picture={saveGender === 'M' ? images.emo_100_boy : images.emo_100_girl}
          onPress={() => on.onClickEditBasicInfo('gender')}
        />
        <UserTypeFormItem
          title="personalColor/type"
          value={userProfile.personalColorName ?? ''}
          onPress={on.onClickEditPersonalColor}
        />
        <UserTypeFormItem title="skin/type" value={userProfile.skinType} onPress={on.onClickEditSkinType} />
        {userProfile.skinConcern !== '' && (
          <UserTypeFormItem title="skin/concern" value={userProfile.skinConcern} />
        )}
      </View>
    </StepPage>
  );
}

/**
 * A filled row without `onPress` can only be read. `picture` appears only beside a value.
 */
type ItemProps = { title: string; value: string; picture?: PackagedImage; onPress?: () => void };

/**
 * The test is for exactly '', so a caller has to turn null or undefined into '' first. The labels
 * include the title because the visible button text is the same on each row and would not tell a
 * screen reader user which one is meant.
 */
const UserTypeFormItem = ({ title, value, picture, onPress }: ItemProps) => (
  <View style={form.row}>
    <Text style={styles.title}>{t(title)}</Text>
    {value === '' ? (
      <Pressable
        role="button"
        aria-label={`${t(title)} ${t('goToMatch')}`}
        onPress={onPress}
        style={[styles.value, bd.primary_pink]}
      >
        <Text style={[font.baseM28, c.primary_pink]}>{t('goToMatch')}</Text>
        <Image source={images.ic_12_next_pink} style={styles.arrow} />
      </Pressable>
    ) : (
      <>
        <View style={styles.value}>
          <Text style={styles.valueText}>{value}</Text>
          {picture && <Image source={picture} style={styles.picture} />}
        </View>
        {onPress && (
          <Pressable
            role="button"
            aria-label={`${t(title)} ${t('profile/editButton')}`}
            hitSlop={layout.hitSlop}
            onPress={onPress}
            style={styles.edit}
          >
            <Text style={[font.baseR26, c.gray_400]}>{t('profile/editButton')}</Text>
          </Pressable>
        )}
      </>
    )}
  </View>
);

/**
 * `flexShrink` on both the box and its text makes a long value wrap instead of pushing the edit
 * button out. The radius of 19 is half the minimum height of 38, which gives a single line round
 * ends. The automatic left margin moves the edit button to the far side.
 */
const styles = StyleSheet.create({
  rows: { marginTop: unit2x(30), rowGap: unit2x(16) },
  title: { ...font.baseB28, width: unit2x(80), color: color.gray_850 },
  value: {
    ...layout.flexRow,
    flexShrink: 1,
    minHeight: unit2x(38),
    paddingHorizontal: unit2x(14),
    columnGap: unit2x(4),
    borderWidth: 1,
    borderRadius: unit2x(19),
    borderColor: color.gray_150,
  },
  valueText: { ...font.baseM28, flexShrink: 1, color: color.gray_850 },
  picture: { width: unit2x(18), height: unit2x(18) },
  arrow: { width: unit2x(12), height: unit2x(12) },
  edit: { marginLeft: 'auto' },
});
