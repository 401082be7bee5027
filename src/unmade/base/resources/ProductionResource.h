// The skill of a hero that raises what collectors yield. It does nothing in battles; the player's
// record works out the factor (PlayerData::HeroProduction).
#pragma once

#include "battle/magic/QELSkill.h"

class ProductionResource : public QELSkill {
 public:
  void Init(Hero* /*hero*/) override {}
  void InitWithPredefinedData() override {}
  void Trigger() override {}

 private:
  QELSkillID type = QELSkillID::Production;
  DESCRIBED(ProductionResource)
};
