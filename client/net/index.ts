/** Loads the login and the replies that belong to no feature, and lends core its requests. */
import { services } from '#core/services';
import { isCall } from '#protocol/calls';
import './login.ts';
import './link.ts';
import { onRecordChange } from './recordChanges.ts';
import { refresh, request } from './request.ts';

onRecordChange((call) => refresh(call));
services.request = request;
services.refresh = refresh;
services.sendRequest = (name) => {
  if (isCall(name)) request(name, {});
};
