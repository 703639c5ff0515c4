/*
 * Shows how many rows a list has and, next to that, the link that starts editing.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/store/texts';
import { color, font, getHitslop, layout, unit2x } from '@/theme';

interface ZZimListHeaderProps {
  /** Nothing while it isn't known. */
  listCount?: number;
  editMode?: boolean;
  /**
   * Without it there is no edit link, whatever the count.
   */
  onClickEdit?: () => void;
  /** The list is another person's. */
  isYourZZim?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * A count of 0 is shown, but without the link, as there is nothing to edit. An unknown count hides
 * the number and the separator yet leaves the link, so 0 must not stand for unknown.
 */
export const ZZimListHeader = ({
  listCount,
  editMode,
  onClickEdit,
  isYourZZim,
  containerStyle,
}: ZZimListHeaderProps) => (
  <View style={[layout.flexRow, containerStyle]}>
    {listCount !== undefined && <Text style={styles.count}>{t('myZZim/listCount', listCount)}</Text>}
    {onClickEdit && !isYourZZim && listCount !== 0 && !editMode && (
      <>
        {listCount !== undefined && <View style={styles.separator} />}
        <Pressable role="button" hitSlop={getHitslop(10, 15, 10, 15)} onPress={onClickEdit}>
          <Text style={styles.edit}>{t('save/list/edit')}</Text>
        </Pressable>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  count: { ...font.baseB28, color: color.black3 },
  separator: {
    width: unit2x(1),
    height: unit2x(14),
    marginHorizontal: unit2x(10),
    backgroundColor: color.gray_100,
  },
  edit: { ...font.baseR28, color: color.gray_700 },
});
