// What the objects of a battle decided and what happened to them, step by step. A replay follows
// these in place of new decisions. They travel as maps of their fields, whose names are fixed.
#pragma once

struct RecordEvent {
  enum class MType : int {
    ChangeState = 0,
    ChangeTarget = 1,
    RenameHeroUid = 2,
    ChangeMultiTargets = 3,
    SpringState = 4,  // never recorded
    CustomState = 5,
    AttackMode = 6,
    MoveToPos = 7,
    HeroSkill = 8
  };

  int releaseTime = 0;  // the recorder's step
  int msgType = 0;      // an MType
  int recvier = 0;      // unique id of the object that it happens to

  RecordEvent() = default;
  explicit RecordEvent(MType type) : msgType(static_cast<int>(type)) {}
  virtual ~RecordEvent() = default;
  DESCRIBED(RecordEvent)
};

// A destruction.
struct ChangeStateEvent : RecordEvent {
  int sender = 0;  // who destroyed it

  ChangeStateEvent() : RecordEvent(MType::ChangeState) {}
  DESCRIBED(ChangeStateEvent)
};

struct ChangeTargetEvent : RecordEvent {
  int rover = 0;     // the new target
  std::string x, z;  // where a unit stood when it searched, with three decimals; else empty

  ChangeTargetEvent() : RecordEvent(MType::ChangeTarget) {}
  DESCRIBED(ChangeTargetEvent)
};

// Here the receiver is the kind of hero, not a unique id.
struct RenameHeroEvent : RecordEvent {
  int newUid = 0;

  RenameHeroEvent() : RecordEvent(MType::RenameHeroUid) {}
  DESCRIBED(RenameHeroEvent)
};

struct ChangeMultiTargetsEvent : RecordEvent {
  Array<int> rovers;

  ChangeMultiTargetsEvent() : RecordEvent(MType::ChangeMultiTargets) {}
  DESCRIBED(ChangeMultiTargetsEvent)
};

// A unit is thrown, stunned or weakened.
struct CustomStateEvent : RecordEvent {
  int sender = 0;
  int toState = 0;  // a QELStateID

  CustomStateEvent() : RecordEvent(MType::CustomState) {}
  DESCRIBED(CustomStateEvent)
};

struct AttackModeEvent : RecordEvent {
  int sender = 0;
  int mode = 0;  // a Hercules::AtkMode

  AttackModeEvent() : RecordEvent(MType::AttackMode) {}
  DESCRIBED(AttackModeEvent)
};

struct MoveToPosEvent : RecordEvent {
  int tgtPos = 0;  // number of a unit cell

  MoveToPosEvent() : RecordEvent(MType::MoveToPos) {}
  DESCRIBED(MoveToPosEvent)
};

struct HeroSkillEvent : RecordEvent {
  int tgtUid = 0;         // -1 for none
  std::vector<int> hits;  // numbers of unit cells, in order

  HeroSkillEvent() : RecordEvent(MType::HeroSkill) {}
  DESCRIBED(HeroSkillEvent)
};
