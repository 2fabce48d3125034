/** Everybody who comes through the gates, by the appearance that the enemy lists name. */
import type { Chicken } from './figure.ts';

export const flock: Chicken[] = [
  // 鸡肋
  { id: 2000, body: 'bones', feathers: '#f8f0df', tail: '#aab2c4',
    eyes: 'hollow', beak: 'bony', tilt: -6, cheeks: false, wattle: false, plume: 'last', wings: 'bone', feet: '#e6d9c2',
    gear: ['chopsticks'], size: 0.92, gait: 'hop', summoned: true },
  // 小鸡精
  { id: 2001, body: 'ball', feathers: '#ffd34e', tail: '#f28a2e',
    eyes: 'red', beak: 'grumble', comb: 'tuft', wattle: false, plume: 'stub', wings: 'tiny',
    gear: ['shellTrousers'], size: 0.86, gait: 'waddle' },
  // 落汤鸡
  { id: 2002, body: 'soaked', feathers: '#a9c0cf', tail: '#6f8fa8',
    eyes: 'tearful', beak: 'grumble', tilt: 6, plume: 'droop',
    gear: ['puddle', 'bucket', 'drips'], gait: 'waddle' },
  // 三杯鸡
  { id: 2003, body: 'pear', feathers: '#fff1dc', tail: '#d8412f',
    eyes: 'crossed', beak: 'smile', tilt: -9, plume: 'curl', wings: 'arm',
    gear: ['wineCup', 'redNose', 'bubbles', 'cup', 'secondCup'], gait: 'waddle' },
  // 棒棒鸡
  { id: 2004, body: 'lanky', feathers: '#d98a52', tail: '#8a4b2d',
    eyes: 'strained', beak: 'grit', tilt: 5, comb: 'swept',
    gear: ['clubForTwo'], gait: 'run', plays: { attack: ['club', 'hit'] } },
  // 铁甲鸡
  { id: 2005, feathers: '#e8a79a', tail: '#9c3a3f',
    eyes: 'worried', beak: 'shut', comb: 'grand',
    gear: ['ironDoor'], gait: 'waddle', plays: { bskill: ['guard', 'buff'] } },
  // 铁锅炖鸡
  { id: 2006, body: 'hunched', feathers: '#f2924a', tail: '#4b4656',
    eyes: 'worried', beak: 'tongue', tilt: 7, comb: 'single',
    gear: ['potTower', 'carryingStrap', 'sweat'], gait: 'waddle' },
  // 闻鸡起舞
  { id: 2007, feathers: '#ffc83e', tail: '#d8412f',
    eyes: 'happy', beak: 'scream', tilt: -7, comb: 'flames', wings: 'raised',
    gear: ['banner', 'drum', 'drumstick', 'secondDrumstick'], gait: 'hop', plays: { bskill: ['drum', 'buff'] } },
  // 咸鱼翻身
  { id: 2008, body: 'lying', feathers: '#fff6e8', tail: '#5f8fd6',
    eyes: 'wink', beak: 'smile', tilt: -4, comb: 'flopped',
    gear: ['saltedFish', 'smallFish'], gait: 'waddle', plays: { bskill: ['throw', 'shoot'] } },
  // 老母鸡
  { id: 2009, body: 'fat', feathers: '#fff3df', tail: '#9a5a3a',
    eyes: 'weary', beak: 'shut', tilt: 5, comb: 'flopped', plume: 'puff', farWing: 'arm',
    gear: ['chins', 'knittingApron', 'glasses', 'knitting', 'yarn'], size: 1.18, gait: 'stomp' },
  // 战斗鸡
  { id: 2010, body: 'gliding', feathers: '#fff1dc', tail: '#8a5434',
    eyes: 'grumpy', beak: 'grit', wings: 'stiff',
    gear: ['leatherCap', 'goggles', 'driverScarf'], floats: true, gait: 'fly' },
  // 浪里白鸡
  { id: 2011, body: 'strong', feathers: '#ffffff', tail: '#35a79c',
    eyes: 'proud', beak: 'smile', comb: 'swept', plume: 'curl', wings: 'arm',
    gear: ['sail', 'surfboard'], gait: 'waddle', plays: { bskill: ['spin', 'buff'] } },
  // 直升鸡
  { id: 2012, body: 'lanky', feathers: '#a4d667', tail: '#f2c23a',
    eyes: 'worried', beak: 'grit', tilt: 6, wings: 'spread',
    gear: ['bambooRotor'], floats: true, gait: 'fly' },
  // 半夜鸡叫
  { id: 2013, body: 'longneck', feathers: '#b08ad8', tail: '#f2c23a',
    eyes: 'strained', beak: 'shut', tilt: -5,
    gear: ['nightCap', 'brassHorn', 'soundWaves'], gait: 'waddle', plays: { bskill: ['crow', 'buff'] } },
  // 压路鸡
  { id: 2014, body: 'strong', feathers: '#b9b3ac', tail: '#8a5a3c',
    eyes: 'strained', beak: 'tongue', tilt: 7, comb: 'flames', plume: 'stub', farWing: 'forward',
    gear: ['roller', 'sweat'], gait: 'waddle', plays: { attack: ['ram', 'hit'] } },
  // 铜墙铁鸡
  { id: 2015, body: 'bell', feathers: '#ffd98a', tail: '#4fa88a',
    eyes: 'sneaky', beak: 'shut', lineOfEyes: '#ffd98a', cheeks: false, wattle: false, plume: 'none', wings: 'none',
    gear: ['hum'], gait: 'waddle' },
  // 汽锅鸡
  { id: 2016, feathers: '#ffdccf', tail: '#4f86c9',
    eyes: 'happy', beak: 'smile', plume: 'none', wings: 'none',
    gear: ['towel', 'steamPot', 'steamDome'], gait: 'waddle', plays: { bskill: ['cast', 'buff'] } },
  // 炸鸡
  { id: 2017, body: 'crispy', feathers: '#e89a3c', tail: '#4b3f4a',
    eyes: 'crazy', beak: 'tooth', tilt: -6, comb: 'flames', plume: 'stub', farWing: 'raised',
    gear: ['tailFuse', 'bombBucket', 'bomb'], gait: 'run', plays: { bskill: ['lay', 'shoot'] } },
  // 大盘鸡
  { id: 2018, body: 'pear', feathers: '#fff6e8', tail: '#4f86c9',
    eyes: 'crossed', beak: 'tongue', tilt: 4, plume: 'puff', wings: 'arm',
    gear: ['plateHat', 'plates', 'morePlates'], gait: 'waddle', plays: { bskill: ['cast', 'buff'] } },
  // 心灵鸡汤
  { id: 2019, feathers: '#c9ecb0', tail: '#4fae7a',
    eyes: 'happy', beak: 'smile', tilt: -6, plume: 'puff',
    gear: ['leafCap', 'cookApron', 'soupPot', 'ladle'], shape: [1.06, 0.97], gait: 'waddle', plays: { bskill: ['cast', 'buff'] } },
  // 坏蛋鸡
  { id: 2020, body: 'hunched', feathers: '#c2cf72', tail: '#7b5a3a',
    eyes: 'wink', beak: 'tooth', tilt: 5, comb: 'swept', plume: 'droop',
    gear: ['banditMask', 'eggSack', 'slingshot', 'flies'], gait: 'run', plays: { bskill: ['throw', 'hit'] } },
  // 呆若木鸡
  { id: 2021, body: 'carved', feathers: '#c98d58', tail: '#9a5a38',
    eyes: 'blank', beak: 'shut', comb: 'flames', cheeks: false, wattle: false,
    gear: ['target', 'sprout'], gait: 'waddle', plays: { bskill: ['crow', 'buff'] } },
  // 大锤八十
  { id: 2022, feathers: '#b3a4b4', tail: '#d8412f',
    eyes: 'mean', beak: 'grit', plume: 'stub', wings: 'strong',
    gear: ['smithApron', 'soot', 'smithBand', 'hammer', 'secondHammer'], shape: [1.12, 1], size: 1.1, gait: 'waddle', plays: { bskill: ['throw', 'shoot'] } },
  // 手撕鸡
  { id: 2023, body: 'plucked', feathers: '#f7cf86', tail: '#8d98aa',
    eyes: 'crazy', beak: 'grit', tilt: -6, comb: 'single', plume: 'stub', wings: 'tiny', farWing: 'forward',
    gear: ['tornVest', 'ironGlove'], size: 1.06, gait: 'waddle', plays: { bskill: ['slam', 'hit'] } },
  // 挖掘鸡
  { id: 2024, feathers: '#ffcf52', tail: '#8a5a3c',
    eyes: 'worried', beak: 'shut', tilt: 5,
    gear: ['minerHelmet', 'drill', 'overalls', 'pickaxe'], shape: [1.08, 0.92], gait: 'dig' },
  // 鸡毛令箭
  { id: 2025, feathers: '#f7e2cf', tail: '#4a3f4f',
    eyes: 'grumpy', beak: 'shut', tilt: -4, plume: 'curl',
    gear: ['officerHat', 'moustache', 'officerRobe', 'whip'], shape: [0.88, 1.14], size: 1.5, gait: 'waddle', plays: { bskill: ['club', 'buff'] } },
  // 铁公鸡
  { id: 2026, body: 'cockerel', feathers: '#ffcf3f', tail: '#3fae7f', wingColour: '#ffc02e',
    eyes: 'greedy', beak: 'goldtooth', tilt: -5, comb: 'grand', plume: 'sickle',
    gear: ['moneyBelt', 'abacus', 'shine'], size: 1.5, gait: 'waddle' },
  // 一线生鸡
  { id: 2027, body: 'fat', feathers: '#b98ad0', tail: '#6f4a8f',
    eyes: 'greedy', beak: 'drool', tilt: 6, wings: 'arm',
    gear: ['plaster', 'bib', 'fork', 'tableKnife'], size: 1.5, gait: 'waddle', plays: { bskill: ['gobble', 'buff'] } },
  // 老司鸡
  { id: 2028, body: 'seated', feathers: '#e89a62', tail: '#7b3a2c',
    eyes: 'wink', beak: 'grit', tilt: -5, farWing: 'forward', feet: false,
    gear: ['peakedCap', 'driverScarf', 'mineCart'], gait: 'run', plays: { bskill: ['ram', 'buff'] } },
  // 金鸡独立
  { id: 2029, body: 'crane', feathers: '#ffcf3f', tail: '#fff3dc',
    eyes: 'zen', beak: 'shut', tilt: -6, comb: 'single', wings: 'raised',
    gear: ['whiteBand'], gait: 'hop' },
  // 运输鸡
  { id: 2030, body: 'gliding', feathers: '#c9925c', tail: '#f2c23a',
    eyes: 'strained', beak: 'grit', tilt: 6, wings: 'spread',
    gear: ['courierCap', 'goldSack', 'moreGold'], floats: true, gait: 'fly' },
  // 轰炸鸡
  { id: 2031, body: 'fat', feathers: '#b4bac8', tail: '#d8412f',
    eyes: 'sneaky', beak: 'goldtooth', wings: 'stiff', feet: false,
    gear: ['leatherCap', 'goggles', 'flyerBelt', 'bombRack'], size: 1.65, floats: true, gait: 'fly', plays: { bskill: ['lay', 'shoot'] } },
  // 焉用牛刀
  { id: 2032, body: 'ball', feathers: '#fff6e8', tail: '#d8412f',
    eyes: 'grumpy', beak: 'grumble',
    gear: ['whiteBand', 'neckerchief', 'oxKnife'], size: 1.5, gait: 'waddle', plays: { bskill: ['spin', 'buff'] } },
  // 辣子鸡
  { id: 2033, feathers: '#ffd27a', tail: '#5fae45', wingColour: '#f2b866',
    eyes: 'tearful', beak: 'squawk', tilt: -5, horns: false, plume: 'none', wings: 'rest',
    gear: ['chilliTail', 'chilliCoat', 'dragonHood', 'smokingBeak'], size: 1.65, gait: 'waddle', plays: { bskill: ['breathe', 'shoot'] } },
  // 推土鸡
  { id: 2034, body: 'strong', feathers: '#f29a4a', tail: '#8d8790',
    eyes: 'mean', beak: 'grit', tilt: 5, comb: 'swept', plume: 'stub', farWing: 'forward',
    gear: ['plough'], gait: 'run', dashes: true },
  // 鸡不可失
  { id: 2035, feathers: '#ffd766', tail: '#4f86c9',
    eyes: 'open', beak: 'squawk', tilt: -4,
    gear: ['knightHelmet', 'knightPlate', 'lance', 'wheelFeet'], shape: [0.93, 1.07], gait: 'run', plays: { bskill: ['ram', 'buff'] } },
  // 叫花鸡
  { id: 2036, body: 'clay', feathers: '#b9805a', tail: '#7fae55',
    eyes: 'asleep', beak: 'drool', tilt: 8, plume: 'stub',
    gear: ['lotusLeaf', 'lotusWrap', 'beggingBowl', 'stick'], size: 1.5, gait: 'stomp', plays: { bskill: ['stomp', 'buff'] } },
  // 伏地鸡
  { id: 2037, body: 'bush', feathers: '#6fa84a', tail: '#4a7a3f',
    eyes: 'open', beak: 'shut', lineOfEyes: '#e9ffd0', horns: '#6b4a3a', cheeks: false, wattle: false, plume: 'none', wings: 'none', farWing: 'tiny',
    gear: ['longCrossbow'], size: 1.4, gait: 'sneak', plays: { bskill: ['throw', 'shoot'] } },
  // 搅拌鸡
  { id: 2038, body: 'barrel', feathers: '#5d6a8c', tail: '#3d4a6a',
    eyes: 'dizzy', beak: 'squawk', tilt: -8, comb: 'flames', wings: 'tiny',
    gear: ['whisk', 'secondWhisk'], size: 1.5, gait: 'waddle', plays: { bskill: ['spin', 'buff'] } },
  // The great ones.
  // 巨石毁灭者
  { id: 2039, body: 'boulder', feathers: '#fff1dc', tail: '#a3a69c', wingColour: '#a3a69c',
    eyes: 'mean', beak: 'grit', tilt: -4, comb: 'flames', plume: 'none', wings: 'fist',
    gear: ['nest', 'summitFlag'], size: 1.5, gait: 'stomp', plays: { bskill: ['guard', 'buff'], bskill2: ['throw', 'hit'] } },
  // 金矿霸主
  { id: 2040, body: 'lord', feathers: '#b07ac9', tail: '#7a4a9f',
    eyes: 'greedy', beak: 'goldtooth', tilt: -5,
    gear: ['royalCape', 'goldArmour', 'goldChain', 'shoulderGold', 'lampCrown', 'coinCannon', 'treasure'],
    size: 1.5, gait: 'waddle', plays: { bskill: ['crow', 'buff'], bskill2: ['throw', 'shoot'] } },
  // 远古卫士
  { id: 2041, body: 'idol', feathers: '#b57a50', tail: '#4fa894',
    eyes: 'glow', beak: 'shut', horns: '#8a6a4a', cheeks: false, wattle: false, plume: 'none', wings: 'strong',
    gear: ['tigerBelly', 'idolHelmet', 'axe', 'secondAxe', 'cobweb', 'pedestal'],
    size: 1.5, gait: 'stomp', plays: { bskill: ['spin', 'buff'] } },
  // 恶龙火鸡
  { id: 2042, body: 'turkey', feathers: '#6a4450', tail: '#7d3a44', wingColour: '#c9423a',
    eyes: 'mean', beak: 'grit', tilt: 4, wattle: false, plume: 'none', wings: 'dragon',
    gear: ['turkeyFan', 'fireWattle', 'snood', 'roastFrills'], size: 1.5, gait: 'waddle', plays: { bskill: ['breathe', 'shoot'], bskill2: ['breathe', 'shoot3'] } },
  // 骷髅鸡王
  { id: 2043, body: 'boneKing', feathers: '#f8f0df', tail: '#a866cf',
    eyes: 'hollow', beak: 'bony', tilt: -6, cheeks: false, wattle: false, plume: 'last', wings: 'bone', feet: '#e6d9c2',
    gear: ['tornCape', 'ermineCollar', 'crackedCrown', 'tombHammer', 'bonePile'],
    size: 1.5, gait: 'stomp', plays: { bskill: ['slam', 'hit'], bskill2: ['guard', 'buff'] } },
  // 复仇幽魂
  { id: 2044, body: 'phantom', feathers: '#7f9fe0', tail: '#4d5a9a',
    eyes: 'fury', beak: 'squawk', tilt: -6, wattle: false, plume: 'none', wings: 'spread',
    gear: ['henScarf', 'chains', 'lostChicks'], size: 1.5, floats: true, gait: 'drift', plays: { bskill: ['crow', 'hit'], bskill2: ['cast', 'shoot'] } },
  // 熔岩巨兽
  { id: 2045, body: 'magma', feathers: '#ff8f2e', tail: '#5a4450', wingColour: '#5a4450',
    eyes: 'ember', beak: 'grit', tilt: 4, comb: 'blaze', horns: '#5a4450', cheeks: false, wattle: false, plume: 'none', wings: 'fist',
    gear: ['lavaShell', 'barbecue'], size: 1.5, gait: 'stomp', plays: { bskill: ['stomp', 'hit'] } },
  // 战争领主
  { id: 2046, body: 'lord', feathers: '#e2685a', tail: '#9c2a35',
    eyes: 'grumpy', beak: 'grit', tilt: 3,
    gear: ['threeBanners', 'spikedArmour', 'spikedShoulders', 'warHelmet', 'scar', 'warHorn', 'heavySpear'],
    size: 1.5, gait: 'waddle', plays: { bskill: ['stomp', 'hit'], bskill2: ['throw', 'shoot'], bskill3: ['crow', 'buff'] } },
  // 火焰领主
  { id: 2047, body: 'champion', feathers: '#7f4f58', tail: '#f2542d',
    eyes: 'ember', beak: 'grit', tilt: -5, cheeks: false,
    gear: ['fireCape', 'cornBelt', 'fireComb', 'burntBrows', 'emberSword', 'popcorn'],
    size: 1.5, gait: 'waddle', plays: { bskill: ['slam', 'buff'], bskill2: ['guard', 'buff'], bskill3: ['cast', 'hit'] } },
  // 暗影领主
  { id: 2048, body: 'cloak', feathers: '#6a4a9a', tail: '#3d2b5a',
    eyes: 'glints', beak: 'tip', lineOfEyes: '#d9a8ff', tilt: 5, cheeks: false, wattle: false, plume: 'none', wings: 'strong',
    gear: ['curvedBlade', 'secondBlade', 'slipperNear', 'slipperFar', 'smoke', 'clasp'],
    size: 1.5, gait: 'waddle', plays: { bskill: ['throw', 'hit'], bskill2: ['crow', 'buff'], bskill3: ['spin', 'hit'] } },
  // 天灾领主
  { id: 2049, body: 'lord', feathers: '#eaf4fb', tail: '#7fb5e2',
    eyes: 'grumpy', beak: 'shut', tilt: 4, wattle: false,
    gear: ['stormCape', 'knittedScarf', 'frozenBeard', 'iceCrown', 'thermometer', 'mitten', 'wand'],
    size: 1.5, gait: 'waddle', plays: { bskill: ['slam', 'hit'], bskill2: ['cast', 'buff'] } },
  // 十万火鸡
  { id: 2050, body: 'lanky', feathers: '#fff1e2', tail: '#f2542d',
    eyes: 'crazy', beak: 'shut', tilt: 6, comb: 'swept', plume: 'none', wings: 'spread',
    gear: ['fireTail', 'letter'], gait: 'run', dashes: true },
];

