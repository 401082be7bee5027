// Smithing, which raises one attribute of an item by chance.
#pragma once

#include "config/core/EConfig.h"
#include "config/core/Rows.h"

struct RequiredConfig;

namespace Conf {

struct SmithingUpConf {
  int level = 0;
  int required_lv = 0;
  int opt_rate = 0;
  int max_val = 0;  // of the attribute, at a rate of 100 percent
  int first_min_rate = 0, first_max_rate = 0;
  int min_rate = 0, max_rate = 0;  // when it is done again
  std::string enhance_item_1;
  int enhance_num_1 = 0;
  std::string enhance_item_2;
  int enhance_num_2 = 0;
  std::string enhance_item_3;
  int enhance_num_3 = 0;

  const Rows<RequiredConfig>& ReqItems() const;

  static void AddParseItemData(Rows<RequiredConfig>& list, const std::string& itemCode, int level,
                               int number);

 private:
  Parsed<Rows<RequiredConfig>> mReqItems;
  DESCRIBED(SmithingUpConf)
};

struct SmithingConf {
  std::string item_code;
  int max_level = 0;
  EConfig::Attrs att_type = EConfig::Attrs::hp;
  Rows<SmithingUpConf> upCfgs;

  std::shared_ptr<SmithingUpConf> UpConf(int level) const;  // or else the last row
  DESCRIBED(SmithingConf)
};

}  // namespace Conf
