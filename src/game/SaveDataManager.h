/*
 * Declares the SaveDataManager component with a scoped enum of fixed integer values, and a
 * SendSoldierData struct beside it.
 */
#pragma once

#include "engine/object/Component.h"

/* The forward declaration is enough for the alias in the class; code that reads its members needs
   the full type. */
struct SaveDataManager_HornGiftApplyConf;

class SaveDataManager : public Component {
 public:
  enum class SAVETIMESTAMP : int {
    TotalChat = 0,
    GuildChat = 1,
    WorldChat = 2,
    BattleLog = 3,
    Mail = 4,
    News = 5,
    RecruitChat = 6
  };
  using HornGiftApplyConf = SaveDataManager_HornGiftApplyConf;
  DESCRIBED(SaveDataManager)
};

struct SendSoldierData {
  DESCRIBED(SendSoldierData)
};
