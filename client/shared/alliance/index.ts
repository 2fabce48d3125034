export { AllianceFlag, flagPictures, setAllianceFlag } from './AllianceFlag.tsx';
export { defineHallDoor, hall, type HallDoor, type HallDoorName, hallDoors } from './hall.ts';
export { alliance, JUST_JOINED } from './Lianmeng.ts';
