import { createElement, type ComponentType } from 'react';

import { entityTypes, postTypes } from '@/core/vocabulary/content';

import { DealAction } from './DealAction';
import { EventAction } from './EventAction';
import { FriendAction } from './FriendAction';
import { GroupAction } from './GroupAction';
import { MessageAction } from './MessageAction';
import { NewMembersAction } from './NewMembersAction';
import { PageAction } from './PageAction';
import { CarouselSaveAction } from './SaveAction';
import { ThanksAction } from './ThanksAction';
import type { EntityActionProps } from './types';

const actions = new Map<string | undefined, ComponentType<EntityActionProps>>([
  [postTypes.INTRODUCTION, FriendAction],
  [postTypes.PASSIVE_POST, NewMembersAction],
  [postTypes.STATUS_UPDATE, ThanksAction],
  [postTypes.REAL_ESTATE, MessageAction],
  [postTypes.GIVE_TAKE, MessageAction],
  [postTypes.JOB, MessageAction],
  [postTypes.DEAL, DealAction],
  [entityTypes.GROUP, GroupAction],
  [entityTypes.EVENT, EventAction],
  [entityTypes.PAGE, PageAction],
  [entityTypes.LIST, CarouselSaveAction],
  [entityTypes.LIST_ITEM, CarouselSaveAction],
  [postTypes.GUIDE, CarouselSaveAction],
  [postTypes.RECOMMENDATION, CarouselSaveAction],
]);

/** What a member can do with the post or entity of a card: one thing for each kind, and nothing for the others. */
export function EntityAction(props: EntityActionProps) {
  const Action = actions.get(props.contentType);
  return Action ? createElement(Action, props) : null;
}

EntityAction.sizes = { TINY: 'tiny', SMALL35: 'small35', MEDIUM: 'medium' } as const;
