/** Fields that several events share, each with the property that carries it. */

export const outcome = {
  success: 'Success',
  failureReason: 'Failure Reason',
};

/** Who acted on which entity, and where. */
export const engagement = {
  actorId: 'Actor Id',
  actorName: 'Actor Name',
  screenCollection: 'Screen Collection',
  componentName: 'Component Name',
  entityType: 'Entity Type',
  entitySubType: 'Entity Sub Type',
  entityId: 'Entity Id',
};

/** The author of that entity. */
export const creator = {
  creatorName: 'Creator Name',
  creatorId: 'Creator Id',
};
