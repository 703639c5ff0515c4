/*
 * Edits the orderer's name, phone and email in a card that can be folded. The values live with the
 * caller and every edit goes up through onChangeOrderer as a partial change; this component holds
 * just the first-render check and the phone state. The MissingField context names the field that
 * stopped an order, and the card unfolds when that field is one of its three.
 */
import { use, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Dropdown, SectionHeading } from '@/components/CommerceSection';
import { BasicInputWithLabel } from '@/components/Form';
import { t } from '@/store/texts';
import { removeSpace } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { labelled } from '../../fields';
import { isValidOrdererEmail, isValidOrdererName, MAX_NAME_LENGTH } from '../model/orderer';
import { MissingField, useMissingField } from './missing';
import { PhoneRows, usePhoneCheck, type OrdererProps } from './PhoneRows';
import { section } from './styles';
import { tellWrong } from './tellWrong';

const changeIcon = (isOpened: boolean) => (isOpened ? images.ic_24_shrink : images.ic_24_expand_more);

export function OrderSheetOrdererUI(props: OrdererProps) {
  const {
    orderer: { ordererName, ordererContact, ordererEmail },
    onChangeOrderer,
  } = props;
  // The second argument tells the hook whether the field is still unfit; an empty name counts as
  // unfit before the validity check is asked.
  const nameInput = useMissingField('ordererName', !ordererName || !isValidOrdererName(ordererName));
  const emailInput = useMissingField('ordererEmail', !isValidOrdererEmail(ordererEmail));
  const { field, refusals } = use(MissingField);
  // The contact is included although its input sits in PhoneRows, as it is folded away along with
  // the others.
  const isMissing = field === 'ordererName' || field === 'ordererContact' || field === 'ordererEmail';
  // State without a setter keeps the answer of the first render. Calculated anew each time, it
  // would turn false as soon as the last empty field got its first character, and change open in
  // the middle of typing.
  const [isIncomplete] = useState(!ordererName || !ordererContact || !ordererEmail);
  // Up here, so that a code outlives the folding of the card.
  const phone = usePhoneCheck(props);

  // Runs when editing ends, not on each key, so a half-typed name is left in peace. An invalid
  // name is emptied, and the message tells why it vanished.
  function checkName() {
    if (isValidOrdererName(ordererName)) return;
    onChangeOrderer({ ordererName: '' });
    tellWrong(t('nick/error'));
  }

  // While the missing field is in this card, refusals is the key, so a further refusal with a new
  // number remounts the card and applies open afresh. A name longer than MAX_NAME_LENGTH is
  // dropped whole rather than cut, so the field keeps its former text. Spaces are taken out of the
  // email as it is typed.
  return (
    <Dropdown
      // Unfolds for a field that is missing in it, also when it was folded by hand.
      key={isMissing ? refusals : 0}
      open={isIncomplete || isMissing}
      header={({ isOpened }) => (
        <View style={section.row}>
          <SectionHeading heading={t('payment/orderer/title')} />
          <Text numberOfLines={1} style={styles.summary}>
            {isOpened ? '' : ordererName}
          </Text>
          <Image source={changeIcon(isOpened)} style={styles.arrow} />
        </View>
      )}
      body={() => (
        <View style={[section.rows, styles.body]}>
          <BasicInputWithLabel
            {...labelled('payment/orderer/receiver')}
            {...nameInput}
            value={ordererName}
            onChange={(text) => text.length <= MAX_NAME_LENGTH && onChangeOrderer({ ordererName: text })}
            onEndEditing={checkName}
          />
          <PhoneRows {...phone} />
          <View style={section.close}>
            <BasicInputWithLabel
              label={t('payment/orderer/email')}
              {...emailInput}
              keyboardType="email-address"
              value={ordererEmail}
              onChange={(text) => onChangeOrderer({ ordererEmail: removeSpace(text) })}
              onEndEditing={() => isValidOrdererEmail(ordererEmail) || tellWrong(t('errorEmail'))}
            />
            <Text style={section.hint}>{t('payment/orderer/emailGuide')}</Text>
          </View>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  summary: { ...font.baseR28, flex: 1, textAlign: 'right', color: color.gray_400 },
  arrow: { width: unit2x(24), height: unit2x(24) },
  body: { paddingTop: unit2x(16) },
});
