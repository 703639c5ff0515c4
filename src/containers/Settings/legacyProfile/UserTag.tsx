/*
 * Shows the personal tags of the legacy profile form, each as a row of buttons or as a field that
 * opens a sheet of options. Nothing chosen is kept here: the current tags come in through props,
 * and a choice goes straight out as a patch holding that one tag, for the caller to merge and pass
 * back. The bind helper ties a tag to its title, value and handler, and both kinds of chooser work
 * on the same pairs of label and value.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { OptionSheet, RoundCheckRenderItem } from '@/components/Choices';
import type { SheetHandle } from '@/components/Sheet';
import { personalTagCodeNumber } from '@/entities/person/beautyProfile/model';
import type { UserTags } from '@/entities/person/userTags';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { t } from '@/store/texts';
import { bd, bg, c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { form } from '../parts/form';
import { FormRow } from './FormRow';

type Choice = { label: string; value: string };

/**
 * Runs from 14 years ago back to 59 years ago, newest first: in 2024 the first entry is 2010 and
 * the last, at index 45, is 1965.
 */
const createAgePickerPeriod = () =>
  Array.from({ length: 46 }, (_, index) => String(new Date().getFullYear() - 14 - index)).map((year) => ({
    label: year,
    value: year,
  }));

const useChoices = (code: number): Choice[] =>
  useCodeRows(code).map(({ cdId, cdNm }) => ({ label: cdNm ?? '', value: cdId }));

interface UserTagProps {
  userTagInfo: UserTags;
  onChangeUserTagInfo: (values: Partial<UserTags>) => void;
}

export function UserTag({ userTagInfo, onChangeUserTagInfo }: UserTagProps) {
  const tagSkinTypeList = useChoices(personalTagCodeNumber.skinTypeCode);
  const tagPersonalColorList = useChoices(personalTagCodeNumber.personalColorCode);
  const tagEyeShapeList = useChoices(personalTagCodeNumber.eyeShapeCode);
  const genders = ['F', 'M'].map((value) => ({ value, label: t(`rozozaReview/tagGender${value}`) }));

  // The tag's key serves three times: in the title's text key, to read the value and to name the
  // changed field. For birth, choosing 1999 sends { birth: '1999' } and leaves the other tags out.
  const bind = (tag: keyof UserTags) => ({
    title: `rozozaReview/list/${tag}`,
    value: userTagInfo[tag],
    onChange: (value: string) => onChangeUserTagInfo({ [tag]: value }),
  });

  return (
    <>
      <Buttons {...bind('gender')} choices={genders} />
      <Picker
        {...bind('birth')}
        choices={createAgePickerPeriod()}
        placeholder={t('rozozaReview/dateTagInputPlaceholder')}
      />
      <Picker {...bind('skinType')} choices={tagSkinTypeList} />
      <Picker {...bind('personalColor')} choices={tagPersonalColorList} />
      <Buttons
        {...bind('eyeShape')}
        choices={tagEyeShapeList.map(({ value, label }) => ({
          value,
          label: t(`rozozaReview/tagEyeShape${value}`, { defaultValue: label }),
        }))}
      />
    </>
  );
}

interface ChooserProps {
  title: string;
  choices: Choice[];
  value: string;
  onChange: (value: string) => void;
}

const Buttons = ({ title, choices, value, onChange }: ChooserProps) => (
  <FormRow title={title}>
    <View role="radiogroup" aria-label={t(title)} style={styles.buttons}>
      {choices.map((choice) => {
        const isChosen = choice.value === value;
        return (
          <Pressable
            key={choice.value}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChange(choice.value)}
            style={[form.box, styles.button, isChosen && [bg.black6, bd.black6]]}
          >
            <Text style={[font.baseR28, isChosen ? c.white : c.black3]}>{choice.label}</Text>
          </Pressable>
        );
      })}
    </View>
  </FormRow>
);

function Picker({
  title,
  choices,
  value,
  onChange,
  placeholder = t('rozozaReview/tagInputPlaceholder'),
}: ChooserProps & { placeholder?: string }) {
  const sheet = useRef<SheetHandle>(null);
  // Undefined while the value matches no choice, for example before the code rows are there; the
  // field and the sheet then both fall back to the placeholder.
  const label = choices.find((choice) => choice.value === value)?.label;

  function choose(chosen: string) {
    // The sheet hands back a label, not a value, so labels must differ from each other and from
    // the placeholder. The placeholder is the first option and matches no choice, so picking it
    // clears the tag to an empty string.
    onChange(choices.find((choice) => choice.label === chosen)?.value ?? '');
    sheet.current?.close();
  }

  return (
    <FormRow title={title}>
      <Pressable
        role="button"
        aria-label={t(title)}
        onPress={() => sheet.current?.open()}
        style={[form.box, form.row]}
      >
        <Text style={[font.baseR28, layout.flex, label ? c.black3 : c.gray_400]}>{label ?? placeholder}</Text>
        <Image source={images.icon_triangle_black} style={styles.triangle} />
      </Pressable>
      <OptionSheet
        ref={sheet}
        aria-label={t(title)}
        modalHeight={unit2x(380)}
        optionList={[placeholder, ...choices.map((choice) => choice.label)]}
        selectedOption={label ?? placeholder}
        RenderItem={RoundCheckRenderItem}
        onChangeOption={choose}
      />
    </FormRow>
  );
}

/**
 * With a basis of 40% two buttons fit on a line, since a third would make 120% and wraps. Growing
 * then fills the line, so a last odd button takes the full width.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(8) },
  button: { ...layout.center, flexGrow: 1, flexBasis: '40%' },
  triangle: { width: unit2x(10), height: unit2x(10) },
});
