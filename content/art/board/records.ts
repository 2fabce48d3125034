/** The same record with other values. */
export const mapValues = <From, To>(
  record: Record<string, From>,
  convert: (value: From, name: string) => To,
) => Object.fromEntries(Object.entries(record).map(([name, value]) => [name, convert(value, name)]));
