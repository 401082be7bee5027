#pragma once

#include "engine/object/Component.h"

class DeferredCardsCreator : public Component {
 public:
  DESCRIBED(DeferredCardsCreator)
};

struct IProcess {
  virtual ~IProcess() = default;
  DESCRIBED(IProcess)
};

struct ProcessAchievement : IProcess {
  DESCRIBED(ProcessAchievement)
};

struct ProcessBattleLog : IProcess {
  DESCRIBED(ProcessBattleLog)
};

struct ProcessEmpireDetail : IProcess {
  DESCRIBED(ProcessEmpireDetail)
};

struct ProcessInbox : IProcess {
  DESCRIBED(ProcessInbox)
};

struct ProcessShop : IProcess {
  DESCRIBED(ProcessShop)
};

struct ProcessTopEmpire : IProcess {
  DESCRIBED(ProcessTopEmpire)
};

struct ProcessTopPlayer : IProcess {
  DESCRIBED(ProcessTopPlayer)
};
