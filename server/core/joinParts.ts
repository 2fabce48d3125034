import { isRecord } from './account.ts';

/**
 * Joins what the features give to the login record or the daily push. They may share a sub-record, but no field.
 * The parts stay as they are.
 */
export function joinParts(parts: readonly object[], path = ''): object {
  const whole: Record<string, unknown> = {};
  for (const [name, value] of parts.flatMap((part) => Object.entries(part))) {
    const held = whole[name];
    if (held === undefined) whole[name] = value;
    else if (isRecord(held) && isRecord(value)) whole[name] = joinParts([held, value], `${path}${name}.`);
    else if (value !== undefined) throw new Error(`Two features fill ${path}${name}`);
  }
  return whole;
}
