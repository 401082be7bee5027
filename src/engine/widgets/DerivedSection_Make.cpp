/*
 * Turns the pieces of a section into nodes with components, pictures and captions. Section::begin
 * adds the component, which Section::make needs for fixed pieces and click handlers; make then
 * draws the plates, finds or creates the node for each piece and hands it to the maker that the
 * table holds for its look. A piece that is itself a section goes through the same two steps
 * inside its node, and its references are bound once its parts exist.
 */
#include "engine/camera/Collider.h"
#include "engine/widgets/DerivedSection.h"
#include "engine/widgets/DerivedTemplate.h"
#include "engine/widgets/Kit.h"
#include "engine/widgets/Widgets.h"

namespace derived {

namespace {

float captionSize(const Piece& piece) { return 0.8f * piece.text; }

// Null when the piece has no type or one that cannot be made. addLabel, makeBar, makeCheck and
// makeGrid use the result at once, so their pieces must have a type that can.
Component* addComponent(const Piece& piece, Node& node) {
  return piece.type && piece.type->canMake() ? node.add(*piece.type) : nullptr;
}

void addCollider(Node& node, Vec2 size) { node.add<BoxCollider>()->size = size; }

// Until code sets a picture, the part shows what its name stands for.
void addPicture(const Piece& piece, Node& node) {
  addComponent(piece, node);
  if (auto* image = node.get<Image>()) image->picture(node.name);
}

void addHeading(const Piece& piece, Node& above, Vec2 topLeft) {
  if (piece.heading() > 0)
    kit::label(above, "Caption", piece.caption, topLeft, captionSize(piece), kit::faint,
               Pivot::TopLeft);
}

void captionAtLeft(const Piece& piece, Node& node) {
  kit::label(node, "Caption", piece.caption, {14 - piece.size.x / 2, 0}, captionSize(piece),
             kit::faint, Pivot::Left);
}

// The room for a field behind its caption: its middle, and its width.
std::pair<float, float> behindCaption(const Piece& piece) {
  // Both ends are measured from the left edge, the result from the middle. A piece 300 wide with a
  // caption of 100 gives from 126 and to 292, so a middle of 59 and a width of 166.
  const float caption = kit::textWidth(piece.caption, captionSize(piece)) + 26;
  const float from = std::max(caption, piece.size.x * 0.4f), to = piece.size.x - 8;
  return {(from + to - piece.size.x) / 2, to - from};
}

// The part is the node itself; what lies behind it stands before it in the tree.
void makePicture(const Section& section, const Piece& piece, Node& node) {
  const float slot = piece.flows() ? 3.8f * piece.text : std::min(piece.size.x, piece.size.y);
  if (piece.flows()) {
    const Vec2 middle = node.localPosition().xy() + Vec2{0, (piece.size.y - slot) / 2};
    Node& above = *node.parent();
    kit::picture(above, "Plate", "Slot", middle, {slot, slot}, kit::inset);
    if (!section.isCard()) {
      Label& caption = kit::label(above, "Caption", piece.caption, middle - Vec2{0, slot / 2 + 11},
                                  0.65f * piece.text, kit::faint);
      caption.lineWidth = piece.size.x;  // a long caption loses its last words
      caption.lineLimit = 1;
    }
    node.localPosition(middle);
    // The plate and the caption were made after this node, so it has to move past them in the
    // order of siblings to lie in front.
    node.siblingIndex(-1);
  }
  if (piece.look == Look::Place) return;
  const float size = piece.flows() ? slot - 12 : slot;
  node.localScale({size, size, 1});
  addPicture(piece, node);
}

Label& addLabel(const Piece& piece, Node& node, Pivot pivot, float width, int lines) {
  auto* const label = static_cast<Label*>(addComponent(piece, node));
  label->letterSize(piece.text);
  label->color = kit::text;
  label->pivot = pivot;
  label->lineWidth = width;
  label->lineLimit = lines;
  label->text("–");
  return *label;
}

// A caption hangs on its text and is hidden with it.
void makeValue(const Section& /*section*/, const Piece& piece, Node& node) {
  if (!piece.flows()) {
    addLabel(piece, node, Pivot::Center, 0, 0);
    return;
  }
  // With a width of 300, text of 20 and a partner, width is 272 and icon 36. The node moves 136 to
  // the right, and the caption, at -236 from there, starts at -100 from the old middle, just past
  // the icon, which ends at -108.
  const float width = piece.size.x - 28, icon = piece.partner ? 1.8f * piece.text : 0;
  const float caption = kit::textWidth(piece.caption, captionSize(piece)) + 12;
  const Vec2 middle = node.localPosition().xy();
  addLabel(piece, node, Pivot::Right, width - icon - caption, 1);
  node.localPosition(middle + Vec2{width / 2, 0});
  kit::label(node, "Caption", piece.caption, {icon - width, 0}, captionSize(piece), kit::faint,
             Pivot::Left);
  if (!piece.partner) return;
  const float size = 1.5f * piece.text;
  const Vec2 start = middle - Vec2{(width - size) / 2 + 2, 0};
  addPicture(*piece.partner, kit::node(*node.parent(), piece.partner->name, start, {size, size}));
}

void makeText(const Section& /*section*/, const Piece& piece, Node& node) {
  const Vec2 corner{14 - piece.size.x / 2, piece.size.y / 2 - 8};
  // The label starts one text height below the corner, so the caption, placed that much above the
  // label, begins in the corner itself.
  node.localPosition(node.localPosition().xy() + corner - Vec2{0, piece.text});
  addLabel(piece, node, Pivot::TopLeft, piece.size.x - 28, 2);
  if (piece.flows()) {
    kit::label(node, "Caption", piece.caption, {0, piece.text}, captionSize(piece), kit::faint,
               Pivot::TopLeft);
  }
}

void makeBar(const Section& /*section*/, const Piece& piece, Node& node) {
  captionAtLeft(piece, node);
  const auto [middle, width] = behindCaption(piece);
  kit::picture(node, "Plate", "Slot", {middle, 0}, {width, piece.text}, kit::raised);
  Image& fill =
      kit::picture(node, "Fill", "Flat", {middle, 0}, {width - 6, piece.text - 6}, kit::filled);
  fill.mode = Image::Mode::Filled;
  static_cast<Slider*>(addComponent(piece, node))->foreground = &fill;
}

void makeCheck(const Section& /*section*/, const Piece& piece, Node& node) {
  // The middle of the box, chosen so that its left edge lies 14 inside the piece: text of 20 and a
  // width of 300 give a size of 28 and a left of -122, so the edge is at -136.
  const float size = 1.4f * piece.text, left = 14 + (size - piece.size.x) / 2;
  kit::picture(node, "Plate", "Slot", {left, 0}, {size, size}, kit::raised);
  Image& mark = kit::picture(node, "Mark", "Check", {left, 0}, {size, size}, kit::gold);
  kit::label(node, "Caption", piece.caption, {left + size, 0}, 0.9f * piece.text, kit::text,
             Pivot::Left);
  static_cast<CheckBox*>(addComponent(piece, node))->mark = &mark;
  addCollider(node, piece.size);
}

// A line to type, or a choice of texts.
void makeInput(const Section& /*section*/, const Piece& piece, Node& node) {
  captionAtLeft(piece, node);
  const auto [middle, width] = behindCaption(piece);
  kit::picture(node, "Plate", "Slot", {middle, 0}, {width, 1.6f * piece.text}, kit::raised);
  Label& text = kit::label(node, "Text", "", {middle - width / 2 + 10, 0}, 0.9f * piece.text,
                           kit::text, Pivot::Left);
  text.lineWidth = width - 20;
  text.lineLimit = 1;
  // Two looks share this maker, so the component found on the node decides below whether the text
  // serves an input or a list.
  addComponent(piece, node);
  addCollider(node, piece.size);
  if (auto* input = node.get<TextInput>()) input->label = &text;
  if (auto* list = node.get<PopupList>()) {
    list->label = &text;
    text.lineWidth -= 24;
    kit::picture(node, "Mark", "Down", {middle + width / 2 - 16, 0}, {16, 16}, kit::faint);
  }
}

// As every part of that class looks, with its own caption.
Node& copy(const Node& model, Node& above, const std::string& name, Vec2 at) {
  // release() gives up the owning pointer, and parent() then hangs the copy in the tree. The
  // position comes last because it counts from the new parent.
  Node* const made = Node::createTemplate(model).release();
  made->name = name;
  made->parent(&above, false);
  made->localPosition(at);
  return *made;
}

void makeSection(const Section& /*section*/, const Piece& piece, Node& node) {
  if (piece.copied) node.active(false);
  // Section::make has already copied this node from the model, so just the caption is written and
  // no second component is added.
  if (piece.model) {
    if (auto* caption = node.find<Label>("Caption")) caption->text(piece.caption);
    return;
  }
  const Vec2 size = piece.size;
  kit::picture(node, "Frame", "Button", {}, size, kit::raised);
  const Vec2 topLeft{gap - size.x / 2, size.y / 2 - gap};
  addHeading(piece, node, topLeft + Vec2{2, 4});
  // The order matters: make hangs fixed pieces on the component's node, and bindParts looks for
  // nodes that make has created.
  Component& component = piece.inner->begin(node);
  piece.inner->make(piece.inner->pieces, topLeft - Vec2{0, piece.heading()}, node);
  DerivedTemplate::bindParts(component);
  if (component.type().function("OnClick", nullptr, 0)) {
    addCollider(node, size);
    node.add<DragForwarder>();
  }
}

// Does nothing when the class has no field of that name, so makeGrid can offer values to grids of
// different classes. The cast yields the start of the whole object, whichever base the reference
// points at.
void setField(Component& component, std::string_view name, const Value& value) {
  const Field* const field = component.type().field(name);
  if (field) field->set(dynamic_cast<void*>(&component), value);
}

// The window through which cards are seen, on a plate that takes the touches between them.
ScrollPanel& makeWindow(Node& plate, Node& window, Vec2 size) {
  ScrollPanel* const panel = window.getOrAdd<ScrollPanel>();
  panel->clipSize = size - Vec2{8, 8};
  addCollider(plate, {1, 1});
  plate.add<DragForwarder>()->target = panel;
  return *panel;
}

// Lies in a window that scrolls: to the right while one line fits into it, else downwards.
void makeGrid(const Section& section, const Piece& piece, Node& node) {
  const Piece* const card = section.copiedCard();
  const Vec2 cell = (card ? card->size : Vec2{110, 130}) + Vec2{gap, gap};
  Component& grid = *addComponent(piece, node);
  setField(grid, "cellWidth", cell.x);
  setField(grid, "cellHeight", cell.y);
  setField(grid, "autoGrid", true);
  const bool listed = scrollsItself(piece);
  if (!listed && (!piece.flows() || piece.fixed)) return;

  Node& above = *node.parent();
  const Vec2 size = piece.size - Vec2{0, piece.heading()};
  // The heading takes its height from the top, so the middle sinks by half of it. With 300 high
  // and a heading of 30, the plate is 270 high and 15 lower, and the heading starts at the old top
  // edge.
  const Vec2 middle = node.localPosition().xy() - Vec2{0, piece.heading() / 2};
  addHeading(piece, above, middle + Vec2{4 - size.x / 2, piece.size.y - size.y / 2});
  Node& plate = kit::picture(above, "Plate", "Slot", middle, size, kit::inset).node();
  if (listed) {
    node.localPosition(middle);
    node.siblingIndex(-1);
    makeWindow(plate, node, size);
    return;
  }
  Node& window = kit::node(above, piece.partner ? piece.partner->name : "Window", middle);
  // Comes before makeWindow, whose getOrAdd then takes a ScrollPanel that the partner brought
  // instead of adding another.
  if (piece.partner) addComponent(*piece.partner, window);
  // Two full rows must fit: with cells 150 high, a window of 300 scrolls downwards and one of 299
  // to the right.
  const bool downwards = size.y >= 2 * cell.y;
  makeWindow(plate, window, size).factor = downwards ? Vec2{0, 1} : Vec2{1, 0};
  if (downwards) {
    const int count = std::max(1, static_cast<int>((size.x - gap) / cell.x));
    for (const char* const name : {"perLine", "maxPerLine"}) setField(grid, name, count);
  }
  node.parent(&window, false);
  const auto* const mark = grid.type().mark<HoldsCards>();
  // A cell includes its gap. With cells of 120, a window of 500 and a gap of 10 the first middle
  // is at -185, so its card, 110 wide, starts at -240, one gap inside the window.
  const float left = mark && mark->centred ? 0 : (cell.x - size.x + gap) / 2;
  node.localPosition({left, (size.y - cell.y - gap) / 2});
}

void makeMarker(const Section& /*section*/, const Piece& piece, Node& node) {
  kit::picture(node, "Plate", "Pill", {}, piece.size, kit::raised);
  kit::label(node, "Caption", piece.caption, {}, captionSize(piece), kit::faint);
}

void makeButton(const Section& section, const Piece& piece, Node& node) {
  kit::makeButton(node, piece.caption, piece.size);
  // Comes first so that getOrAdd below finds a Button that the piece itself brought.
  addComponent(piece, node);
  if (!piece.handler.empty()) node.getOrAdd<Button>()->click = {section.component(), piece.handler};
  node.add<DragForwarder>();
}

void makeBare(const Section& /*section*/, const Piece& piece, Node& node) {
  addComponent(piece, node);
  if (piece.copied) node.active(false);
}

// The caption of a button is there already.
void makeInside(const Section& /*section*/, const Piece& /*piece*/, Node& /*node*/) {}

using Maker = void (*)(const Section&, const Piece&, Node&);
// In the order of Look.
constexpr Maker makers[] = {makePicture, makePicture, makeValue, makeBar,     makeCheck,
                            makeInput,   makeInput,   makeText,  makeSection, makeGrid,
                            makeMarker,  makeButton,  makeBare,  makeInside};

}  // namespace

Component& Section::begin(Node& node) {
  component_ = node.add(type_);
  // A card that knows its screen is told which it is.
  for (const Field& field : type_.fields) {
    const Type* wanted =
        field.part && field.type->kind == Kind::Ref ? Type::find(field.type->name) : nullptr;
    if (!wanted || !isPartOfScreen(*wanted)) continue;
    // Walks outwards without stopping at a match, so the outermost fitting section is the one that
    // stays set. Sections above must have begun already, as their component_ is read here.
    for (const Section* above = outer_; above; above = above->outer_) {
      if (above->type_.is(*wanted))
        field.set(dynamic_cast<void*>(component_), instanceOf(above->component_));
    }
  }
  return *component_;
}

void Section::make(std::span<const Piece> all, Vec2 topLeft, Node& body) const {
  makePlates(all, topLeft, body);
  for (const Piece& piece : all) {
    Node* above = piece.fixed ? &component_->node() : &body;
    std::string_view path = piece.name;
    // Each part before a slash names a holder, which is reused or created: "TR/btnShop" and
    // "TR/btnMail" end up under one "TR".
    for (std::size_t slash; (slash = path.find('/')) != path.npos; path.remove_prefix(slash + 1)) {
      const std::string holder(path.substr(0, slash));
      Node* const known = above->find(holder);
      above = known ? known : &kit::node(*above, holder, {});
    }
    const std::string name(path);
    // The label that the button brought takes over the piece's name. The search below then finds
    // it under that name, and no new node is made.
    if (Node* caption = piece.look == Look::Inside ? above->find("Caption") : nullptr)
      caption->name = name;
    Node* const known = piece.look >= Look::Bare ? above->find(name) : nullptr;
    const Vec2 at = piece.flows() ? topLeft + piece.at : Vec2();
    Node& node = known         ? *known
                 : piece.model ? copy(*piece.model, *above, name, at)
                               : kit::node(*above, name, at);
    makers[static_cast<int>(piece.look)](*this, piece, node);
  }
}

// One plate behind each run of fields.
void Section::makePlates(std::span<const Piece> all, Vec2 topLeft, Node& body) const {
  // Fields share one box and texts another, wherever they stand in the list. The range test relies
  // on the order of Look, from Value to Text.
  Bounds fields, texts;
  for (const Piece& piece : all) {
    if (piece.flows() && piece.look >= Look::Value && piece.look <= Look::Text)
      (piece.look == Look::Text ? texts : fields).add(Bounds::around(piece.at, piece.size));
  }
  for (const Bounds& box : {fields, texts}) {
    if (!box.empty)
      kit::picture(body, "Plate", "Slot", topLeft + box.center().xy(), box.size().xy() + Vec2{0, 6},
                   kit::inset);
  }
}

}  // namespace derived
