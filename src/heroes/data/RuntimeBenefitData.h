// What all skins of a hero add to it in battle.
#pragma once

namespace QuvData {

struct RuntimeBenefitData {
  int hp = 0;
  int hit = 0;
  int defense = 0;
  float speed = 0;
  DESCRIBED(RuntimeBenefitData)
};

}  // namespace QuvData
