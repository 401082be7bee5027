// The support of a follower, which is part of its hero record.
#pragma once

#include "battle/magic/QELSkill.h"

namespace QuvUI {

class ZVFollowSupport : public QELSkill {
 public:
  static constexpr QELSkillID type = QELSkillID::FollowSupport;

  void InitWithPredefinedData() override {}
  void Trigger() override {}
  DESCRIBED(ZVFollowSupport)
};

}  // namespace QuvUI
