export class Refusal extends Error {}

/** Ends a request: nothing that it changed is kept, and the player is shown `text`. */
export function refuse(text: string): never {
  throw new Refusal(text);
}
