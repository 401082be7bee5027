/*
 * Keeps position and scale records for blessings, found by an id that is stored as text. The first
 * GetData or SaveData loads the list from a JSON asset, and later calls work on the list in
 * memory. SaveData changes that list only and writes nothing back to the asset.
 */
#include "inventory/blessing_equipment/BlessingBagUIEdit.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Resources.h"
#include "engine/store/TextAsset.h"

DESCRIBE(BlessingBagUIEdit) {}

BlessingBagUIEdit* BlessingBagUIEdit::Instance() {
  // Built at the first call and shared by all later ones.
  static Static<BlessingBagUIEdit> instance;
  return &*instance;
}

void BlessingBagUIEdit::load() {
  // The list pointer doubles as the mark that loading was tried.
  if (listData) return;
  // Made before the asset is looked up, so that without the asset there is still an empty list to
  // search, and no second attempt is made.
  listData = std::make_shared<std::vector<std::shared_ptr<BlessingUIEditData>>>();
  const TextAsset* const file = Resources::load<TextAsset>("BlessingEffect/BlessingEdit");
  if (!file) return;
  *listData = VqJson::JsonDataReflector::Instance()
                  ->getCustomGenericObjectFromArray<std::decay_t<decltype(*listData)>>(
                      VqJson::RuntimeJSON::jsonDecode(file->text()));
}

std::shared_ptr<BlessingBagUIEdit::BlessingUIEditData> BlessingBagUIEdit::GetData(int id) {
  load();
  // IDs are compared as text: 7 becomes "7" and would not match a record with the ID "07".
  const std::string wanted = std::to_string(id);
  const auto record = std::ranges::find(*listData, wanted, &BlessingUIEditData::ID);
  // A known id gives the record in the list itself, so changes to it show up there. An unknown id
  // gives a new record with just the ID set, which joins the list only through SaveData.
  return record != listData->end()
             ? *record
             : std::make_shared<BlessingUIEditData>(BlessingUIEditData{.ID = wanted});
}

void BlessingBagUIEdit::SaveData(const BlessingUIEditData& record) {
  load();
  const auto old = std::ranges::find(*listData, record.ID, &BlessingUIEditData::ID);
  // An existing record is overwritten in place and its pointer is kept, so pointers handed out by
  // GetData see the new values.
  if (old != listData->end()) {
    **old = record;
  } else {
    // Stores a copy, so later changes to the caller's record don't reach the list.
    listData->push_back(std::make_shared<BlessingUIEditData>(record));
  }
}

DESCRIBE(BlessingBagUIEdit::BlessingUIEditData) { FIELDS(ID, PosX, PosY, ScaleX, ScaleY); }
