// Replaced function by function by the typed requests.
// oxlint-disable-next-line typescript/no-explicit-any
export const soon = async (..._values: unknown[]): Promise<any> => undefined;
