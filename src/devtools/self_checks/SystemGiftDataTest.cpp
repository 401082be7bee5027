/*
 * Parses a fixed gift text into a SystemGift and logs its ReqItemCells.
 */
#include "devtools/self_checks/SystemGiftDataTest.h"

#include "core/logs/ZVGdb.h"
#include "game/QELUtility.h"
#include "inventory/items/ItemDataManager.h"
#include "social/profile/QELMailData.h"

namespace ZVTest {

DESCRIBE(SystemGiftDataTest) { FUNCTIONS(Test); }

void SystemGiftDataTest::Test() {
  // The result is dropped; the call is made so that the manager exists before the items are
  // parsed.
  ItemDataManager::Instance();  // reads the items of replies
  // Nine entries but five different codes: two codes come three times each and three come once.
  // The logged number thus shows how repeated items are counted.
  const auto gift = QELUtility::ParseJsonObject<QELMailData::SystemGift>(R"({
    "Message": "Hello world!",
    "Items": [
      {"item_code": "2020001", "stack": 1}, {"item_code": "2020001", "stack": 1},
      {"item_code": "2020001", "stack": 1}, {"item_code": "3020001", "stack": 1},
      {"item_code": "3020001", "stack": 1}, {"item_code": "3020001", "stack": 1},
      {"item_code": "7014001", "stack": 1}, {"item_code": "7014002", "stack": 1},
      {"item_code": "7014003", "stack": 1}
    ]
  })");
  ZVTools::ZVGdb::E(fmt::format("ReqItemCells={}", gift->ReqItemCells()));
}

}  // namespace ZVTest
