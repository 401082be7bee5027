// The whole vocabulary lives: whatever outside data can name can be made, woken, stepped and ended,
// also where most functions are not built yet.
#include <gtest/gtest.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/object/Scene.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/DerivedTemplate.h"
#include "engine/widgets/UiRoot.h"
#include "game/player/PlayerManager.h"
#include "tests/engine/store/Logged.h"
#include "ui/windows/QuvUIBase.h"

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
    const std::unique_ptr<Node> derived = Node::createTemplate(type->name);
    DerivedTemplate::build(*derived, *type);
    ASSERT_TRUE(derived->get(*type));
    ++components;
  }
  EXPECT_GT(records, 1500);
  EXPECT_GT(components, 700);
}

TEST(EveryClass, ScreensOpenWithoutALayout) {
  const Provoked errors({"a reference to QuvGameManager", "a reference to PlayerManager"});
  Display::open(1280, 720, false);
  const Ref<Node> root = Node::create("UI");
  root->survivesScenes = true;
  root->add<UiRoot>();
  Node* eye = Node::create("Camera", root);
  eye->localPosition({0, 0, -320});
  eye->add<Camera>();
  int screens = 0;
  for (const Type* type : Type::all()) {
    if (!type->canMake() || !type->is(typeOf<QuvUIBase>())) continue;
    SCOPED_TRACE(type->name);
    const std::unique_ptr<Node> derived = Node::createTemplate(type->name);
    DerivedTemplate::build(*derived, *type);
    Node* screen = Node::instantiate(derived.get(), root);
    ASSERT_TRUE(screen->get(*type));
    FrameLoop::frame(0.02);
    if (++screens % 10 == 0) {
      EXPECT_EQ(Display::picture()->width, 1280);
    }
    for (Node* top : Scene::tops()) {
      if (root != top) top->destroy();
    }
    screen->destroy();
    FrameLoop::frame(0.02);
  }
  EXPECT_GE(screens, 24);
}
