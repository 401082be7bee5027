// Spells that do another damage to chosen targets.
#pragma once

#include "config/core/Rows.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

struct MagicExtraUpConf {
  int level = 0;
  std::string favor_tgts, favor_atks;  // object ids, and the attack values in the same order

  int GetFavoriteAtk(QELObjectID atkId, int srcAtk = 0) const;

 private:
  Parsed<std::vector<QELObjectID>> mFavorIds;
  Parsed<std::vector<int>> mFavorVals;
  DESCRIBED(MagicExtraUpConf)
};

struct MagicExtraConf {
  int mid = 0;  // the spell's object id
  Rows<MagicExtraUpConf> upcfgs;

  int GetFavorAtk(QELObjectID tgtId, int atk, int level) const;
  DESCRIBED(MagicExtraConf)
};

}  // namespace Conf
