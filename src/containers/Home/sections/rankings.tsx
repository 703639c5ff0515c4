/*
 * Draws a titled row of user cards that scrolls sideways. One shared component does the layout,
 * and two memoized wrappers give it their own log event and, for one of them, lines above and
 * below. A press on a card first logs the user and then opens the profile.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Box } from '@/components/HomeBlock';
import { UserCard } from '@/entities/person/UserCard';
import type { UserIcon } from '@/entities/person/userIcon';
import { memo } from '@/platform/memo';
import { gotoUserProfile } from '@/shared/links';
import { indexKeyExtractor } from '@/store/utils/listSections';
import { color, unit2x } from '@/theme';
import { sectionStyles } from './parts';

export const RANKING_HEIGHT = unit2x(265);

type RankingProps = { title: string; users: readonly UserIcon[] };

/**
 * `log` gets the rank counted from 1, the same number that the card is given as its `index`.
 */
function Ranking({
  title,
  users,
  log,
  isRuled,
}: RankingProps & { log: (user: UserIcon, rank: number) => void; isRuled?: boolean }) {
  const navigation = useNavigation();
  return (
    <View style={[styles.section, isRuled && styles.ruled]}>
      <Text role="heading" numberOfLines={1} style={[sectionStyles.title, styles.title]}>
        {title}
      </Text>
      <ScrollView
        horizontal
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {users.map((user, index) => (
          <Box key={indexKeyExtractor(user, index)} style={styles.card}>
            <UserCard
              user={user}
              index={index + 1}
              onClick={() => {
                log(user, index + 1);
                gotoUserProfile(user, navigation);
              }}
            />
          </Box>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Its log sends the id alone; the rank that `Ranking` passes is left unused.
 */
export const UserRanking = memo(function UserRanking(props: RankingProps) {
  return (
    <Ranking
      {...props}
      isRuled
      log={({ id }) => logEvent('Home_click_usercontents', { type: 'qivfluencer', other_id: id })}
    />
  );
});

/**
 * Here the place is logged as well: the first card sends `bc_rank_order` 1.
 */
export const CreatorRanking = memo(function CreatorRanking(props: RankingProps) {
  return (
    <Ranking
      {...props}
      log={({ id, name }, rank) =>
        logEvent('Home_click_creator', { type: 'bc_rank', bc_id: id, bc_name: name, bc_rank_order: rank })
      }
    />
  );
});

const styles = StyleSheet.create({
  section: { height: RANKING_HEIGHT },
  ruled: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: color.gray_100 },
  title: { marginTop: unit2x(19), marginBottom: unit2x(14), marginHorizontal: unit2x(15) },
  cards: { columnGap: unit2x(14), paddingHorizontal: unit2x(15) },
  card: { width: unit2x(140), height: unit2x(186), marginLeft: 0 },
});
