import { useRef, useState } from 'react';

import { useAppDispatch } from '@/store/hooks';

import { convertText } from './convertText';
import { beginDrafts, changeType, getAllForms, type Drafts } from './drafts';
import type { Draft, TemplateData, Update } from '../contract';

/** What is being written. Each change builds on all before it, also on those that nobody has seen yet. */
export function useEditorForm(opened: Draft) {
  const dispatch = useAppDispatch();
  const [form, setForm] = useState(opened);
  const latest = useRef(beginDrafts(form));

  const change = (drafts: Drafts) => {
    latest.current = drafts;
    setForm(drafts.form);
    return drafts.form;
  };
  const updateForm: Update<Draft> = (changes, then) => {
    const merged = change({ ...latest.current, form: { ...latest.current.form, ...changes } });
    then?.(merged);
  };
  const updateTemplateData: Update<TemplateData> = (changes, then) =>
    updateForm({ templateData: { ...latest.current.form.templateData, ...changes } }, ({ templateData }) =>
      then?.(templateData),
    );
  return {
    form,
    getNewestForm: () => latest.current.form,
    getAllForms: () => getAllForms(latest.current),
    updateForm,
    updateTemplateData,
    changeType: (type: string) => change(changeType(dispatch(convertText(latest.current, type)), type)),
  };
}
