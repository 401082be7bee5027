/*
 * Declares the replay commands: nine structs derive from the polymorphic ReplayData, while
 * RCmdType stands apart.
 */
#pragma once

namespace QelPet {

enum class RCmdSk : int {};

struct ReplayData {
  // Virtual, so a command can be destroyed correctly through a ReplayData pointer.
  virtual ~ReplayData() = default;
  DESCRIBED(ReplayData)
};

struct RCmdChangeTarget : ReplayData {
  DESCRIBED(RCmdChangeTarget)
};

struct RCmdDead : ReplayData {
  DESCRIBED(RCmdDead)
};

struct RCmdInit : ReplayData {
  DESCRIBED(RCmdInit)
};

struct RCmdMoveTo : ReplayData {
  DESCRIBED(RCmdMoveTo)
};

struct RCmdSkillDamage : ReplayData {
  DESCRIBED(RCmdSkillDamage)
};

struct RCmdSkillOver : ReplayData {
  DESCRIBED(RCmdSkillOver)
};

struct RCmdSkillStart : ReplayData {
  DESCRIBED(RCmdSkillStart)
};

struct RCmdStandbyToBattle : ReplayData {
  DESCRIBED(RCmdStandbyToBattle)
};

// Has no base, so it can't be passed where a ReplayData is expected.
struct RCmdType {
  DESCRIBED(RCmdType)
};

struct RCmdUseSkill : ReplayData {
  DESCRIBED(RCmdUseSkill)
};

}  // namespace QelPet
