/** Hidden reviews are for their writer's eyes only. */
export const convertReview = <Row extends { useYn?: string }>(rows: Row[] | undefined, showAll: boolean) =>
  (rows ?? []).filter(({ useYn }) => showAll || useYn === 'Y');
