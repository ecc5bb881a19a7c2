/** Files of the device, by the paths that the media picker gives. */
export interface LocalFiles {
  /** Adds a file's contents to a form, under the name that the receiver shall know it by. */
  addToForm(form: FormData, field: string, file: { path: string; name: string }): Promise<void>;
}
