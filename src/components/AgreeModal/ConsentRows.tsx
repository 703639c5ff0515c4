/*
 * Lists a row for each entry of `terms`, in that order, and binds each row's callbacks to its
 * term.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { ConsentRow, type ConsentIcons } from './ConsentRow';
import { terms, type Consents, type Term, type TermName } from './consents';

interface ConsentRowsProps {
  consents: Consents;
  icons: ConsentIcons;
  onToggle: (name: TermName) => void;
  onOpen: (term: Term) => void;
}

/**
 * A term with a note gets no onOpen and so no arrow: its note stands in the row instead of a text
 * to open.
 */
export const ConsentRows = ({ consents, icons, onToggle, onOpen }: ConsentRowsProps) => (
  <View style={styles.rows}>
    {terms.map((term) => (
      <ConsentRow
        key={term.name}
        label={t(term.label)}
        note={term.note && t(term.note)}
        checked={consents[term.name]}
        icons={icons}
        onToggle={() => onToggle(term.name)}
        onOpen={term.note ? undefined : () => onOpen(term)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: unit2x(20), marginBottom: unit2x(38) } });
