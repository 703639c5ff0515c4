/** An error as JSON. By itself it would be written as "{}". */
export const errorAsJson = (error: unknown) =>
  JSON.stringify(error instanceof Error ? { name: error.name, message: error.message } : error);

const errorText = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Rethrows a failure of the SDK under the words of the operation that met it. */
export const failWith =
  (words: string, describe = errorText) =>
  (error: unknown): never => {
    throw new Error(`퍼컬 오류: ${words}\n${describe(error)}`);
  };

export function requireAny<Item>(asker: string, result: Item[] | undefined): Item[] {
  if (result?.length) return result;
  throw new Error(`퍼컬 오류: ${asker} 호출 결과가 비었습니다.\nresult: ${JSON.stringify(result)}`);
}
