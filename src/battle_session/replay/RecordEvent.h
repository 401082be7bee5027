#pragma once

struct RecordEvent {
  enum class MType : int {
    ChangeState = 0,
    ChangeTarget = 1,
    RenameHeroUid = 2,
    ChangeMultiTargets = 3,
    SpringState = 4,
    CustomState = 5,
    AttackMode = 6,
    MoveToPos = 7,
    HeroSkill = 8
  };
  virtual ~RecordEvent() = default;
  DESCRIBED(RecordEvent)
};

struct AttackModeEvent : RecordEvent {
  DESCRIBED(AttackModeEvent)
};

struct ChangeMultiTargetsEvent : RecordEvent {
  DESCRIBED(ChangeMultiTargetsEvent)
};

struct ChangeStateEvent : RecordEvent {
  DESCRIBED(ChangeStateEvent)
};

struct ChangeTargetEvent : RecordEvent {
  DESCRIBED(ChangeTargetEvent)
};

struct CustomStateEvent : RecordEvent {
  DESCRIBED(CustomStateEvent)
};

struct HeroSkillEvent : RecordEvent {
  DESCRIBED(HeroSkillEvent)
};

struct MoveToPosEvent : RecordEvent {
  DESCRIBED(MoveToPosEvent)
};

struct RenameHeroEvent : RecordEvent {
  DESCRIBED(RenameHeroEvent)
};
