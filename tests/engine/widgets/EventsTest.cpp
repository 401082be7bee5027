// What widgets hear while pointers go down, move and come up.
#include <gtest/gtest.h>

#include "engine/camera/Collider.h"
#include "engine/input/Input.h"
#include "engine/object/Scene.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/UiCamera.h"
#include "engine/widgets/UiRoot.h"
#include "engine/widgets/Widget.h"

namespace events {

using Calls = std::vector<std::string>;

// Writes down what its node hears, and does what the test wants done at that moment.
struct Witness : Component {
  // Shared by the witnesses of all nodes, so the list shows the order of events across nodes. Both
  // outlive a test, and SetUp has to clear them.
  static inline Calls heard;
  static inline std::map<std::string, std::function<void()>> reactions;

  // The event is written down before its reaction runs, so it is in the list even when the
  // reaction destroys the node.
  void note(const std::string& event) {
    heard.push_back(node().name + " " + event);
    if (const auto reaction = reactions.find(heard.back()); reaction != reactions.end())
      reaction->second();
  }
  void OnPress(bool down) { note(down ? "press" : "release"); }
  void OnDrag(Vec2 pixels) { note(fmt::format("drag {},{}", pixels.x, pixels.y)); }
  void OnDrop(Node* dropped) { note("gets " + dropped->name); }
  void OnClick() { note("click"); }
  void OnDoubleClick() { note("double click"); }
  void OnHover(bool over) { note(over ? "hover" : "leave"); }
  void OnScroll(float amount) { note(fmt::format("scroll {}", amount)); }
  void OnSelect(bool on) { note(on ? "select" : "deselect"); }
  DESCRIBED(Witness)
};
// Lists the methods that can be called by name, as a Button does with "OnDrop".
DESCRIBE(Witness, Component) {
  HANDLERS(OnPress, OnDrag, OnDrop, OnClick, OnDoubleClick, OnHover, OnScroll, OnSelect);
}

// Hears clicks and nothing else, in particular no drags, which matters for how far the pointer may
// move.
struct Clicked : Component {
  static inline int times;
  void OnClick() { ++times; }
  DESCRIBED(Clicked)
};
DESCRIBE(Clicked, Component) { HANDLERS(OnClick); }

// Draws nothing; it only gives a box a depth to be sorted by.
struct Picture : Widget {
  void draw(Canvas& /*canvas*/, const Camera& /*camera*/) override {}
  DESCRIBED(Picture)
};
DESCRIBE(Picture, Widget) {}

// A screen of 1136 by 640 pixels, each of one UI unit, with boxes to press.
class Events : public testing::Test {
 protected:
  void SetUp() override {
    Witness::heard.clear();
    Witness::reactions.clear();
    root = Node::create("UI");
    root->add<UiRoot>();
    auto* eye = Node::create("Camera", root);
    eye->localPosition({0, 0, -320});
    eye->add<Camera>()->farPlane = 10;
    eye->add<UiCamera>();
  }

  // Without a parent the box hangs below the root. Its place is relative to the parent, and a
  // smaller z is nearer to the camera.
  Node* box(const std::string& name, Vec3 place, Vec2 size = {100, 100}, Node* parent = nullptr) {
    Node* made = Node::create(name, parent ? parent : root.get());
    made->localPosition(place);
    made->add<BoxCollider>()->size = {size.x, size.y, 1};
    made->add<Witness>();
    return made;
  }

  // Places are UI units from the middle, as the boxes have them.
  static Vec2 pixel(Vec2 place) { return place + Vec2{568, 320}; }
  // Each call is one step of the pointer with a frame of its own. With down false it either lets
  // go or merely hovers.
  static void mouse(Vec2 place, bool down) {
    Input::feedPointer(pixel(place), down);
    FrameLoop::frame(0.03);
  }
  // Only feeds the touch; the test runs the frame itself, so several fingers can act within one.
  static void finger(int id, TouchPhase phase, Vec2 place) {
    Input::feedTouch(id, phase, pixel(place));
  }
  // Hovering is left out where it is not the matter.
  static Calls heard(bool hovering = false) {
    // Takes the list and empties it. The ending "select" fits "deselect" too.
    Calls calls = std::exchange(Witness::heard, {});
    std::erase_if(calls, [&](const std::string& call) {
      return !hovering &&
             (call.ends_with(" hover") || call.ends_with(" leave") || call.ends_with("select"));
    });
    return calls;
  }

  Ref<Node> root;
};

TEST_F(Events, PressDragReleaseThenDropOrClick) {
  box("a", {0, 0});
  box("b", {200, 0});
  // Up to 9 pixels a press is still a click, at 11 it is a drag. Coming back does not make it a
  // click again, and a drag that ends on its own box is no drop.
  struct Case {
    std::vector<Vec2> path;  // down at the first place, up at the last
    Calls expected;
  } cases[] = {
      {{{0, 0}, {0, 0}}, {"a press", "a release", "a click"}},
      {{{0, 0}, {9, 0}}, {"a press", "a drag 9,0", "a release", "a click"}},
      {{{0, 0}, {11, 0}}, {"a press", "a drag 11,0", "a release"}},
      {{{0, 0}, {11, 0}, {0, 0}}, {"a press", "a drag 11,0", "a drag -11,0", "a release"}},
      {{{0, 0}, {200, 0}}, {"a press", "a drag 200,0", "a release", "b gets a"}},
      {{{0, 0}, {0, 200}}, {"a press", "a drag 0,200", "a release"}},
      {{{0, 200}, {0, 0}}, {}},
  };
  for (const Case& one : cases) {
    // Compares addresses, not places: in the first row both places are equal, and comparing values
    // would never press.
    for (const Vec2& place : one.path) mouse(place, &place != &one.path.back());
    EXPECT_EQ(heard(), one.expected);
    FrameLoop::run(1);  // no double clicks
  }
}

TEST_F(Events, HoverSelectWheelAndDoubleClick) {
  box("a", {0, 0});
  box("b", {200, 0});
  mouse({0, 0}, false);
  mouse({200, 0}, false);
  EXPECT_EQ(heard(true), (Calls{"a hover", "a leave", "b hover"}));
  Input::feedWheel(0.5f);
  // The second click is a double click as well, the third is a plain one again. Only the first
  // selects, since b stays selected.
  for (int i = 0; i < 3; ++i) {
    mouse({200, 0}, true);
    mouse({200, 0}, false);
  }
  EXPECT_EQ(heard(true),
            (Calls{"b scroll 0.5", "b press", "b release", "b select", "b click", "b press",
                   "b release", "b click", "b double click", "b press", "b release", "b click"}));
  EXPECT_EQ(UiCamera::selected()->name, "b");
  mouse({0, 0}, true);
  // The old selection ends as soon as something else is pressed, before that hears the press.
  EXPECT_EQ(heard(true), (Calls{"b leave", "a hover", "b deselect", "a press"}));
}

// Dragged icons let what lies below them take the drop, in one way or the other.
TEST_F(Events, DraggedWidgetsGetOutOfTheWay) {
  Node* cell = box("cell", {0, 0});
  Node* icon = box("icon", {200, 0, -1});
  auto* collider = icon->get<BoxCollider>();
  // While it is held, the icon moves into the cell and lies in front of it, so at the end the
  // pointer is over both.
  const auto drag = [&] {
    icon->localPosition({200, 0, -1});
    mouse({200, 0}, true);
    icon->parent(cell);
    icon->localPosition({0, 0, -1});
    mouse({0, 0}, true);
    mouse({0, 0}, false);
    icon->parent(root);
  };
  const Calls dropped{"icon press", "icon drag -200,0", "icon release", "cell gets icon"};

  // The first way: the collider is off during the drag and comes back in the release, before the
  // drop is told.
  Witness::reactions["icon press"] = [&] { collider->enabled(false); };
  Witness::reactions["icon release"] = [&] { collider->enabled(true); };
  drag();
  EXPECT_EQ(heard(), dropped);
  mouse({0, 0}, true);  // it lies on the cell now
  mouse({0, 0}, false);
  // The collider is off while the icon is held here too, yet the icon keeps its press and gets the
  // click.
  EXPECT_EQ(heard(), (Calls{"icon press", "icon release", "icon click"}));

  Witness::reactions.erase("icon press");
  // The second way: the icon stays in the pointer's way until its release. The collider is on at
  // the start because the last release has switched it on.
  Witness::reactions["icon release"] = [&] { collider->enabled(false); };
  drag();
  EXPECT_EQ(heard(), dropped);
}

TEST_F(Events, HiddenAndDestroyedWidgetsLoseTheirTouch) {
  Ref<Node> a = box("a", {0, 0});
  box("below", {0, 0, 5});
  mouse({0, 0}, true);
  // Hiding ends the touch for good: showing the node again before the button comes up brings
  // neither release nor click, and the box below does not inherit the press.
  a->active(false);
  mouse({10, 0}, true);
  a->active(true);
  mouse({0, 0}, false);
  EXPECT_EQ(heard(), (Calls{"a press"}));

  // The node goes in the middle of its own release, so the click that would follow has nobody to
  // go to, and the Ref becomes empty.
  Witness::reactions["a release"] = [&] { a->destroy(); };
  mouse({0, 0}, true);
  mouse({0, 0}, false);
  EXPECT_EQ(heard(), (Calls{"a press", "a release"}));
  EXPECT_FALSE(a);
}

TEST_F(Events, LostPressesEndWithoutClick) {
  box("a", {0, 0});
  box("b", {200, 0});
  Input::feedPointer(pixel({0, 0}), true);
  finger(1, TouchPhase::Began, {200, 0});
  FrameLoop::frame(0.03);
  // Ends the mouse press and the touch alike. Both boxes hear the release, or they would stay
  // pressed, but it counts as no click.
  Input::feedLost();
  FrameLoop::frame(0.03);
  EXPECT_EQ(heard(), (Calls{"a press", "b press", "a release", "b release"}));
  EXPECT_FALSE(Input::held());
}

TEST_F(Events, FingersActByThemselves) {
  box("a", {0, 0});
  box("b", {200, 0});
  finger(3, TouchPhase::Began, {0, 0});
  finger(4, TouchPhase::Began, {200, 0});
  FrameLoop::frame(0.03);
  finger(3, TouchPhase::Moved, {15, 0});  // a finger is not as steady as a mouse
  finger(3, TouchPhase::Ended, {15, 0});
  finger(4, TouchPhase::Ended, {200, 0});
  FrameLoop::frame(0.03);
  // The finger has moved 15 and still clicks, where a mouse has lost its click at 11.
  EXPECT_EQ(heard(), (Calls{"a press", "b press", "a drag 15,0", "a release", "a click",
                            "b release", "b click"}));

  // Down and up between two frames is still a tap.
  finger(3, TouchPhase::Began, {0, 0});
  finger(3, TouchPhase::Ended, {0, 0});
  FrameLoop::run(0.1);
  EXPECT_EQ(heard(), (Calls{"a press", "a release", "a click"}));
}

TEST_F(Events, TheFrontmostTakesTheTouch) {
  // Returns the first thing heard on a press in the middle. The pause keeps presses from making
  // double clicks, and the empty name makes a check fail if a current touch is left over outside
  // the events.
  const auto front = [&] {
    FrameLoop::run(0.5);
    mouse({0, 0}, true);
    const std::string name = UiCamera::currentTouch() ? "" : heard().at(0);
    mouse({0, 0}, false);
    heard();
    return name;
  };
  const auto picture = [&](Node* button, int depth) {
    Node* child = Node::create("picture", button);
    child->localScale({100, 100, 1});
    child->add<Picture>()->depth = depth;
  };
  Node* window = box("window", {0, 0}, {1000, 1000});
  picture(window, 2);
  // The button is the window's child, at the same place, and takes the touch by its picture's
  // depth, 3 against 2.
  picture(box("button", {0, 0}, {100, 100}, window), 3);
  EXPECT_EQ(front(), "button press");
  Node* late = box("late", {0, 0});
  picture(late, 2);
  EXPECT_EQ(front(), "button press");
  // At equal depths of 3 the later box wins, until the window comes half a unit nearer and takes
  // its button along.
  late->child(0)->get<Picture>()->depth = 3;
  EXPECT_EQ(front(), "late press");
  window->localPosition({0, 0, -0.5f});
  EXPECT_EQ(front(), "button press");

  // A higher camera comes first, unless its events are switched off.
  Node* above = Node::create("Above", root);
  above->localPosition({0, 0, -320});
  // The two cameras share no layer: this one sees only layer 12, the other only layer 0. The popup
  // is further away than the button, and still wins by its camera's depth.
  above->add<Camera>()->depth = 1;
  above->get<Camera>()->layerMask = 1 << 12;
  auto* events = above->add<UiCamera>();
  box("popup", {0, 0, 50})->layer = 12;
  root->find<Camera>("Camera")->layerMask = 1;
  EXPECT_EQ(front(), "popup press");
  events->enabled(false);
  EXPECT_EQ(front(), "button press");
}

// Who clicks fast still moves the mouse, and what he clicks may glide.
TEST_F(Events, AClickCountsWhereItBegan) {
  Node* const button = Node::create("button", root);
  button->add<BoxCollider>()->size = {100, 100, 1};
  button->add<Clicked>();
  // Presses in the middle, moves the button by away while it is held, and lets go at up.
  const auto clicks = [&](Vec2 up, Vec2 away) {
    Clicked::times = 0;
    button->localPosition({});
    mouse({0, 0}, true);
    button->localPosition({away.x, away.y});
    mouse(up, false);
    FrameLoop::run(1);
    return Clicked::times;
  };
  // 40 is still on the button, which ends at 50, and what hears no drags is not bound to the 10
  // pixels or so that a Witness allows.
  EXPECT_EQ(clicks({40, 0}, {}), 1);
  // The button has gone from under the pointer, but the pointer itself has kept still.
  EXPECT_EQ(clicks({0, 0}, {0, 90}), 1);
  EXPECT_EQ(clicks({90, 0}, {}), 0);
}

// Nobody answers within a double click to what has only just come up under his pointer.
TEST_F(Events, ADoubleClickIsForWhatItsFirstHalfHasHit) {
  std::string unheard;
  UiCamera::unheard() += {root, [&](const std::string& why) { unheard = why; }};
  // One click and then a pause of 0.25, short enough for the next click to be the second half of a
  // double click. Returns the first event, or nothing when nobody has heard the press.
  const auto hit = [&](Vec2 place) {
    mouse(place, true);
    mouse(place, false);
    FrameLoop::run(0.25);
    const Calls calls = heard();
    return calls.empty() ? "" : calls.front();
  };
  box("behind", {0, 0, 5});
  Ref<Node> above = box("above", {0, 0});
  // The first click removes what it hits, so the second lands on what was behind it.
  Witness::reactions["above click"] = [&] { above->destroy(); };
  EXPECT_EQ(hit({0, 0}), "above press");
  EXPECT_EQ(hit({3, 3}), "");
  EXPECT_EQ(unheard, "a click on UI/behind isn't heard: it has come up under a double click");
  EXPECT_EQ(hit({3, 3}), "behind press") << "he clicks on";

  // Nor does he click the scene, which he can drag.
  above = box("above", {-200, 0});
  FrameLoop::run(0.5);
  hit({-200, 0});
  mouse({-200, 0}, true);
  // The scene gets the press, since a drag may begin with it, but overWidget() is true at the
  // release, so it doesn't take this for a click.
  EXPECT_TRUE(!Input::overWidget() && Input::pressed());
  mouse({-200, 0}, false);
  EXPECT_TRUE(Input::overWidget());
  FrameLoop::run(0.5);
  mouse({-200, 0}, true);
  // Who drags has not clicked.
  mouse({-100, 0}, true);
  mouse({-100, 0}, false);
  box("found", {-200, 0});
  EXPECT_EQ(hit({-200, 0}), "found press");
  // Nor has who clicks on what hears no click, such as the cover while the server answers.
  Ref<Node> cover = Node::create("cover", root);
  cover->localPosition({200, 0});
  cover->add<BoxCollider>()->size = {100, 100, 1};
  // The cover has a collider but hears nothing, so this click is no first half of a double click.
  hit({200, 0});
  cover->destroyNow();
  box("answer", {200, 0});
  EXPECT_EQ(hit({200, 0}), "answer press");
}

TEST_F(Events, AQuestionTakesNoPressBeforeItCanBeSeen) {
  Node* const question = box("question", {0, 0});
  // Lets one frame of the given length pass, clicks, and tells whether the question has heard
  // anything.
  const auto answers = [&](double pause) {
    FrameLoop::frame(pause);
    mouse({0, 0}, true);
    mouse({0, 0}, false);
    return !heard().empty();
  };
  UiCamera::asks(*question);
  // Time alone is not enough: the whole pause of 2 is a single frame, and the press follows
  // straight after it.
  EXPECT_FALSE(answers(2)) << "he sees nothing in a slow frame";
  EXPECT_TRUE(answers(0.1));
  EXPECT_TRUE(answers(0.1));
  UiCamera::asks(*question);
  FrameLoop::run(0.5);
  EXPECT_TRUE(answers(0.1)) << "he answers one after the other";
}

TEST_F(Events, PanelsCutTouchesOff) {
  Node* list = Node::create("list", root);
  auto* panel = list->add<ClipPanel>();
  panel->clipSize = {100, 100};
  box("row", {0, 0}, {400, 400}, list);
  // The row is 400 wide and is hit at both places, so only the panel can make the difference.
  const auto presses = [&](Vec2 place) {
    FrameLoop::run(0.5);
    mouse(place, true);
    mouse(place, false);
    return !heard().empty();
  };
  EXPECT_TRUE(presses({40, 40}));
  EXPECT_FALSE(presses({60, 0}));
  // The cut now reaches from 0 to 100 and lets 60 in.
  panel->clipCenter = {50, 0};
  EXPECT_TRUE(presses({60, 0}));
  panel->enabled(false);
  // Switching the panel off does not lift the cut: the place that has just answered is silent.
  EXPECT_FALSE(presses({60, 0}));
}

// The scene reads the pointer only where no widget has it.
TEST_F(Events, TheSceneKnowsWhoHasThePointer) {
  Ref<Node> a = box("a", {0, 0});
  mouse({0, 0}, true);
  a->destroy();
  mouse({0, 0}, false);
  // The press began on a widget, so its end is not for the scene even though the widget is gone;
  // only the next frame is.
  EXPECT_TRUE(Input::overWidget());
  mouse({0, 0}, false);
  EXPECT_FALSE(Input::overWidget());

  box("b", {0, 0});
  mouse({200, 0}, true);
  mouse({0, 0}, true);
  // A press that began on the scene stays with it, also when it moves over a widget.
  EXPECT_FALSE(Input::overWidget());
  finger(1, TouchPhase::Began, {0, 0});
  FrameLoop::frame(0.03);
  EXPECT_TRUE(Input::overWidget());
  mouse({0, 0}, false);  // the end of the scene's own press
  EXPECT_FALSE(Input::overWidget());
}

TEST_F(Events, ButtonsCallHandlersByName) {
  Node* window = Node::create("window", root);
  window->add<Witness>();
  Node* ok = box("ok", {0, 0});
  auto* button = ok->add<Button>();
  // The handler is looked up by name on another node's component, so the window hears a click
  // although only ok is hit, and hears it after ok itself.
  button->click = {window->get<Witness>(), "OnClick"};
  int listened = 0;
  ClickListener::of(*ok).click = {this, [&](Node*) { ++listened; }};
  const auto tap = [&] {
    FrameLoop::run(1);
    mouse({0, 0}, true);
    mouse({0, 0}, false);
    return heard();
  };
  EXPECT_EQ(tap(), (Calls{"ok press", "ok release", "ok click", "window click"}));
  // OnDrop takes a node and is given the one that was clicked, which makes "window gets ok".
  button->click.handler = "OnDrop";  // with the clicked node
  EXPECT_EQ(tap().back(), "window gets ok");
  button->enabled(false);
  EXPECT_EQ(tap(), (Calls{"ok press", "ok release", "ok click"}));
  // Once per tap: disabling the Button silences only its own handler, not the listener on the same
  // node.
  EXPECT_EQ(listened, 3);

  // A copy keeps what the template bound; what code has set was meant for the original.
  const Node* copy = Node::instantiate(ok, root);
  // The target lies outside what is copied, so both buttons call the same Witness.
  EXPECT_EQ(copy->get<Button>()->click.target, button->click.target);
  EXPECT_FALSE(copy->get<ClickListener>()->click);
}

}  // namespace events
