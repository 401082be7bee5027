#include "config/pets/PetSkillRestrictConf.h"

namespace Conf {

DESCRIBE(PetSkillRestrictConf) { FIELDS(skill_id, show_buff_tgts); }

const std::shared_ptr<RangeDataConf>& PetSkillRestrictConf::ShowConf() const { NOT_BUILT(); }

bool PetSkillRestrictConf::IsShowBuffTgt(int /*oid*/) const { NOT_BUILT(); }

}  // namespace Conf
