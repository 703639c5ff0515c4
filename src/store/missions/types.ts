/** How far one counted action has come: action id, count, goal. */
export type ActionProgress = [id: number, count: number, goal: number];

export interface MissionProgress {
  id: number | string;
  day: number;
  /** The key of the current stage in `open`. */
  stage: number | string;
  /** "YYMMDD", from which day on the current stage counts. */
  date: string;
  open: Record<string, ActionProgress[]>;
}

export interface MissionRecord {
  done?: boolean;
  expire?: unknown;
  ver?: number | string;
  record: MissionProgress;
}

export type OpenMissions = Record<string, MissionRecord>;

export interface MissionMeta {
  version: number | string;
  /** By action id: the names of the actions that count for it. */
  actions: Record<string, { action: string[] }>;
  defines: Record<string, { tags?: string[] }>;
}

export interface MissionDocument {
  open?: OpenMissions;
  history?: Record<string, { ver?: number | string }>;
  meta?: MissionMeta;
}

export interface QuestProgress {
  /** 1 when the whole quest is done. */
  done?: number;
  progress?: ActionProgress[];
}

export interface SeasonProgress {
  eventId: number;
  done: number[];
  completed: boolean;
  pending: unknown[];
  events?: Record<string, unknown>;
}

export interface MetaEvent {
  id: number;
  category: string;
  /** The month in which the event runs, "YYYYMM". */
  term: string;
  condition?: string;
  content?: string;
  deliveryStart?: string;
  text?: string;
  retryBegin?: string;
  retryEnd?: string;
}
