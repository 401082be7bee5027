/*
 * Declares the war member card and its nested BuyAttackChance, which plugs into the gem prompt's
 * confirm interface.
 */
#pragma once

#include "engine/object/Component.h"
#include "ui/GemPromptBox.h"

class EmpireWarMemberCardUI : public Component {
 public:
  struct BuyAttackChance : GemPromptBox_IConfirmUseDiamond {
    DESCRIBED(BuyAttackChance)
  };
  DESCRIBED(EmpireWarMemberCardUI)
};
