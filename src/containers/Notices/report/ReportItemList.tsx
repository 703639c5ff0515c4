/*
 * Lists the reasons for a report as a group of radio buttons, each with a description that folds
 * out. The chosen reason belongs to the parent, which needs it for the placeholder and for
 * sending. The unfolded reason is state of the list, so reading a description doesn't change the
 * choice.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, getHitslop, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Label } from '../inquiry/fields';
import { reasonKey, reasonsFor } from './report';

interface ReportItemProps {
  /**
   * Also the stem of the description's key: 'report/type/A' leads to 'report/type/A/desc'.
   */
  textKey: string;
  isChosen: boolean;
  isUnfolded: boolean;
  onChoose: () => void;
  onToggle: () => void;
}

/**
 * The label and the arrow are separate pressables side by side, so a tap on one doesn't trigger
 * the other. The arrow has no text of its own, hence the spoken label built from the reason.
 */
const ReportItem = ({ textKey, isChosen, isUnfolded, onChoose, onToggle }: ReportItemProps) => (
  <View style={styles.item}>
    <View style={layout.flexRow}>
      <Pressable role="radio" aria-checked={isChosen} onPress={onChoose} style={styles.choice}>
        <Image
          source={isChosen ? images.check_20_chk_20_on : images.icon_checkbox_default}
          style={styles.box}
        />
        <Text style={styles.label}>{t(textKey)}</Text>
      </Pressable>
      <Pressable
        role="button"
        aria-label={t('report/explain', t(textKey))}
        aria-expanded={isUnfolded}
        hitSlop={getHitslop(10, 10, 10, 20)}
        onPress={onToggle}
        style={styles.toggle}
      >
        <Image
          source={isUnfolded ? images.ic_8_expand_more_close : images.ic_8_expand_more}
          style={styles.arrow}
        />
      </Pressable>
    </View>
    {isUnfolded && <Text style={styles.description}>{t(`${textKey}/desc`)}</Text>}
  </View>
);

interface ReportItemListProps {
  isUserReport: boolean;
  /**
   * An empty string means that nothing is chosen yet, and no radio button is checked.
   */
  reportType: string;
  setReportType: (type: string) => void;
}

/** The reasons to choose from. One of them at a time shows its description. */
export function ReportItemList({ isUserReport, reportType, setReportType }: ReportItemListProps) {
  // Holds a single reason, so unfolding 'C' folds 'B'. A second tap on 'C' sets it back to
  // undefined and folds them all.
  const [isExpandOpenType, setIsExpandOpenType] = useState<string>();
  return (
    <>
      <Label text={t('report/list/title')} />
      <View role="radiogroup" aria-label={t('report/list/title')}>
        {reasonsFor(isUserReport).map((type) => (
          <ReportItem
            key={type}
            textKey={reasonKey(type, isUserReport)}
            isChosen={type === reportType}
            isUnfolded={type === isExpandOpenType}
            onChoose={() => setReportType(type)}
            onToggle={() => setIsExpandOpenType(type === isExpandOpenType ? undefined : type)}
          />
        ))}
      </View>
    </>
  );
}

/**
 * The description is indented by 30 units, the box of 20 plus the gap of 10, and so starts under
 * the label.
 */
const styles = StyleSheet.create({
  item: { paddingVertical: unit2x(10), borderBottomWidth: 1, borderBottomColor: '#eeeeee' },
  choice: { ...layout.flexRow, flex: 1, columnGap: unit2x(10), paddingVertical: unit2x(10) },
  box: { width: unit2x(20), height: unit2x(20) },
  label: { ...font.baseR28, color: color.black1 },
  toggle: { padding: unit2x(10) },
  arrow: { width: unit2x(10), height: unit2x(10) },
  description: {
    ...font.baseR26,
    ...line2x(19),
    marginLeft: unit2x(30),
    marginBottom: unit2x(10),
    color: color.gray_400,
  },
});
