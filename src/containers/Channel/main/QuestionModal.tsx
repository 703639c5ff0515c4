/*
 * Slides up a menu whose entries lead to other screens. The owner holds the open state and mounts
 * the menu only while it is true, so closing means calling `setOpenModal(false)`.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { CreatorProfile } from '@/api/endpoints/channels';
import type { Id } from '@/api/endpoints/shapes';
import { SlideUp } from '@/components/Sheet/SlideUp';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

type QuestionModalProps = { bcId: Id; profile: CreatorProfile; setOpenModal: (isOpen: boolean) => void };

/** The channel's menu; its own creator also finds the tags in it. */
export function QuestionModal({ bcId, profile, setOpenModal }: QuestionModalProps) {
  const navigation = useNavigation();
  const onClose = () => setOpenModal(false);
  // Builds one entry from a text key and a way to go. It closes the menu before navigating,
  // because the channel page can stay mounted underneath and would otherwise still show the menu
  // on return.
  const entry = (label: string, go: () => void) => (
    <Pressable
      role="button"
      style={styles.entry}
      onPress={() => {
        onClose();
        go();
      }}
    >
      <Text style={styles.label}>{t(label)}</Text>
    </Pressable>
  );
  return (
    <SlideUp onClose={onClose} containerStyle={styles.sheet}>
      {isMe(profile.memUserId) &&
        entry('optionMenu6', () =>
          navigation.navigate('BCEditManage', { memId: bcId, profile: profile.profile }),
        )}
      {entry('optionMenu2', () => navigation.navigate('Question', { bcId, type: 'B' }))}
    </SlideUp>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: unit2x(16) },
  entry: { height: unit2x(52), justifyContent: 'center', paddingHorizontal: unit2x(20) },
  label: { ...font.baseR32, color: color.black3 },
});
