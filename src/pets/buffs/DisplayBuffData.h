// Buffs that only show something, or only tell that a skill was interrupted.
#pragma once

#include "pets/buffs/BattleBuffData.h"

class Node;

namespace QuvData {

struct DisplayBuffData : BattleBuffData {
  void FixedUpdate() override;
  Ref<Node> LoadBuffEffect() override;
  void SetDisplayConf(const std::string& buffId, float seconds);
  const std::string& BuffId() const { return buff_id; }

 private:
  float mSkElapseTime = 0;
  DESCRIBED(DisplayBuffData)
};

struct InterruptBuffData : BattleBuffData {
  static constexpr const char* cInterruptName = "Interrupt";

  InterruptBuffData() { buff_id = cInterruptName; }
  void FixedUpdate() override;
  void SetSkillId(const std::string& id) { skill_id = id; }
  const std::string& SkillId() const { return skill_id; }

 private:
  std::string skill_id;  // which interrupts
  DESCRIBED(InterruptBuffData)
};

}  // namespace QuvData
