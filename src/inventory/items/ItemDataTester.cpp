/*
 * Keeps one bag for the whole process and stores it as JSON text in the settings under a single
 * key. checkProfile first tries to load it and, if that leaves no bag, saves, which creates an
 * empty one. All methods share the pointer that debugBagItemData returns.
 */
#include "inventory/items/ItemDataTester.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Settings.h"
#include "inventory/items/BagItemData.h"

using VqJson::RuntimeJSON;

DESCRIBE(ItemDataTester) {}

static constexpr const char* key = "BagItem";

// Returned by reference so that callers can fill it; null until something is loaded or saved.
std::shared_ptr<BagItemData>& ItemDataTester::debugBagItemData() {
  static Static<std::shared_ptr<BagItemData>> bag;
  return *bag;
}

void ItemDataTester::saveData() {
  std::shared_ptr<BagItemData>& bag = debugBagItemData();
  if (!bag) bag = std::make_shared<BagItemData>();
  const std::string stored =
      RuntimeJSON::jsonEncode(VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(bag));
  Log::info("saveData==>{}", stored);
  Settings::set(key, stored);
}

void ItemDataTester::loadData() {
  std::shared_ptr<BagItemData>& bag = debugBagItemData();
  // A bag already in memory wins over the stored one.
  if (bag || !Settings::has(key)) return;
  const std::string stored = Settings::text(key);
  Log::info("saveData==>{}", stored);
  const JsonValue decoded = RuntimeJSON::jsonDecode(stored);
  // Text that is not a JSON object leaves the bag null, so checkProfile then overwrites it.
  if (!decoded.map()) return;
  bag = std::make_shared<BagItemData>();
  bag->deserializeBagItems(*decoded.map());
  // Raises small capacities only: 0 becomes 12, while 20 stays.
  bag->capacity = std::max(bag->capacity, 12);
}

void ItemDataTester::checkProfile() {
  loadData();
  if (debugBagItemData()) return;
  Log::info("===>Save default data.");
  saveData();
}
