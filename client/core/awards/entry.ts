/** One cell of the reward popup: an item type and its count. */
export interface AwardEntry {
  propType: number;
  getNum: number;
}
