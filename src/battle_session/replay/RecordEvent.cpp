/*
 * Lists the fields by which recorded events are stored. The derived events name RecordEvent as
 * their base, which holds step, kind and receiver, and add just their own; SpringStateEvent has no
 * entry because that kind is never recorded.
 */
#include "battle_session/replay/RecordEvent.h"

DESCRIBE(RecordEvent) { FIELDS(releaseTime, msgType, recvier); }

DESCRIBE_ENUM(RecordEvent::MType) {
  MEMBERS(ChangeState, ChangeTarget, RenameHeroUid, ChangeMultiTargets, SpringState, CustomState,
          AttackMode, MoveToPos, HeroSkill);
}

DESCRIBE(ChangeStateEvent, RecordEvent) { FIELDS(sender); }

DESCRIBE(ChangeTargetEvent, RecordEvent) { FIELDS(rover, x, z); }

DESCRIBE(RenameHeroEvent, RecordEvent) { FIELDS(newUid); }

DESCRIBE(ChangeMultiTargetsEvent, RecordEvent) { FIELDS(rovers); }

DESCRIBE(CustomStateEvent, RecordEvent) { FIELDS(sender, toState); }

DESCRIBE(AttackModeEvent, RecordEvent) { FIELDS(sender, mode); }

DESCRIBE(MoveToPosEvent, RecordEvent) { FIELDS(tgtPos); }

DESCRIBE(HeroSkillEvent, RecordEvent) { FIELDS(tgtUid, hits); }
