/** A row of a server code list, as it goes on the wire, and the list that it belongs to. */
export type CodeRow = {
  id: string;
  group: number;
  cdId: string | number;
  cdNm: string;
  cdNote: string;
  cdEtc1: string;
  cdEtc2: string;
  cdEtc3: string;
  cdItem: string;
  cdDitc: string;
  useYn: string;
  ord: number;
  showType?: string;
  showOsType?: string;
  hideAndroidVersion?: string | number;
  hideIosVersion?: string;
};

export type RowInput = Partial<Omit<CodeRow, 'id' | 'group' | 'cdId'>> & Pick<CodeRow, 'cdId'>;

/** The rows of one code list, in the given order, with every field that is not named empty. */
export const codeList = (group: number, rows: RowInput[]): CodeRow[] =>
  rows.map((row, index) => ({
    id: `${group}_${row.cdId}`,
    group,
    cdNm: '',
    cdNote: '',
    cdEtc1: '',
    cdEtc2: '',
    cdEtc3: '',
    cdItem: '',
    cdDitc: String(group),
    useYn: 'Y',
    ord: index + 1,
    ...row,
    cdId: String(row.cdId),
  }));

export const json = (value: unknown) => JSON.stringify(value);

/** Rows that are only names, numbered from 1. */
export const named = (names: string[]): RowInput[] => names.map((cdNm, index) => ({ cdId: index + 1, cdNm }));
