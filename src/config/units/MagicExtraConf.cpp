#include "config/units/MagicExtraConf.h"

namespace Conf {

DESCRIBE(MagicExtraUpConf) { FIELDS(level, favor_tgts, favor_atks); }

int MagicExtraUpConf::GetFavoriteAtk(QELObjectID /*atkId*/, int /*srcAtk*/) const { NOT_BUILT(); }

DESCRIBE(MagicExtraConf) { FIELDS(mid, upcfgs); }

int MagicExtraConf::GetFavorAtk(QELObjectID /*tgtId*/, int /*atk*/, int /*level*/) const {
  NOT_BUILT();
}

}  // namespace Conf
