// A screen of 1136 by 640 pixels, each of one UI unit, with a pointer to press on it. Places are UI
// units from the middle.
#pragma once

#include <gtest/gtest.h>

#include "engine/camera/Collider.h"
#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/UiCamera.h"
#include "engine/widgets/UiRoot.h"
#include "engine/widgets/Widget.h"

namespace widgets {

// A widget that draws nothing.
struct Blank : Widget {
  void draw(Canvas& /*canvas*/, const Camera& /*camera*/) override {}
  DESCRIBED(Blank)
};

class Screen : public testing::Test {
 protected:
  Screen() {
    root->add<UiRoot>();
    Node* const eye = Node::create("Camera", root);
    eye->localPosition({0, 0, -320});
    eye->add<Camera>()->farPlane = 10;
    eye->add<UiCamera>();
  }

  Node* add(const std::string& name, Vec3 place = {}, Node* parent = nullptr) {
    Node* const made = Node::create(name, parent ? parent : root);
    made->localPosition(place);
    return made;
  }
  // With a collider to press.
  Node* box(const std::string& name, Vec3 place, Vec2 size, Node* parent = nullptr) {
    Node* const made = add(name, place, parent);
    made->add<BoxCollider>()->size = size;
    return made;
  }

  static void point(Vec2 place, bool down, double seconds = 0.05) {
    Input::feedPointer(place + Vec2{568, 320}, down);
    FrameLoop::frame(seconds);
  }
  static void click(Vec2 place) {
    point(place, true);
    point(place, false);
  }
  static void type(const std::string& letters) {
    Input::feedText(letters);
    FrameLoop::frame(0.05);
  }

  Node* const root = Node::create("UI");
};

}  // namespace widgets
