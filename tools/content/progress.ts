/**
 * Tells how far the build is: on a terminal in one line that counts, in a log by a line every few seconds. It is
 * silent when there was nothing to do.
 */
export class Progress {
  private readonly began = Date.now();
  private lastLogged = this.began;
  private total = 0;
  private done = 0;

  async count<Result>(subject: string, work: Promise<Result>): Promise<Result> {
    this.total++;
    const result = await work;
    const line = `Content: ${++this.done} of ${this.total}, ${subject}`;
    if (process.stdout.isTTY) process.stdout.write(`\r\x1b[K${line.slice(0, process.stdout.columns - 1)}`);
    else if (Date.now() - this.lastLogged > 5000) {
      this.lastLogged = Date.now();
      console.log(line);
    }
    return result;
  }

  end(): void {
    if (this.total === 0) return;
    if (process.stdout.isTTY) process.stdout.write('\r\x1b[K');
    console.log(
      `Content: ${this.done} of ${this.total} made in ${((Date.now() - this.began) / 1000).toFixed(1)} s`,
    );
  }
}
