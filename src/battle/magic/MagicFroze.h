#pragma once

#include "battle/magic/QELMagic.h"

struct MagicFroze_FrozeSettings;

class MagicFroze : public QELMagic {
 public:
  enum class FrozeSk : int {};
  struct FrozeAtkCnf {
    DESCRIBED(FrozeAtkCnf)
  };
  using FrozeSettings = MagicFroze_FrozeSettings;
  DESCRIBED(MagicFroze)
};

struct MagicFroze_FrozeSettings {
  DESCRIBED(MagicFroze_FrozeSettings)
};
