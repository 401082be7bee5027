/*
 * Turns config lines into item rows and adds items to lists by their code. Both conversions run
 * through one template, which matches fields by name and keeps one row for each key.
 */
#include "pets/collection/PetUtility.h"

#include "config/items/ItemConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "inventory/items/Item.h"
#include "pets/collection/PetItemConf.h"

namespace QelPet {

// One item row for each key, with the fields that both kinds of rows have.
template <class Row, class Csv, class Key, class Owner>
static std::vector<std::shared_ptr<Row>> converted(const std::vector<std::shared_ptr<Csv>>& lines,
                                                   Key Csv::*csvKey, Key Owner::*rowKey) {
  std::vector<std::shared_ptr<Row>> rows;
  for (const std::shared_ptr<Csv>& line : lines) {
    // The first line of a key wins; later ones are skipped. Keys A, A, B give two rows.
    if (Conf::FirstRow(rows, rowKey, (*line).*csvKey)) continue;
    const auto& row = rows.emplace_back(std::make_shared<Row>());
    VqJson::JsonDataReflector::Instance()->CopySamePropertyValue(line, row);
  }
  return rows;
}

DESCRIBE(PetUtility) {}

// An empty or unknown code, or a type that yields no item, leaves the list as it was and tells the
// caller nothing.
void PetUtility::AddItemToListEx(Items& srcLst, const std::string& cd, int stack) {
  const auto row = cd.empty() ? nullptr : Conf::ItemConfManager::Instance()->getItemConfig(cd);
  const auto item = row ? Inv::Item::NewInstance(*row->ItemType()) : nullptr;
  if (!item) return;
  // The new instance knows only its type, so code and stack are set before it joins the list.
  item->item_code = cd;
  item->stack = stack;
  srcLst.push_back(item);
}

std::vector<std::shared_ptr<PetItemConf>> PetUtility::CopyCsvToPetItemList(
    const std::vector<std::shared_ptr<CsvPetItem>>& lst) {
  return converted<PetItemConf>(lst, &CsvPetItem::pet_id, &PetItemConf::pet_id);
}

std::vector<std::shared_ptr<PetSoulConf>> PetUtility::CopyCsvToPetSoulList(
    const std::vector<std::shared_ptr<CsvPetSoul>>& lst) {
  return converted<PetSoulConf>(lst, &CsvPetSoul::item_code, &PetSoulConf::item_code);
}

}  // namespace QelPet
