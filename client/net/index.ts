/** Loads the login and the replies that belong to no feature, and lends core its requests. */
import { services } from '#core/services';
import { isCall } from '#protocol/calls';
import './login.ts';
import './link.ts';
import { request } from './request.ts';

services.request = request;
services.sendRequest = (name) => {
  if (isCall(name)) request(name, {});
};
