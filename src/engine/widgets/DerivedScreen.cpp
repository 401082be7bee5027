/*
 * Builds a whole screen from a described class in two steps. The constructor lets a Section
 * collect the pieces, takes out title and close button, divides the rest into a fixed top, a body
 * and a foot, and seeks a width, so that the heights are known before a node is made. make() then
 * goes down from the upper edge by these same heights. The three spans point into the section's
 * vector, so pieces may be neither added nor taken once they are divided.
 */
#include "engine/camera/Collider.h"
#include "engine/widgets/DerivedSection.h"
#include "engine/widgets/DerivedTemplate.h"
#include "engine/widgets/Kit.h"
#include "engine/widgets/Widgets.h"

namespace derived {

namespace {

constexpr float padding = 20, titleHeight = 56;
constexpr float tallest = 612;      // of a frame, on a screen 640 high
constexpr float mostButtons = 120;  // height at the foot
constexpr float widths[] = {400, 580, 780};

bool reads(const Piece& piece, std::string_view caption) {
  return !piece.fixed && text::equalsIgnoringCase(piece.caption, caption);
}

// From top to bottom: title, what code finds by path, what scrolls when there is too much, buttons.
class Screen {
 public:
  Screen(const Type& type, const ValueMap& refinement);
  void make(Node& node);

 private:
  void divide(bool withFoot);
  void fitWidth();
  void arrange(float width);
  void growGrid();
  float height() const;
  Node& makeFrame(Node& node) const;
  void makeHeading(Node& node) const;
  Node& makeScroll(Node& node, Node& frame, float top) const;

  const Type& type_;
  Section section_;
  std::optional<Piece> title_, close_;
  std::span<Piece> fixed_, body_, buttons_;
  float width_ = 0, fixedHeight_ = 0, bodyHeight_ = 0, buttonsHeight_ = 0;
  Vec2 size_;       // of the frame
  float seen_ = 0;  // height of the body that is seen at once
};

Screen::Screen(const Type& type, const ValueMap& refinement)
    : type_(type), section_(type, refinement) {
  title_ = section_.take([](const Piece& piece) {
    return reads(piece, "Title") && (piece.look == Look::Value || piece.look == Look::Text);
  });
  close_ = section_.take(
      [](const Piece& piece) { return reads(piece, "Close") && piece.look == Look::Button; });

  divide(true);
  fitWidth();
  // The foot's height is known only after a first fit. Without a foot buttonsHeight_ becomes 0 and
  // the other parts grow, so the width is sought again.
  if (buttonsHeight_ > mostButtons) {
    divide(false);
    fitWidth();
  }
  growGrid();
  const float surplus = std::max(height() - tallest, 0.0f);
  // The body alone gives way. With a height of 700 the surplus is 88, so a body of 400 shows 312
  // and the frame is 612 high.
  seen_ = std::max(bodyHeight_ - surplus, 0.0f);
  size_ = {width_ + 2 * padding, height() - surplus};
}

// Buttons stand at the foot, or scroll with the rest when there are many.
void Screen::divide(bool withFoot) {
  std::vector<Piece>& pieces = section_.pieces;
  // Bare and Inside come after Button, so they go along to the foot, where they take no room. A
  // fixed button goes there too and joins the top only when there is no foot.
  const auto isFoot = [&](const Piece& piece) { return withFoot && piece.look >= Look::Button; };
  const auto isTop = [&](const Piece& piece) { return piece.fixed && !isFoot(piece); };
  // What stable_partition returns begins at the border of the two groups. It has to be the stable
  // one, because rows are filled in the order of looks.
  const auto body = std::ranges::stable_partition(pieces, isTop).begin();
  const auto foot = std::ranges::stable_partition(body, pieces.end(), std::not_fn(isFoot)).begin();
  fixed_ = {pieces.begin(), body};
  body_ = {body, foot};
  buttons_ = {foot, pieces.end()};
}

void Screen::fitWidth() {
  for (const float width : widths) {
    arrange(width);
    // The first width that exceeds the height wins; if none does, the pieces stay arranged for the
    // last.
    if (height() < width) break;
  }
}

void Screen::arrange(float width) {
  width_ = width;
  fixedHeight_ = section_.arrange(fixed_, width);
  bodyHeight_ = section_.arrange(body_, width);
  buttonsHeight_ = section_.arrange(buttons_, width);
}

float Screen::height() const {
  float sum = titleHeight + padding;
  // An empty part takes no padding, and make() skips it in the same way. A body of 200 and buttons
  // of 40 give 76 + 220 + 60 = 356.
  for (const float part : {fixedHeight_, bodyHeight_, buttonsHeight_})
    sum += part > 0 ? part + padding : 0;
  return sum;
}

// A grid that is alone gets the room that is left, in whole lines.
void Screen::growGrid() {
  const auto isGrid = [](const Piece& piece) { return piece.look == Look::Grid && piece.flows(); };
  const auto grid = std::ranges::find_if(body_, isGrid);
  if (std::ranges::count_if(body_, isGrid) != 1 || grid->wish) return;
  // One card and the gap below it. Without a card to measure that is 142, so a height of 300
  // leaves room for two lines and the grid grows by 284.
  const float line = grid->size.y - grid->heading() - gap;
  const float lines = std::floor((tallest - height()) / line);
  if (lines < 1) return;
  // As a wish, the size survives arrange(), which measures the pieces again.
  grid->wish = grid->size + Vec2{0, lines * line};
  arrange(width_);
}

void Screen::make(Node& node) {
  Node& frame = makeFrame(node);
  Component& component = section_.begin(node);
  makeHeading(node);
  const float left = -width_ / 2;
  float top = size_.y / 2 - titleHeight - padding;
  section_.make(fixed_, {left, top}, node);
  if (fixedHeight_ > 0) top -= fixedHeight_ + padding;
  section_.make(body_, {left, top}, seen_ < bodyHeight_ ? makeScroll(node, frame, top) : node);
  // By what is seen, not by the whole body, or the buttons would fall out of the frame.
  if (bodyHeight_ > 0) top -= seen_ + padding;
  section_.make(buttons_, {left, top}, node);
  DerivedTemplate::bindParts(component);
}

// The cover keeps touches from what lies behind the screen.
Node& Screen::makeFrame(Node& node) const {
  const Color dark = Color::black().withAlpha(0.55f);
  kit::picture(node, "Cover", "Flat", {}, {9999, 9999}, dark).node().add<BoxCollider>();
  kit::picture(node, "Shadow", "Shadow", {0, -6}, size_ + Vec2{44, 44}, dark);
  Node& frame = kit::picture(node, "Frame", "Frame", {}, size_, kit::frame).node();
  frame.add<BoxCollider>();
  return frame;
}

void Screen::makeHeading(Node& node) const {
  const float top = size_.y / 2;
  Label& title =
      kit::label(node, title_ ? title_->name : "Title", DerivedTemplate::caption(type_.name),
                 {0, top - titleHeight / 2 - 2}, kit::titleSize, kit::gold);
  title.lineWidth = width_ - 80;
  title.lineLimit = 1;
  kit::picture(node, "Line", "Flat", {0, top - titleHeight}, {width_, 2}, kit::raised);
  if (!close_) return;
  Node& button = kit::node(node, close_->name, {size_.x / 2 - 32, top - 31});
  kit::makeButton(button, "", {38, 38}, kit::raised);
  kit::picture(button, "Cross", "Cross", {0, 1}, {22, 22}, kit::text);
  button.getOrAdd<Button>()->click = {section_.component(), close_->handler};
}

Node& Screen::makeScroll(Node& node, Node& frame, float top) const {
  Node& scroll = kit::node(node, "Scroll", {});
  auto* const panel = scroll.add<ScrollPanel>();
  // top is the upper edge of the body, so the middle is half of seen_ below it. The clip goes 10
  // beyond the body on each side.
  panel->clipCenter = {0, top - seen_ / 2};
  panel->clipSize = {width_ + padding, seen_ + padding};
  panel->softness = {0, padding / 2};
  frame.add<DragForwarder>()->target = panel;
  return scroll;
}

}  // namespace

void buildScreen(Node& node, const Type& type, const ValueMap& refinement) {
  Screen(type, refinement).make(node);
}

}  // namespace derived
