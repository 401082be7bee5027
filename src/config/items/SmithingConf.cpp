#include "config/items/SmithingConf.h"

namespace Conf {

DESCRIBE(SmithingUpConf) {
  FIELDS(level, required_lv, opt_rate, max_val, first_min_rate, first_max_rate, min_rate, max_rate,
         enhance_item_1, enhance_num_1, enhance_item_2, enhance_num_2, enhance_item_3,
         enhance_num_3);
}

const Rows<RequiredConfig>& SmithingUpConf::ReqItems() const { NOT_BUILT(); }

void SmithingUpConf::AddParseItemData(Rows<RequiredConfig>& /*list*/,
                                      const std::string& /*itemCode*/, int /*level*/,
                                      int /*number*/) {
  NOT_BUILT();
}

DESCRIBE(SmithingConf) { FIELDS(item_code, max_level, att_type, upCfgs); }

std::shared_ptr<SmithingUpConf> SmithingConf::UpConf(int /*level*/) const { NOT_BUILT(); }

}  // namespace Conf
