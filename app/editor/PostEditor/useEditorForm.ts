import { useRef, useState } from 'react';

import type { PostEditorForm, TemplateData, Update } from '../contract';

/** What is being written. Each change builds on all before it, also on those that nobody has seen yet. */
export function useEditorForm(opened: PostEditorForm) {
  const [form, setForm] = useState(opened);
  const latest = useRef(opened);

  const updateForm: Update<PostEditorForm> = (changes, then) => {
    const merged = { ...latest.current, ...changes };
    latest.current = merged;
    setForm(merged);
    then?.(merged);
  };
  const updateTemplateData: Update<TemplateData> = (changes, then) =>
    updateForm({ templateData: { ...latest.current.templateData, ...changes } }, ({ templateData }) =>
      then?.(templateData),
    );
  return { form, getNewestForm: () => latest.current, updateForm, updateTemplateData };
}
