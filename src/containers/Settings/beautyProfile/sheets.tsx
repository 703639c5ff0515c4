/*
 * Two bottom sheets that let a member pick a birth year or a gender. The parent holds the ref and
 * opens the sheet; each sheet reports the choice through its callback and then closes itself
 * through that same ref. The year is held back until the button is pressed, while a tap on a
 * gender counts at once. Neither sheet stores the choice, so the parent has to feed it back
 * through the props.
 */
import { useState, type RefObject } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { BirthYear, USUAL_BIRTH_YEAR } from '@/entities/person/beautyProfile/BirthYear';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { genderName } from './steps';

type Handle = { ref: RefObject<SheetHandle | null> };

type AgeProps = Handle & { currentAgePeriod: number | string; onClickAgePeriod: (year: string) => void };

export function UserAgePeriodSelectModal({ ref, currentAgePeriod, onClickAgePeriod }: AgeProps) {
  // An empty string, 0 or text that is no number all turn falsy here and fall back to the usual
  // year: '' gives USUAL_BIRTH_YEAR, '1994' gives 1994.
  const initialYear = Number(currentAgePeriod) || USUAL_BIRTH_YEAR;
  // The state stays undefined until the wheel moves, and the default then stands in for it.
  // Closing the sheet sets it back to undefined, so a year that was turned to but not confirmed is
  // dropped and the next opening follows the current value again.
  const [year = initialYear, setYear] = useState<number>();

  function complete() {
    // The year goes out as a string, also when the wheel was never touched; in that case it is
    // initialYear.
    onClickAgePeriod(String(year));
    ref.current?.close();
  }

  return (
    <CustomModalize
      ref={ref}
      aria-label={t('select/age')}
      panGestureEnabled={false}
      onClosed={() => setYear(undefined)}
    >
      <Text role="heading" style={styles.title}>
        {t('select/age')}
      </Text>
      <View style={styles.wheel}>
        <BirthYear initialYear={initialYear} onSelectYear={setYear} />
      </View>
      <ButtonBar>
        <BarButton label={t('completeSelect')} onPress={complete} />
      </ButtonBar>
    </CustomModalize>
  );
}

type GenderProps = Handle & { currentUserGender: string; onClickUserGender: (code: string) => void };

export function UserGenderSelectModal({ ref, currentUserGender, onClickUserGender }: GenderProps) {
  // Tapping the gender that is already checked reports it again and closes the sheet, so the
  // callback must bear a repeated value.
  function choose(code: string) {
    onClickUserGender(code);
    ref.current?.close();
  }

  return (
    <CustomModalize ref={ref} aria-label={t('rozozaReview/list/gender')}>
      <View role="radiogroup" style={styles.genders}>
        {['M', 'F'].map((code) => (
          <Pressable
            key={code}
            role="radio"
            aria-checked={code === currentUserGender}
            onPress={() => choose(code)}
            style={styles.gender}
          >
            {code === currentUserGender && <Image source={images.ic_12_checkmark} style={styles.check} />}
            <Text style={styles.genderText}>{genderName(code)}</Text>
          </Pressable>
        ))}
      </View>
    </CustomModalize>
  );
}

const styles = StyleSheet.create({
  title: { ...font.baseB36, marginTop: unit2x(34), textAlign: 'center', color: color.gray_850 },
  wheel: { alignSelf: 'center', width: unit2x(310), marginVertical: unit2x(16) },
  genders: { paddingTop: unit2x(30), paddingBottom: unit2x(20) + bottomSpace },
  gender: { ...layout.center, height: unit2x(52) },
  check: { position: 'absolute', left: '36%', width: unit2x(12), height: unit2x(12) },
  genderText: { ...font.baseM32, color: color.gray_850 },
});
