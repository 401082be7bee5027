/*
 * Declares EWarUIGetRewards on top of AFortune; its members come in through DESCRIBED.
 */
#pragma once

#include "shop/rewards/AFortune.h"

namespace EWar {

class EWarUIGetRewards : public AFortune {
 public:
  DESCRIBED(EWarUIGetRewards)
};

}  // namespace EWar
