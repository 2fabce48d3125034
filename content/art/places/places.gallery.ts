/*
 * Exports a gallery of picture sheets for the paths that match a pattern.
 */
import { type Gallery, pictureSheets } from '#testing';

/**
 * Both alternatives are tied to the start of the path and match the folder names letter for
 * letter, `textrue` included.
 */
export const gallery: Gallery = pictureSheets('maps', 185, 382, /^textrue\/map\/|^image\/yjrq\/ywboss_/);
