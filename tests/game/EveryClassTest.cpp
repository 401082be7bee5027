// Whatever outside data can name can be made.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "game/player/PlayerManager.h"

TEST(EveryClass, CanBeMadeByName) {
  Node::create("Services")->add<PlayerManager>();  // prices depend on the player
  int records = 0, components = 0;
  for (const Type* type : Type::all()) {
    if (!type->canMake() || type->is(typeOf<Node>())) continue;
    SCOPED_TRACE(type->name);
    ASSERT_EQ(Type::find(type->name), type);
    if (!type->is(typeOf<Component>())) {
      ASSERT_TRUE(type->make());
      ++records;
      continue;
    }
    // It does not wake: most need the managers of a scene.
    ASSERT_TRUE(Node::createTemplate(type->name)->add(*type));
    ++components;
  }
  EXPECT_GT(records, 1500);
  EXPECT_GT(components, 700);
}
