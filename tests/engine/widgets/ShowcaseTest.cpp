// One screen with all that players meet: texts in three scripts, a long list, an input, a check
// box, things to drag, and behind it a unit that walks over a field. SHOWCASE names a file for its
// picture.
#include <gtest/gtest.h>

#include "engine/anim/SpriteAnimator.h"
#include "engine/camera/Camera.h"
#include "engine/camera/Collider.h"
#include "engine/draw/Display.h"
#include "engine/draw/Line.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Driver.h"
#include "engine/widgets/Kit.h"
#include "engine/widgets/Widgets.h"

namespace {

constexpr int uiLayer = 8;

// Where the corners of the field's cells are: x to the lower right, y to the lower left.
Vec3 cell(float x, float y) { return {(x - y) * 0.9f, 4 - (x + y) * 0.45f, 0}; }

// Walks along the field's row 6 from x = 1. After one second it has gone 1.5 cells and stands at
// cell(2.5, 6). The z of -1 brings it nearer to the eye than the buildings at 0.
class Walker : public Component {
 public:
  void onStep() override {
    // Scaled by the step's length, so the speed is 1.5 cells a second however long the steps are.
    distance_ += Clock::stepTime() * 1.5f;
    node().position(cell(1 + distance_, 6) - Vec3{0, 0, 1});
  }
  float distance() const { return distance_; }

 private:
  float distance_ = 0;
  DESCRIBED(Walker)
};

}  // namespace

DESCRIBE(Walker, Component) {}

namespace {

// Two cameras share the scene: one draws the field, the other the widgets over it. SetUp builds
// both halves and keeps references to the parts that the test asks afterwards.
class ShowcaseTest : public testing::Test {
 protected:
  void SetUp() override {
    Display::open(1280, 720, false);
    field();
    root_ = Node::create("Showcase");
    root_->layer = uiLayer;
    root_->add<UiRoot>();
    Node* const eye = Node::create("Eye", root_);
    eye->localPosition({0, 0, -320});
    auto* const camera = eye->add<Camera>();
    // Only layer 8 is drawn here and only layer 0 by the field's camera, so neither shows the
    // other's nodes.
    camera->layerMask = 1U << uiLayer;
    // Clearing nothing leaves the field's picture standing, and the depth puts the widgets after
    // it.
    camera->clear = Camera::Clear::Nothing;
    camera->depth = 1;
    eye->add<UiCamera>();
    window(*Node::create("Screen", root_));
  }
  void TearDown() override { Display::close(); }

  void field() {
    auto* const eye = Node::create("FieldEye")->add<Camera>();
    eye->node().localPosition({0, 0, -10});
    eye->size = 4.5f;
    eye->layerMask = 1;
    eye->background = Color::fromHex("7FA463");
    // Twelve cells need thirteen lines each way, hence up to and including 12.
    for (int i = 0; i <= 12; ++i) {
      line(cell(float(i), 0), cell(float(i), 12));
      line(cell(0, float(i)), cell(12, float(i)));
    }
    stand("BID_TownCenter_3", cell(3, 3), 2);
    stand("BID_GoldMine_2", cell(7.5f, 1), 1.2f);
    stand("ArcherTower_5", cell(5, 9.5f), 1.2f);
    auto clips = std::make_unique<SpriteClips>();
    clips->clips = {{"walk", {"ArcherWalkRD_1", "ArcherWalkRD_2", "ArcherWalkRD_3"}, {}, 6}};
    Node* const unit = stand("ArcherWalkRD_1", cell(1, 6), 1);
    auto* const animator = unit->add<SpriteAnimator>();
    // Ownership moves to the asset, and clips is null from here on, so it has to be filled before.
    animator->clips = Asset::own(std::move(clips));
    // play() is given no name, so the clip to start with is set first.
    animator->defaultClip = "walk";
    animator->play();
    walker_ = unit->add<Walker>();
  }

  static void line(Vec3 from, Vec3 to) {
    auto* const drawn = Node::create("Line")->add<Line>();
    // Moved 5 back from the eye at z = -10, so that buildings and the walker cover the lines.
    drawn->points = {from + Vec3{0, 0, 5}, to + Vec3{0, 0, 5}};
    drawn->startWidth = 0.03f;
    drawn->color = Color::fromHex("5E7F48");
  }

  static Node* stand(const std::string& picture, Vec3 place, float scale) {
    Node* const made = Node::create(picture);
    made->position(place);
    auto* const sprite = made->add<Sprite2D>();
    sprite->picture = picture;
    sprite->scale = {scale, scale, 1};
    return made;
  }

  void window(Node& screen) {
    Node& board = kit::node(screen, "Window", {-330, 0});
    kit::picture(board, "Back", "Frame", {0, 0}, {420, 560}, kit::frame);
    kit::label(board, "Title", "Hills · Холмы · 山丘 · 언덕", {0, 245}, kit::titleSize, kit::gold);
    list(board);
    Node& more = kit::node(screen, "More", {340, -190});
    kit::picture(more, "Back", "Frame", {0, 0}, {400, 220}, kit::frame);
    input(more);
    box(more);
    slots(more);
  }

  void list(Node& above) {
    // The clip rectangle is 460 high and the rows are 46 apart, so about ten of the 200 are in
    // view and the others have to be scrolled to.
    Node& rows = kit::node(above, "Rows", {0, -25});
    auto* const panel = rows.add<ScrollPanel>();
    panel->clipSize = {380, 460};
    auto* const grid = kit::node(rows, "Grid", {-180, 210}).add<Grid>();
    grid->direction = Grid::Direction::Vertical;
    grid->cellHeight = 46;
    for (int i = 1; i <= 200; ++i) {
      // Padded to three digits: the second row is "Row002", while its label says "Player 2".
      Node& row = kit::node(grid->node(), fmt::format("Row{:03}", i), {});
      kit::picture(row, "Plate", "Slot", {180, 0}, {360, 42}, kit::raised);
      kit::label(row, "Name", fmt::format("Player {}", i), {20, 0}, kit::textSize, kit::text,
                 Pivot::Left);
      // The row's node is at its left end, so plate and collider are both shifted by half their
      // width of 360. A collider left at the node would cover only the left half of the plate and
      // stick out beyond it.
      row.add<BoxCollider>()->center = {180, 0, 0};
      row.get<BoxCollider>()->size = {360, 42, 1};
      // The row's collider takes the press, so drags that begin on a row have to be handed on to
      // the panel.
      row.add<DragForwarder>();
      ClickListener::of(row).click = {this, [this](Node* node) { chosen_ = node->name; }};
    }
    // All rows are made at the same place; they spread out only here, once the last one is in the
    // grid.
    grid->layout();
  }

  void input(Node& above) {
    // The rows of the list have children called "Name" as well, which is why the test addresses
    // this one as "More/Name".
    Node& field = kit::node(above, "Name", {-85, 70});
    kit::picture(field, "Plate", "Slot", {0, 0}, {200, 42}, kit::inset);
    field.add<BoxCollider>()->size = {200, 42, 1};
    input_ = field.add<TextInput>();
    // The input writes into this label, which starts 10 inside the plate's left edge at -100.
    input_->label = &kit::label(field, "Text", "", {-90, 0}, kit::textSize, kit::text, Pivot::Left);
    input_->defaultText = "Your name";
  }

  void box(Node& above) {
    Node& made = kit::node(above, "Sound", {65, 70});
    kit::picture(made, "Plate", "Slot", {0, 0}, {36, 36}, kit::inset);
    made.add<BoxCollider>()->size = {36, 36, 1};
    check_ = made.add<CheckBox>();
    // The mark is a picture of its own over the plate, handed to the check box to show its state.
    check_->mark = &kit::picture(made, "Mark", "Check", {0, 0}, {30, 30}, kit::filled);
    check_->mark->color = kit::filled;
    // The caption hangs beside the box and not below it in the tree, and it lies outside the
    // collider: only the box itself takes clicks.
    kit::label(above, "SoundText", "Sound", {95, 70}, kit::textSize, kit::text, Pivot::Left);
  }

  // The sword lies in the first slot and stays where it is dropped.
  void slots(Node& above) {
    for (int i = 0; i < 4; ++i) {
      // The centres are at -135, -45, 45 and 135; slots of 76 leave gaps of 14 between them.
      Node& slot = kit::node(above, fmt::format("Slot{}", i), {-135 + 90.0f * float(i), -35});
      kit::picture(slot, "Plate", "Slot", {0, 0}, {76, 76}, kit::inset);
      slot.add<BoxCollider>()->size = {76, 76, 1};
      // Runs on the slot that something is dropped on and makes the dropped node its child, so a
      // node's parent tells which slot it lies in.
      ClickListener::of(slot).drop = {
          this, [](Node* node, Node* dropped) { dropped->parent(node, false); }};
    }
    sword_ = &kit::node(*above.find("Slot0"), "Sword", {});
    // Nearer to the eye than the slot, whose collider covers the same spot, so that a press finds
    // the sword first.
    sword_->localPosition({0, 0, -1});
    standInPicture(*sword_, "IconSword", 60);
    sword_->add<BoxCollider>()->size = {60, 60, 1};
    ClickListener::of(*sword_);
  }

  static void standInPicture(Node& above, const std::string& name, float size) {
    // An image's size is its node's scale. On a child of its own it leaves the sword's scale at 1,
    // and the collider of 60 keeps its size.
    auto* const image = Node::create("Picture", &above)->add<Image>();
    image->picture(name);
    image->size({size, size});
  }

  Ref<Node> root_, sword_;
  Ref<Walker> walker_;
  Ref<TextInput> input_;
  Ref<CheckBox> check_;
  // The name of the row clicked last, empty until then.
  std::string chosen_;
};

TEST_F(ShowcaseTest, EverythingAnswersWhileAUnitWalksBehindIt) {
  Driver::wait(0.5f);
  // Read before any input, so the comparison at the end covers all the clicking and typing in
  // between.
  const float walked = walker_->distance();
  Driver::click("Player 2");
  EXPECT_EQ(chosen_, "Row002");
  Driver::drag(Vec2{300, 200}, Vec2{300, 600});  // the list moves up
  // The row still exists, but it has been scrolled out of the panel's clip rectangle.
  EXPECT_FALSE(Driver::sees("Player 2"));
  Driver::click("More/Name");
  Driver::type("Юлия 朱");
  EXPECT_EQ(input_->text(), "Юлия 朱");
  Driver::click("Sound");
  EXPECT_TRUE(check_->checked());
  Driver::drag("Sword", "Slot2");
  EXPECT_EQ(sword_->parent()->name, "Slot2");
  Driver::wait(0.5f);
  // The wait alone is worth 0.5 * 1.5 = 0.75 cells, so 0.5 leaves room for a step that falls
  // outside it.
  EXPECT_GT(walker_->distance(), walked + 0.5f);
  // Without the variable no picture is written and the test ends here.
  if (const char* file = std::getenv("SHOWCASE")) {
    EXPECT_TRUE(Display::savePicture(file));
  }
}

}  // namespace
