export { AllianceFlag, flagPictures, setAllianceFlag } from './AllianceFlag.tsx';
export { showBoss } from './bossFacts.ts';
export { fetchFirst } from './fetchFirst.ts';
export { defineHallDoor, hall, type HallDoor, type HallDoorName, hallDoors } from './hall.ts';
export { alliance, JUST_JOINED } from './Lianmeng.ts';
