/*
 * Draws the parts of an application form: the product or the choice of an option, the popup with
 * the options, the photo and the shipping details. The components keep no state; values come in as
 * props and taps go out through callbacks. The field that asks for an option and the popup that
 * lists them meet only through their parent: one reports a tap, the other hands back an option
 * key.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { PickedImage } from '@/api/media/pickers';
import { Waiting } from '@/components/Page';
import { UserFieldItem, UserFieldTitle } from '@/entities/person/fields';
import { t } from '@/store/texts';
import { bd, bottomSpace, c, font, getHitslop, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { goodsLabel, optionKeyOf } from '../cosmetics/goods';
import type { TrendGoods } from '../trend';
import type { Shipping } from './application';
import { Choice, Section } from './fields';

/**
 * Shared by the two small targets here, the option field and the button that removes the photo.
 */
const hitSlop = getHitslop(10, 10, 10, 10);

interface OptionNameProps {
  /**
   * Empty until an option is chosen; the field then shows the placeholder text in the placeholder
   * colour.
   */
  selectedGoodsName: string;
  onClickOptionName: () => void;
}

const SelectProductOptionName = ({ selectedGoodsName, onClickOptionName }: OptionNameProps) => (
  <Pressable role="button" hitSlop={hitSlop} onPress={onClickOptionName} style={styles.field}>
    <Text
      numberOfLines={1}
      style={[font.baseR28, layout.flex, selectedGoodsName ? c.gray_800 : c.placeholderDefaultColor]}
    >
      {selectedGoodsName || t('select/product')}
    </Text>
    <Image source={images.ic_12_next} style={styles.dropDown} />
  </Pressable>
);

/**
 * With isSelectedOptionType the section holds one field that opens the choice, and trendGoods
 * isn't drawn. Without it there is nothing to choose, so the goods are listed as plain text.
 */
export const ApplyProductOption = ({
  isSelectedOptionType,
  trendGoods,
  ...field
}: OptionNameProps & { isSelectedOptionType: boolean; trendGoods: TrendGoods[] }) => (
  <Section title={t('trendApply/title')}>
    {isSelectedOptionType ? (
      <SelectProductOptionName {...field} />
    ) : (
      trendGoods.map((entry) => (
        <Text key={optionKeyOf(entry)} numberOfLines={1} style={[font.baseR28, c.gray_800]}>
          {goodsLabel(entry)}
        </Text>
      ))
    )}
  </Section>
);

interface OptionPopupProps {
  trendOptionGoods: TrendGoods[];
  /**
   * An option key as optionKeyOf builds it, not a label or an index; another format would leave no
   * row marked.
   */
  selectedOption: string;
  onClickGoodsOption: (optionKey: string) => void;
}

/**
 * The list scrolls within its maximum height, and it bounces only from five options on, so that a
 * short list feels fixed.
 */
export const ApplyTrendOptionPopup = ({
  trendOptionGoods,
  selectedOption,
  onClickGoodsOption,
}: OptionPopupProps) => (
  <View style={styles.sheet}>
    <Text role="heading" style={styles.sheetTitle}>
      {t('trendApply/option/select')}
    </Text>
    <ScrollView
      nestedScrollEnabled
      bounces={trendOptionGoods.length > 4}
      style={styles.options}
      contentContainerStyle={styles.optionList}
    >
      {trendOptionGoods.map((entry) => {
        // One key serves as React key, as the mark of the chosen row and as the value handed back.
        // For id "12_345" and option 2 it is "12_345_2"; without an option it ends in "_0".
        const key = optionKeyOf(entry);
        return (
          <Choice
            key={key}
            label={goodsLabel(entry)}
            isChosen={key === selectedOption}
            onPress={() => onClickGoodsOption(key)}
          />
        );
      })}
    </ScrollView>
  </View>
);

interface ApplyPhotoProps {
  /**
   * Left out of the layout when it is missing or empty.
   */
  expectationDesc?: string;
  /**
   * Governs only the button for picking; a photo that is already there is shown regardless.
   */
  showImageInput?: boolean;
  photo?: PickedImage;
  onPick: () => void;
  onRemove: () => void;
}

/**
 * Photo and pick button exclude each other: a photo comes with its remove button, and the pick
 * button returns once the photo is gone. With neither a photo nor showImageInput, at most the hint
 * remains.
 */
export const ApplyPhoto = ({ expectationDesc, showImageInput, photo, onPick, onRemove }: ApplyPhotoProps) => (
  <View style={styles.photoArea}>
    {!!expectationDesc && <Text style={styles.hint}>{expectationDesc}</Text>}
    {photo && (
      <View style={styles.photo}>
        <Image source={{ uri: photo.path }} style={styles.photo} />
        <Pressable
          role="button"
          aria-label={t('trend/remove/image')}
          hitSlop={hitSlop}
          onPress={onRemove}
          style={styles.remove}
        >
          <Image source={images.icon_rozoza_review_photo_remove} style={styles.cross} />
        </Pressable>
      </View>
    )}
    {!photo && showImageInput && (
      <Pressable role="button" onPress={onPick} style={[styles.field, layout.center]}>
        <Image source={images.ic_24_photo} style={styles.icon} />
        <Text style={[font.baseM28, c.gray_800]}>{t('trend/upload/image')}</Text>
      </Pressable>
    )}
  </View>
);

/**
 * Each row holds, in this order, the field of Shipping, the text key of its title, the link to its
 * editor and the text key for an empty value. The const assertion keeps the field names literal,
 * which lets applyInfo be indexed by them with type checking.
 */
const shippingRows = [
  ['name', 'name', { link: 'EditUserName' }, 'editInfo/namePlaceHolder'],
  [
    'phone',
    'editInfo/phone',
    { link: 'VerifyPhone', params: { isModifyMode: true } },
    'editInfo/phonePlaceHolder',
  ],
  ['address', 'trendApply/address/title', { link: 'EditAddress' }, 'trendApply/address/emptyTitle'],
] as const;

interface ShippingProps {
  applyInfo: Shipping;
  /** The profile that it is taken from, once it was read. */
  data?: object;
  /**
   * Matters only while data is missing; rows that could be drawn once stay, even if a later
   * reading fails.
   */
  hasFailed: boolean;
  reload: () => void;
}

/**
 * Data serves only as the sign that the profile was read; the values themselves come from
 * applyInfo. Without that check, an unread profile would look like one with empty fields.
 */
export const ApplyShippingInfo = ({ applyInfo, data, hasFailed, reload }: ShippingProps) => (
  <Section title={t('trendApply/address')}>
    <Text style={styles.hint}>{t('trendApply/address/desc')}</Text>
    {data ? (
      shippingRows.map(([value, label, editor, empty]) => (
        <View key={value} style={styles.shippingRow}>
          <UserFieldTitle title={label} textStyle={styles.label} />
          <View style={layout.flex}>
            <UserFieldItem navigateType={editor} text={applyInfo[value]} emptyText={empty} />
          </View>
        </View>
      ))
    ) : (
      <Waiting error={hasFailed} onRetry={reload} />
    )}
  </Section>
);

/**
 * The photo style sizes both the frame and the image, so the remove button, placed absolutely,
 * sits in the picture's corner. That button is a circle: a cross of 10 with a padding of 5 on both
 * sides makes 20, twice the radius of 10.
 */
const styles = StyleSheet.create({
  field: {
    ...layout.flexRow,
    ...bd.gray_150,
    gap: unit2x(6),
    height: unit2x(44),
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderRadius: unit2x(5),
  },
  dropDown: { width: unit2x(12), height: unit2x(12), transform: [{ rotate: '90deg' }] },
  sheet: { paddingTop: unit2x(30), paddingBottom: unit2x(20) + bottomSpace },
  sheetTitle: { ...font.baseB32, ...c.gray_800, textAlign: 'center', marginBottom: unit2x(16) },
  options: { maxHeight: unit2x(240) },
  optionList: { gap: unit2x(12), paddingHorizontal: unit2x(20) },
  photoArea: { gap: unit2x(10), paddingHorizontal: unit2x(15), paddingBottom: unit2x(12) },
  hint: { ...font.baseR26, ...c.gray_400, ...line2x(19) },
  photo: { width: unit2x(80), height: unit2x(80), borderRadius: unit2x(5) },
  remove: {
    position: 'absolute',
    top: unit2x(4),
    right: unit2x(4),
    padding: unit2x(5),
    borderRadius: unit2x(10),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  cross: { width: unit2x(10), height: unit2x(10) },
  icon: { width: unit2x(20), height: unit2x(20) },
  shippingRow: { ...layout.flexRow, minHeight: unit2x(32) },
  label: { width: unit2x(90) },
});
