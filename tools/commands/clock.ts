/** Moves the running server's clock: `npm run clock 1d`. */
import { Advice } from '../run.ts';

const [by = ''] = process.argv.slice(2);
const { PORT = '3000' } = process.env;

const { msg, data } = await fetch(`http://127.0.0.1:${PORT}/clock/move`, {
  method: 'POST',
  body: new URLSearchParams({ by }),
}).then((response) => response.json()).catch(() => {
  throw new Advice(`No development server answers on port ${PORT}: run npm start first, with the same PORT.`);
});
if (!data) throw new Advice(msg);
const time = new Date(data.now * 1000).toLocaleString('sv', { timeZone: 'Asia/Shanghai' });
console.log(`It is now ${time} in UTC+8.`);
