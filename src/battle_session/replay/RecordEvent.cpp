#include "battle_session/replay/RecordEvent.h"

DESCRIBE(RecordEvent) {}

DESCRIBE_ENUM(RecordEvent::MType) {
  MEMBERS(ChangeState, ChangeTarget, RenameHeroUid, ChangeMultiTargets, SpringState, CustomState,
          AttackMode, MoveToPos, HeroSkill);
}

DESCRIBE(AttackModeEvent, RecordEvent) {}

DESCRIBE(ChangeMultiTargetsEvent, RecordEvent) {}

DESCRIBE(ChangeStateEvent, RecordEvent) {}

DESCRIBE(ChangeTargetEvent, RecordEvent) {}

DESCRIBE(CustomStateEvent, RecordEvent) {}

DESCRIBE(HeroSkillEvent, RecordEvent) {}

DESCRIBE(MoveToPosEvent, RecordEvent) {}

DESCRIBE(RenameHeroEvent, RecordEvent) {}
