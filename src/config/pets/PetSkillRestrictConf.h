// On whom the effect of a skill's buff is shown.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

struct RangeDataConf;

struct PetSkillRestrictConf {
  std::string skill_id;
  std::string show_buff_tgts;  // ranges of object ids, as RangeDataManager reads them

  const std::shared_ptr<RangeDataConf>& ShowConf() const;
  bool IsShowBuffTgt(int oid) const;  // nobody without ranges

 private:
  Parsed<std::shared_ptr<RangeDataConf>> mShowCfg;
  DESCRIBED(PetSkillRestrictConf)
};

}  // namespace Conf
