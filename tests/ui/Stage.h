// A display with a user interface, for widgets that players press, drag and look at. PICTURES names
// a folder for what the tests show.
#pragma once

#include <gtest/gtest.h>

#include "engine/camera/Camera.h"
#include "engine/camera/Collider.h"
#include "engine/draw/Display.h"
#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Driver.h"
#include "engine/widgets/Kit.h"
#include "engine/widgets/Widgets.h"

class Stage : public testing::Test {
 protected:
  Stage() {
    Display::open(1280, 720, false);
    root->add<UiRoot>();
    Node* const eye = Node::create("Eye", root);
    eye->localPosition({0, 0, -320});
    eye->add<Camera>()->background = Color::fromHex("7FA463");
    eye->add<UiCamera>();
  }
  ~Stage() override { Display::close(); }

  static void picture(const std::string& name) {
    const char* const folder = std::getenv("PICTURES");
    if (folder) Driver::savePicture(fmt::format("{}/{}.png", folder, name));
  }

  Node* const root = Node::create("UI");
  Node& screen = *Node::create("Screen", root);  // in UI units, from the middle
};
