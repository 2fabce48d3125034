/** Loads the login and the replies that belong to no feature, and lends core its requests. */
import { services } from '#core/services';
import { isCall } from '#protocol/calls';
import './login.ts';
import './link.ts';
import { G_onMessage } from './G_onMessage.ts';
import { refresh, request } from './request.ts';

G_onMessage.onRecordChange((call) => refresh(call));
services.request = request;
services.sendRequest = (name) => {
  if (isCall(name)) request(name, {});
};
