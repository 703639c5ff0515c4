/*
 * Draws the address as a text field, an "@" and a domain picker. It keeps no state: changes leave
 * through the callbacks and come back as `id` and `domain`. `invalid` marks both halves, since the
 * message is about the address as a whole.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DomainPicker, type DomainItem } from '@/components/Form/DomainPicker';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { AddressField } from './Field';

interface AddressRowProps {
  id: string;
  domain: string;
  items: readonly DomainItem[];
  invalid: boolean;
  onChangeId: (id: string) => void;
  /**
   * May be left out; leaving the field then has no effect on the address.
   */
  onLeaveId?: () => void;
  onPickDomain: (domain: string) => void;
  onPicked: () => void;
}

/** For a whole address too: people paste one, or have it filled in. */
const LONGEST = 61;

/** The two halves of an e-mail address. */
export const AddressRow = ({
  id,
  domain,
  items,
  invalid,
  onChangeId,
  onLeaveId,
  onPickDomain,
  onPicked,
}: AddressRowProps) => (
  <View style={styles.row}>
    <AddressField
      value={id}
      onChangeText={onChangeId}
      onBlur={onLeaveId}
      placeholder={t('emailInput/id')}
      autoFocus
      maxLength={LONGEST}
      invalid={invalid}
      style={styles.id}
    />
    <Text style={styles.at}>@</Text>
    <DomainPicker items={items} value={domain} invalid={invalid} onPick={onPickDomain} onPicked={onPicked} />
  </View>
);

/**
 * `minWidth: 0` lets the text field give way on a narrow row, however long its content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  id: { flex: 1, minWidth: 0 },
  at: { ...font.baseR28, color: color.gray_700, marginHorizontal: unit2x(6) },
});
