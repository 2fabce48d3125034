/** The koi pond, where a wished-for general is drawn. */
import { bool, int, message } from '../../schema.ts';

/** Chooses the koi pond's general (`disXyc` true) or clears the choice. */
export const ApplySetXycWjData = message({ id: int, disXyc: bool });
export const ReplySetXycWjData = message({ id: int });
