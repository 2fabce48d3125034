/** The lord's divine weapons. */
import { bool, int, list, message } from '../../schema.ts';
import { CommonData, Weaponry } from '../common.ts';

export const ApplyPutOnWeaponry = message({ id: int, isPutOn: bool });
/**
 * Echoes both request fields, so the reply alone tells which weapon was put on or taken off.
 */
export const ReplyPutOnWeaponry = message({ id: int, isPutOn: bool });

export const ApplyUpWeaponry = message({ id: int, lv: int });
export const ReplyUpWeaponry = message({ weaponry: Weaponry, relicCoin: int, adamaCoin: int });

export const ApplyJjWeaponry = message({ id: int });

/**
 * Messages are filed by export name, so this spelling is part of the schema.
 */
export const ReplyJjWWeaponry = message({ weaponry: Weaponry });

export const ApplyResetWeaponry = message({ id: int });
export const ReplyResetWeaponry = message({ weaponry: Weaponry, relicCoin: int, adamaCoin: int });

export const ApplyResolveWeaponry = message({ weaponry: list(CommonData) });
/**
 * Several weapons can go at once, hence a list where the other replies have one `Weaponry`.
 */
export const ReplyResolveWeaponry = message({ weaponry: list(Weaponry), adamaCoin: int });
