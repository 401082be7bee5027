/*
 * Drives a developer panel through the pointer and the keyboard and looks at the fields that it
 * edits. Tool draws all its controls anew in onFrame: each is given the present value and returns
 * the next one, which Tool stores, so a click or a letter shows up in its fields once a frame has
 * run.
 */
#include "engine/widgets/DebugGui.h"

#include "engine/draw/Display.h"
#include "tests/engine/widgets/Screen.h"

namespace widgets {

// A panel as developers write them.
struct Tool : Component {
  std::string version = "1.2", notes = "one\ntwo";
  bool cheats = false;
  int started = 0, closed = 0;
  Rect place{300, 100, 300, 300};
  Vec2 scrolled;

  void onFrame() override {
    DebugGui::panel(*this, [this] {
      DebugGui::row([this] {
        DebugGui::label("Version:");
        version = DebugGui::textField(version, 200);
      });
      if (DebugGui::button("Go", {100, 40})) ++started;
      cheats = DebugGui::toggle(cheats, "Cheats");
      DebugGui::window(0, place, "Buildings", [this] {
        DebugGui::scrollArea(scrolled, {150, 100}, [this] { notes = DebugGui::textArea(notes); });
        if (DebugGui::button("Close", {100, 30})) ++closed;
      });
    });
  }
  DESCRIBED(Tool)
};
DESCRIBE(Tool, Component) {}

// The controls count from the top left and downwards, point() from the middle and upwards: 50, 48
// becomes -518, 272.
struct DebugGuiTest : Screen {
  Tool* const tool = add("Tool")->add<Tool>();
  // In pixels from the top left, as the controls have them.
  static void press(Vec2 place, bool down) { point({place.x - 568, 320 - place.y}, down); }
  static void clickAt(Vec2 place) {
    press(place, true);
    press(place, false);
  }
};

TEST_F(DebugGuiTest, ControlsAnswerThePointer) {
  clickAt({50, 48});  // Go
  press({50, 48}, true);
  press({500, 500}, false);  // let go elsewhere
  EXPECT_EQ(tool->started, 1);
  clickAt({20, 85});
  EXPECT_TRUE(tool->cheats);

  clickAt({150, 10});
  // The field has one line and drops the line break; the backspace takes the 7 and the 8 follows.
  type(".7\n\b8");
  EXPECT_EQ(tool->version, "1.2.8");
  EXPECT_TRUE(Input::typing());
  clickAt({310, 140});
  type("\nthree");
  EXPECT_EQ(tool->notes, "one\ntwo\nthree");
  clickAt({20, 600});
  type("lost");
  EXPECT_EQ(tool->version, "1.2.8");
  EXPECT_FALSE(Input::typing());
}

TEST_F(DebugGuiTest, WindowsMoveWithTheirControls) {
  press({400, 110}, true);
  // Dragged by its title, the window moves by 20, 50, and its button is then found that much
  // further on.
  press({420, 160}, true);
  press({420, 160}, false);
  EXPECT_EQ(tool->place, (Rect{320, 150, 300, 300}));
  clickAt({350, 300});
  EXPECT_EQ(tool->closed, 1);
}

}  // namespace widgets
