/*
 * Decides whether a skill's buff is shown on an object, by ranges that are read from
 * show_buff_tgts and held in mShowCfg.
 */
#include "config/pets/PetSkillRestrictConf.h"

#include "pets/skills/RangeDataManager.h"

namespace Conf {

DESCRIBE(PetSkillRestrictConf) { FIELDS(skill_id, show_buff_tgts); }

const std::shared_ptr<RangeDataConf>& PetSkillRestrictConf::ShowConf() const {
  return mShowCfg.get([this] { return RangeDataManager::Instance()->New(show_buff_tgts); });
}

bool PetSkillRestrictConf::IsShowBuffTgt(int oid) const {
  // The text is tested first, so without ranges RangeDataManager is not asked. A null result also
  // means no.
  return !show_buff_tgts.empty() && ShowConf() && ShowConf()->HasId(QELObjectID(oid));
}

}  // namespace Conf
