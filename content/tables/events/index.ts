/** Hands the tables of this group to the files in which they ship. */
import { yjBattle, yjMonopoly } from './dice.ts';
import { relic } from './dig.ts';
import { starReward } from './eggs.ts';
import { chValue, yjJourney } from './journey.ts';
import { activityList, activityPacks, activityTask, exchangeMall, overall } from './kit.ts';
import { gdactivity, longActivity } from './lanterns.ts';
import { treasury } from './pavilion.ts';
import { angling } from './pond.ts';
import { uncharted, unchartedBattle } from './secretArea.ts';
import { flop, operaPacks } from './treasureBoxes.ts';

/**
 * Gathers the events' data into three exports. Their keys are the constants' own names, so
 * renaming a constant where it is declared also changes the key here.
 */
export const eventTables = {
  activityTask,
  activityPacks,
  activityList,
  exchangeMall,
  overall,
  flop,
  operaPacks,
  gdactivity,
  longActivity,
  yjJourney,
  yjMonopoly,
  treasury,
  uncharted,
};

export const eventLists = {
  chValue,
  starReward,
  yjBattle,
  unchartedBattle,
};

/**
 * `relic` is no single table: it nests the dig's levels, pickaxes, boxes and tasks under one key.
 */
export const eventDocuments = { relic, angling };
