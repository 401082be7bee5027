/*
 * Opens a list of items at a field when it is pressed, and keeps the one that is chosen. OnClick()
 * builds the list beside the field's node, with a wide collider that closes it and a scroll panel
 * of rows; a press on a row leads to choose(), which closes the list, stores the item and tells
 * the listeners. list_ stands for the open list and keeps a second one from being opened.
 */
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/TextInput.h"
#include "engine/widgets/UiRoot.h"

DESCRIBE(PopupList, Component) {
  PARTS(items, label, atlas, font, atlasName, change, selection_);
  PROPERTIES(selection, index);
  HANDLERS(OnClick);
}

namespace {

constexpr int mostRows = 8;   // farther ones are scrolled to
constexpr float front = -50;  // before the screen that it belongs to

}  // namespace

void PopupList::selection(const std::string& item) {
  // An item that is not in the list clears the selection. Listeners are not told here, but in
  // choose().
  selection_ = std::ranges::count(items, item) > 0 ? item : "";
  if (label) label->key(selection_);
}

int PopupList::index() const {
  const auto place = std::ranges::find(items, selection_);
  return place == items.end() ? -1 : static_cast<int>(place - items.begin());
}

void PopupList::index(int i) {
  selection(i >= 0 && i < static_cast<int>(items.size()) ? items[static_cast<std::size_t>(i)] : "");
}

void PopupList::onStart() {
  // Drops a stored item that the list does not have and writes the label; with no selection the
  // label keeps its text.
  if (!selection_.empty()) selection(selection_);
}

void PopupList::onDisable() {
  if (list_) list_->destroy();
}

void PopupList::OnClick() {
  const auto* field = get<BoxCollider>();
  if (!running() || list_ || !field || items.empty()) return;
  const Vec3 scale = node().localScale();
  // The list hangs on the parent, so the field's own scale has to be worked in.
  const Vec3 size = Vec3::scaled(field->size, scale);
  const Vec3 place = node().localPosition() + Vec3::scaled(field->center, scale);

  const int count = static_cast<int>(items.size());
  // With 12 items of height 30 the window is 240 high.
  const Vec2 window{size.x, size.y * static_cast<float>(std::min(count, mostRows))};

  list_ = Node::create("Items", node().parent());
  // The lower left corner of the field; the rows run down from there.
  list_->localPosition({place.x - size.x / 2, place.y - size.y / 2, front});
  if (const auto* screen = node().nearestAbove<UiRoot>()) {
    // Above the field where there is no room below it.
    const float top = screen->node().toLocal(list_->position()).y;
    // On a screen 720 high, a field of 30 at -300 ends at -315, and 240 more would pass -360. The
    // list then starts at -45, so that it ends on the field's upper edge at -285.
    if (top - window.y < -screen->size().y / 2)
      list_->localPosition({place.x - size.x / 2, place.y + size.y / 2 + window.y, front});
  }
  // Whatever is pressed beside the rows only closes them.
  list_->add<BoxCollider>()->size = {4096, 4096, 0};
  ClickListener::of(*list_).click = {this, [this](Node*) { list_->destroy(); }};

  Node* const rows = Node::create("Rows", list_);
  // A step nearer than the collider that closes the list, so the rows get their presses first.
  rows->localPosition({0, 0, -1});
  auto* const panel = rows->add<ScrollPanel>();
  panel->clipSize = window;
  panel->clipCenter = {window.x / 2, -window.y / 2};
  for (int i = 0; i < count; ++i) addRow(*rows, i, size.xy());
  list_->setLayer(node().layer);
}

void PopupList::addRow(Node& list, int i, Vec2 size) {
  const std::string& item = items[static_cast<std::size_t>(i)];
  Node* const row = Node::create(item, &list);
  row->localPosition({size.x / 2, -size.y * (static_cast<float>(i) + 0.5f)});
  row->add<BoxCollider>()->size = size;
  row->add<DragForwarder>();
  // Copies the item, so the row keeps its text even if items changes while the list is open.
  ClickListener::of(*row).click = {this, [this, item](Node*) { choose(item); }};

  auto* const back = Node::create("Back", row)->add<Image>();
  back->mode = Image::Mode::Sliced;
  back->atlas = atlas;
  back->picture("RowBg");
  back->size(size);
  auto* const caption = Node::create("Caption", row)->add<Label>();
  caption->key(item);
  caption->depth = 1;
  caption->font = font;
  // Without a label the caption keeps its own color and letter size. A font of the list goes
  // before that of the label.
  if (!label) return;
  if (!font) caption->font = label->font;
  caption->color = label->color;
  caption->letterSize(label->letterSize());
}

void PopupList::choose(const std::string& item) {
  list_->destroy();
  // Choosing the same item again just closes the list.
  if (item == selection_) return;
  selection(item);
  // A copy, so both calls below tell the same item even if a listener changes the selection.
  const std::string told = selection_;
  change.call(told);
  changed(told);
}
