/*
 * Creates 100 random records at start and hands them to the InfiniteScrollView on the same node,
 * with pfbItem as the row prefab. Row::Init() then shows the name and age of one record.
 */
#include "devtools/testers/ScrollItemTest.h"

#include "engine/lang/Random.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "ui/lists/InfiniteScrollView.h"

namespace ZVTools {

DESCRIBE(ScrollItemTest, Component) { PARTS(pfbItem); }

void ScrollItemTest::onStart() {
  std::vector<Value> rows;
  for (int i = 0; i < 100; ++i) {
    const auto row = std::make_shared<Data>();
    row->name = fmt::format("Julia_{}", Random::between(90, 99));
    row->age = Random::between(20, 29);
    rows.emplace_back(row);
  }
  Ref(get<InfiniteScrollView>())->InitData(rows, pfbItem.get(), nullptr);
}

DESCRIBE(ScrollItemTest::Data) { FIELDS(name, age); }

DESCRIBE(ScrollItemTest::Row, ScrollItem) { PARTS(txtName, txtAge); }

void ScrollItemTest::Row::Init(const Value& data, int index) {
  ScrollItem::Init(data, index);
  // Must name the same shared pointer type that onStart() stored in the rows.
  const auto shown = data.as<std::shared_ptr<ScrollItemTest::Data>>();
  txtName->text(shown->name);
  txtAge->text(std::to_string(shown->age));
}

}  // namespace ZVTools
