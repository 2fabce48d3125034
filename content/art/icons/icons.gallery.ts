import { type Gallery, pictureSheets } from '#testing';

export const gallery: Gallery = {
  ...pictureSheets('icons-items', 92, 86, /^textrue\/(prop|wjequip)\//),
  ...pictureSheets('icons-skills', 92, 86, /^textrue\/(skill|fiveSkill|pkBuff)\/|^image\/mingwen\//),
  ...pictureSheets('icons-frames', 92, 76, /^textrue\/pzk\//),
  ...pictureSheets('icons-battle', 120, 80, /^textrue\/zd\/|^image\/game\/|^image\/yjrq\/hp_/),
};
