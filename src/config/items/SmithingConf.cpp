/*
 * Finds the smithing row for a level and gathers its item columns into a list of requirements.
 * AddParseItemData builds the entries and serves the skin levels too.
 */
#include "config/items/SmithingConf.h"

#include "heroes/data/RequiredConfig.h"

namespace Conf {

DESCRIBE(SmithingUpConf) {
  FIELDS(level, required_lv, opt_rate, max_val, first_min_rate, first_max_rate, min_rate, max_rate,
         enhance_item_1, enhance_num_1, enhance_item_2, enhance_num_2, enhance_item_3,
         enhance_num_3);
}

const Rows<RequiredConfig>& SmithingUpConf::ReqItems() const {
  return mReqItems.get([this] {
    Rows<RequiredConfig> items;
    // Smithing has no column for an item's level, so 0 is passed.
    AddParseItemData(items, enhance_item_1, 0, enhance_num_1);
    AddParseItemData(items, enhance_item_2, 0, enhance_num_2);
    AddParseItemData(items, enhance_item_3, 0, enhance_num_3);
    return items;
  });
}

void SmithingUpConf::AddParseItemData(Rows<RequiredConfig>& list, const std::string& itemCode,
                                      int level, int number) {
  // An empty code marks an unused column: with only the first and third filled, the list has two
  // entries. A number of 0 does not leave an item out.
  if (itemCode.empty()) return;
  const auto item = std::make_shared<RequiredConfig>();
  item->item_code = itemCode;
  item->level = level;
  item->number = number;
  list.push_back(item);
}

DESCRIBE(SmithingConf) { FIELDS(item_code, max_level, att_type, upCfgs); }

std::shared_ptr<SmithingUpConf> SmithingConf::UpConf(int level) const {
  return RowOrLast(upCfgs, &SmithingUpConf::level, level);
}

}  // namespace Conf
