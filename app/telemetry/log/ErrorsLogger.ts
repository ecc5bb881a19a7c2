export const ErrorsLogger = {
  storeError(_error: unknown, _action: unknown) {},
};
