import { type Gallery, startGame, tapEntry } from '#testing';

const hall = (score = 64) =>
  tapEntry(startGame({ account: 'stage600', prepare: (context) => context.bump('recruit', score) }), 'btn_zm')
    .wait(0.5);

export const gallery: Gallery = {
  'contest-panel': () => hall(1_234_567),
  'contest-ranking': () => hall().tap('ViewScoreUp/btn_rank').wait(0.3),
  'contest-rewards': () => hall().tap('btn_award').tap('btn_final'),
  'contest-tasks': () => hall().tap('ViewScoreUp/btn_task').wait(0.3),
  'contest-packs': () => hall().tap('btn_gift').wait(0.3),
};
