/** Runs the supplier at the first call, and again only if it threw. */
export function getMemoizedSupplier<Value>(supplier: () => Value) {
  let kept: { value: Value } | undefined;
  return () => (kept ??= { value: supplier() }).value;
}

/** Keeps the first result that is accepted. Calls that overlap each ask the supplier. */
export function getMemoizedSupplierAsync<Value>(
  supplier: () => Promise<Value>,
  accept: (value: Value) => boolean = () => true,
) {
  let kept: { value: Value } | undefined;
  return async () => {
    if (kept) return kept.value;
    const value = await supplier();
    if (accept(value)) kept = { value };
    return value;
  };
}
