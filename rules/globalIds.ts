/** A player or an alliance has an id on its server, and a global id that also names the server. */

const idsAServer = 100_000;

/** The global id of a player or an alliance. One that is global already stays as it is. */
export const globalIdOf = ({ id, serverIndex }: { id: number; serverIndex: number }): number =>
  id >= idsAServer ? id : serverIndex * idsAServer + id;

export const serverOfId = (globalId: number): number => Math.floor(globalId / idsAServer);
export const localIdOf = (globalId: number): number => globalId % idsAServer;
