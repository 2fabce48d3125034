/** Loads the login and the handlers of the replies that no room has taken over, and lends core its requests. */
import { services } from '#core/services';
import { isCall } from '#protocol/calls';
import './login.ts';
import './replies/generals.ts';
import './replies/link.ts';
import './replies/orders.ts';
import './replies/stages.ts';
import { request } from './request.ts';

services.request = request;
services.sendRequest = (name) => {
  if (isCall(name)) request(name, {});
};
