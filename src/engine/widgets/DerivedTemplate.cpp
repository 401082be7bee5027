#include "engine/widgets/DerivedTemplate.h"

#include "engine/camera/Collider.h"
#include "engine/store/Files.h"
#include "engine/store/Json.h"
#include "engine/widgets/DerivedSection.h"
#include "engine/widgets/Kit.h"
#include "engine/widgets/Widgets.h"

// Names

namespace {

// "txtLeftTime2" -> txt, Left, Time, 2; "SNSLogin" -> SNS, Login.
std::vector<std::string> wordsOf(std::string_view name) {
  const auto kind = [](char c) {
    return std::isupper(static_cast<unsigned char>(c))   ? 'A'
           : std::islower(static_cast<unsigned char>(c)) ? 'a'
           : std::isdigit(static_cast<unsigned char>(c)) ? '0'
                                                         : ' ';
  };
  std::vector<std::string> words(1);
  for (std::size_t i = 0; i < name.size(); ++i) {
    const char now = kind(name[i]), before = i > 0 ? kind(name[i - 1]) : now;
    const bool wordStarts = now != before && !(before == 'A' && now == 'a');
    const bool lastCapital =
        now == 'A' && before == 'A' && i + 1 < name.size() && kind(name[i + 1]) == 'a';
    if ((wordStarts || lastCapital) && !words.back().empty()) words.emplace_back();
    if (now != ' ') words.back() += name[i];
  }
  if (words.back().empty()) words.pop_back();
  return words;
}

// What to write for a word of a name; the empty text drops it.
struct Wording {
  Dictionary<std::string, std::string> words;
  Wording() {
    const std::string file = Files::application() + "/captions.json";
    const std::optional<std::string> text = Files::read(file);
    if (!text) return;
    guarded("reading the wording of captions",
            [&] { words = json::read(*text, file).as<decltype(words)>(); });
  }
};
Static<Wording> wording_;

}  // namespace

std::string DerivedTemplate::caption(std::string_view name) {
  const std::vector<std::string> words = wordsOf(name.substr(name.find_last_of("/.") + 1));
  std::string caption;
  for (const std::string& word : words) {
    const std::string* known = wording_->words.find(word);
    std::string written = known ? *known : word;
    if (written.empty()) continue;
    const std::string rest = written.substr(1);
    if (!caption.empty() && text::lower(rest) == rest) written = text::lower(written);  // no "VIP"
    caption += (caption.empty() ? "" : " ") + written;
  }
  if (caption.empty() && !words.empty()) caption = words.back();
  return text::upper(caption.substr(0, 1)) +
         caption.substr(std::min<std::size_t>(1, caption.size()));
}

// References

namespace {

// A part may be held by a node below, such as the plate of a button.
bool bind(const ValueType& type, void* variable, const Node* found) {
  const Type* wanted = Type::find(type.name);
  if (!found || !wanted) return false;
  if (wanted->is(typeOf<Node>())) return instanceOf(const_cast<Node*>(found)).to(type, variable);
  for (Component* one : found->allBelow<Component>(true)) {
    if (one->type().is(*wanted)) return instanceOf(one).to(type, variable);
  }
  return false;
}

}  // namespace

void DerivedTemplate::bindParts(Component& component) {
  void* const object = dynamic_cast<void*>(&component);
  for (const Field& field : component.type().fields) {
    const ValueType& type = *field.type;
    const std::string& path = field.path.empty() ? field.name : field.path;
    if (field.address) continue;
    if (type.kind == Kind::Ref) {
      if (!type.get(field.in(object)))
        bind(type, field.in(object), component.node().findBelow(path));
    } else if ((type.kind == Kind::List || type.kind == Kind::Array) &&
               type.element->kind == Kind::Ref && type.count(field.in(object)) == 0) {
      std::vector<Node*> found;
      while (Node* next = component.node().findBelow(path + std::to_string(found.size() + 1)))
        found.push_back(next);
      type.resize(field.in(object), static_cast<int>(found.size()));
      for (int i = 0; i < static_cast<int>(found.size()); ++i)
        bind(*type.element, type.at(field.in(object), i), found[i]);
    }
  }
}

// Screens

namespace {

using derived::Look;
using derived::Piece;
using derived::Section;
using Pieces = std::span<Piece>;

constexpr float padding = 20, titleHeight = 56;
constexpr float tallest = 612;  // of a frame, on a screen 640 high
constexpr float widths[] = {400, 580, 780};

// From top to bottom: what code finds by path, what scrolls when there is too much, and buttons.
struct Window {
  Pieces fixed, body, buttons;
  float width = 0, fixedHeight = 0, bodyHeight = 0, buttonsHeight = 0;

  explicit Window(Section& screen) {
    const auto bodyStart = std::ranges::stable_partition(screen.pieces, [](const Piece& piece) {
      return piece.fixed() && piece.look < Look::Button;
    });
    const auto buttonStart = std::ranges::stable_partition(
        bodyStart, [](const Piece& piece) { return piece.look < Look::Button; });
    fixed = {screen.pieces.begin(), bodyStart.begin()};
    body = {bodyStart.begin(), buttonStart.begin()};
    buttons = {buttonStart.begin(), screen.pieces.end()};
  }

  void arrange(const Section& screen, float inner) {
    width = inner;
    fixedHeight = screen.arrange(fixed, inner);
    bodyHeight = screen.arrange(body, inner);
    buttonsHeight = screen.arrange(buttons, inner);
  }
  // A grid that is alone gets the room that is left, in whole lines.
  void growGrid(const Section& screen) {
    const auto isGrid = [](const Piece& piece) {
      return piece.look == Look::Grid && piece.flows();
    };
    const auto grid = std::ranges::find_if(body, isGrid);
    if (std::ranges::count_if(body, isGrid) != 1 || grid->wish) return;
    const float line = grid->size.y - derived::gap;
    const float lines = std::floor((tallest - height()) / line);
    if (lines < 1) return;
    grid->wish = grid->size + Vec2{0, lines * line};
    arrange(screen, width);
  }
  float height() const {
    float sum = titleHeight + padding;
    for (const float part : {fixedHeight, bodyHeight, buttonsHeight})
      sum += part > 0 ? part + padding : 0;
    return sum;
  }
};

bool reads(const Piece& piece, std::string_view caption) {
  return text::equalsIgnoringCase(piece.caption, caption);
}

}  // namespace

void DerivedTemplate::build(Node& node, const Type& type, const ValueMap& refinement) {
  Section screen(type, refinement);
  const auto title = screen.take([](const Piece& piece) {
    return reads(piece, "Title") && !piece.fixed() &&
           (piece.look == Look::Value || piece.look == Look::Text);
  });
  const auto close = screen.take([](const Piece& piece) {
    return reads(piece, "Close") && !piece.fixed() && piece.look == Look::Button;
  });

  Window window(screen);
  for (const float width : widths) {
    window.arrange(screen, width);
    if (window.height() < width) break;
  }
  window.growGrid(screen);
  const float surplus = std::max(window.height() - tallest, 0.0f);
  const bool scrolls = surplus > 0 && window.bodyHeight > 0;
  const float seen = std::max(window.bodyHeight - surplus, 0.0f);
  const Vec2 size{window.width + 2 * padding, window.height() - surplus};

  // The cover keeps touches from what lies behind.
  kit::picture(node, "Cover", "Flat", {}, {4096, 2048}, Color::black().withAlpha(0.55f))
      .node()
      .add<BoxCollider>();
  kit::picture(node, "Shadow", "Shadow", {0, -6}, size + Vec2{44, 44},
               Color::black().withAlpha(0.5f));
  Node& frame = kit::picture(node, "Frame", "Frame", {}, size, kit::frame).node();
  frame.add<BoxCollider>();

  Component& component = screen.begin(node);
  float top = size.y / 2;
  Label& heading = kit::label(node, title ? title->name : "Title", caption(type.name),
                              {0, top - titleHeight / 2 - 2}, kit::titleSize, kit::gold);
  heading.lineWidth = window.width - 80;
  heading.lineLimit = 1;
  if (close) {
    Node& button = kit::node(node, close->name, {size.x / 2 - 32, top - 31});
    kit::makeButton(button, "", {38, 38}, kit::raised);
    kit::picture(button, "Cross", "Cross", {0, 1}, {22, 22}, kit::text);
    button.getOrAdd<Button>()->click = {&component, close->handler};
  }
  kit::picture(node, "Line", "Flat", {0, top - titleHeight}, {window.width, 2}, kit::raised);
  top -= titleHeight + padding;

  const float left = -window.width / 2;
  screen.make(window.fixed, {left, top}, node);
  if (window.fixedHeight > 0) top -= window.fixedHeight + padding;
  Node* body = &node;
  if (scrolls) {
    body = &kit::node(node, "Scroll", {});
    auto* const panel = body->add<ScrollPanel>();
    panel->clipCenter = {0, top - seen / 2};
    panel->clipSize = {window.width + padding, seen + padding};
    panel->softness = {0, padding / 2};
    frame.add<DragForwarder>()->target = panel;
  }
  screen.make(window.body, {left, top}, *body);
  if (window.bodyHeight > 0) top -= seen + padding;
  screen.make(window.buttons, {left, top}, node);
  bindParts(component);
}
