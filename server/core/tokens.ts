import { createHmac } from 'node:crypto';

const bearer = 'Bearer:';
/**
 * The form of a development id. A host's user id always has a "@", so that nobody enters its account under a
 * development id.
 */
const developmentId = /^[\w-]{1,32}$/;

export const isDevelopmentLogin = (login: string): boolean => developmentId.test(login);

/** Issues and checks login tokens. No host can be asked here, so a host's credential stands for its user. */
export class Tokens {
  constructor(private readonly secret: string) {}

  openIdOf(credential: string): string {
    return `host@${this.digest(`user ${credential}`).slice(0, 16)}`;
  }

  issue(openId: string): string {
    return `${openId}.${this.digest(`token ${openId}`)}`;
  }

  /** Whose token this is: a development id stands for itself, any other token must be one of ours. */
  loginOf(token: string): string | undefined {
    if (!token.startsWith(bearer)) return developmentId.test(token) ? token : undefined;
    const [openId] = token.slice(bearer.length).split('.');
    return token === bearer + this.issue(openId) ? openId : undefined;
  }

  private digest(text: string): string {
    return createHmac('sha256', this.secret).update(text).digest('hex');
  }
}
