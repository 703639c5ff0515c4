import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { EditLink, History } from '@/components/History';
import { Button } from '@/components/HomeBlock/Button';
import type { ScreenProps } from '@/components/screens';
import { useSkinMatchingHistory } from '@/entities/skinType/history';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, layout, unit2x } from '@/theme';
import { Empty, rematch, SkinMatch } from './SkinMatch';

export default function SkinMatchingHistory({ route }: ScreenProps<'SkinMatchingHistory'>) {
  const from = route.params?.from;
  const { histories, mySkinMatch, removeHistories, loading, hasFailed, reload } = useSkinMatchingHistory();
  const hasSeveral = (histories?.length ?? 0) > 1;
  useEffect(() => logEvent('skinmatch_show_history', { from }), [from]);

  const head = mySkinMatch && {
    height: unit2x(hasSeveral ? 159 : 121),
    render: (startEditing: () => void) => (
      <>
        <View style={styles.mine}>
          <SkinMatch {...mySkinMatch} isMyType />
          {hasSeveral && (
            <Button round onPress={() => navigation.push('SkinMatchingSelect', { histories })}>
              {t('change2')}
            </Button>
          )}
        </View>
        {hasSeveral && <EditLink onPress={startEditing} />}
      </>
    ),
  };

  return (
    <History
      title="skinMatching/history"
      items={histories}
      isLoading={loading}
      hasFailed={hasFailed}
      onRetry={reload}
      head={head}
      renderItem={(item) => <SkinMatch {...item} />}
      footer={t('matching/history/footer')}
      empty={<Empty />}
      onOpen={({ id }) => navigation.push('SkinMatchingResult', { id })}
      onDelete={(ids) => void removeHistories(ids)}
      onRematch={rematch}
    />
  );
}

const styles = StyleSheet.create({
  mine: {
    ...layout.flexRow,
    height: unit2x(121),
    paddingHorizontal: unit2x(15),
    borderBottomWidth: unit2x(8),
    borderColor: color.gray_50,
  },
});
