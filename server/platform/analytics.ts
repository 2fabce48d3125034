/** The analytics service: it takes the client's signed reports, and lists the latest. */
import { type ReportName, reportNames, signReport } from '#protocol/analytics';
import type { Endpoint } from '../core/index.ts';

export const reportTable =
  'CREATE TABLE IF NOT EXISTS reports (id INTEGER PRIMARY KEY, name TEXT NOT NULL, fields TEXT NOT NULL);';

const keptReports = 2000;

/**
 * Each report name gets an endpoint of its own, so the stored name comes from the route and not
 * from the form. `sign` is taken out first, because the signature covers the other fields only.
 */
const receive = (name: ReportName): Endpoint => ({ database, analyticsSecret }, form) => {
  const { sign, ...fields } = Object.fromEntries(form);
  if (sign !== signReport(fields, analyticsSecret)) return { code: 400, msg: '签名有误' };
  database.run('INSERT INTO reports (name, fields) VALUES (?, ?)', name, JSON.stringify(fields));
  // Ids rise by one with each insert, as the newest row is never deleted. After id 2001 this
  // removes ids up to 1, which leaves 2 to 2001, exactly 2000 rows.
  database.run('DELETE FROM reports WHERE id <= last_insert_rowid() - ?', keptReports);
  return { code: 200, msg: '' };
};

export const analyticsEndpoints: Record<string, Endpoint> = {
  ...Object.fromEntries(reportNames.map((name) => [`POST /analytics/v1/${name}`, receive(name)])),

  /** Lists the stored reports, the newest first. */
  'GET /analytics/reports'({ database }) {
    const reports = database.rows<{ name: string; fields: string }>('SELECT * FROM reports ORDER BY id DESC');
    return { code: 200, data: reports.map(({ name, fields }) => ({ report: name, ...JSON.parse(fields) })) };
  },
};
