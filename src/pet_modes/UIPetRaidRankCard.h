/*
 * Declares two scroll item cards for raid rankings, neither derived from the other.
 */
#pragma once

#include "ui/ScrollItem.h"

namespace QelPet {

class UIPetRaidEmpireMemberCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(UIPetRaidEmpireMemberCard)
};

class UIPetRaidRankCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(UIPetRaidRankCard)
};

}  // namespace QelPet
