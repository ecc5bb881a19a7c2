export const ErrorsLogger = {
  storeError(_error: unknown, _action: unknown) {},
  apiCommandError(_command: unknown, _responseMessage: string, _responseObject: unknown) {},
  apiQueryError(_query: unknown, _responseMessage: string, _responseObject: unknown) {},
  servicesQueryError(_query: unknown, _responseMessage: string, _responseObject: unknown) {},
};
