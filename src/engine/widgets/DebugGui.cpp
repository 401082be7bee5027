/*
 * Controls act at once and put off only their drawing: a button, say, takes its place from the
 * innermost layout, checks the pointer there and adds functions to a list that draw() plays back.
 * All controls share one Gui. Its stack of layouts holds the next free place and the windows that
 * clip, so a control needs a panel around it. The first panel of a frame empties the list and
 * reads the pointer anew; which control is held and which is written in stays from frame to frame.
 */
#include "engine/widgets/DebugGui.h"

#include "engine/draw/Canvas.h"
#include "engine/draw/Font.h"
#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/TextInput.h"
#include "engine/widgets/UiCamera.h"

namespace {

constexpr float letterSize = 16, lineHeight = 20, padding = 4, wheelStep = 40;
constexpr Color paper{0.1f, 0.1f, 0.1f, 0.85f}, field{0.2f, 0.2f, 0.25f, 0.9f},
    raised{0.35f, 0.35f, 0.45f, 0.95f}, lit{0.25f, 0.45f, 0.7f, 0.95f};

// Controls that stand below or, in a row, beside one another.
struct Layout {
  Vec2 next;
  bool row = false;
  std::optional<Rect> window = std::nullopt;  // nothing is seen or hit outside
  Rect taken{next.x, next.y, 0, 0};

  void add(Rect place) {
    taken.width = std::max(taken.width, place.right() - taken.x);
    // Here y grows downwards, so top() is the lower edge on the screen. In a layout that began at
    // 0, a control at y 24 and 24 high makes taken 48 high and sends the next one to y 52.
    taken.height = std::max(taken.height, place.top() - taken.y);
    if (row) {
      next.x = place.right() + padding;
    } else {
      next.y = place.top() + padding;
    }
  }
};

// A control is known by its panel and its number among the panel's controls.
struct Control {
  // Compared and tested for null, but not followed. As numbers come from the order of calls, the
  // calls before a held control have to stay the same until the release.
  const Component* panel = nullptr;
  int number = 0;
  bool operator==(const Control&) const = default;
};

struct Gui {
  double time = -1;  // real time of the frame that was written down
  std::vector<std::function<void(Canvas&)>> drawing;
  std::vector<Layout> layouts;
  std::optional<Rect> place;  // of the next control
  Control last, held, writing;
  Vec2 pointer, movement;

  void beginFrame();
  Rect add(Vec2 size);
  // Runs the content in a layout of its own and gives the place that it took.
  Rect run(Layout layout, const DebugGui::Content& content);
  bool pressed(Control control, Rect at);
  bool clicked(Control control, Rect at);
  void write(Control field);
  void box(Rect at, Color color);
  void text(Vec2 at, const std::string& line, Color ink = Color::white());

 private:
  bool under(Rect at) const;
  bool seen(Rect at) const;
};
Static<Gui> gui_;

void Gui::beginFrame() {
  // Each panel calls this, and the first one of a frame gets past. That rests on the clock giving
  // one and the same time throughout a frame.
  if (time == Clock::realNow()) return;
  time = Clock::realNow();
  drawing.clear();
  const Vec2 now{Input::pointer().x, Input::screenSize().y - Input::pointer().y};
  movement = now - pointer;
  pointer = now;
  if (!Input::pressed()) return;
  // A press lets go of both before the controls run; the one under the pointer takes them back
  // later in the frame. A press beside all fields thus ends the writing.
  held = {};
  if (writing.panel) write({});
}

// Gives the typed letters to a field, or back to the widgets.
void Gui::write(Control field) {
  writing = field;
  const Node* selected = UiCamera::selected();
  Input::typing(field.panel || (selected && selected->get<TextInput>()));
}

Rect Gui::add(Vec2 size) {
  // A place from at() serves one control and leaves the layout as it was: next and taken stay, and
  // the size asked for is dropped.
  if (place) return *std::exchange(place, std::nullopt);
  Layout& layout = layouts.back();
  const Rect taken{layout.next.x, layout.next.y, size.x, size.y};
  layout.add(taken);
  return taken;
}

Rect Gui::run(Layout layout, const DebugGui::Content& content) {
  struct Area {  // closes itself also when the content fails
    Gui& gui;
    ~Area() {
      if (gui.layouts.back().window) gui.drawing.emplace_back([](Canvas& to) { to.popClip(); });
      gui.layouts.pop_back();
    }
  };
  layouts.push_back(layout);
  const Area area{*this};
  if (layout.window)
    drawing.emplace_back([window = *layout.window](Canvas& to) { to.pushClip(window); });
  content();
  return layouts.back().taken;
}

bool Gui::under(Rect at) const {
  return at.contains(pointer) && std::ranges::all_of(layouts, [this](const Layout& layout) {
           return !layout.window || layout.window->contains(pointer);
         });
}
// Only heights count, since text() passes a width of 0; what sticks out sideways is left to the
// clip. With a window from y 100 to 200, a line at 190 is kept and one at 200 dropped.
bool Gui::seen(Rect at) const {
  return std::ranges::all_of(layouts, [at](const Layout& layout) {
    return !layout.window || (at.y < layout.window->top() && at.top() > layout.window->y);
  });
}
bool Gui::pressed(Control control, Rect at) {
  if (!under(at)) return false;
  Input::overWidget(true);  // not a press on what lies below
  if (!Input::pressed()) return false;
  held = control;
  return true;
}
bool Gui::clicked(Control control, Rect at) {
  // Comes first so that a press and its release in one frame still make a click. After the
  // release, held stays until the next press.
  pressed(control, at);
  return Input::released() && held == control && under(at);
}

void Gui::box(Rect at, Color color) {
  // Asked now, as the layouts are gone by the time the list is drawn.
  if (!seen(at)) return;
  drawing.emplace_back([at, color](Canvas& to) {
    to.quad(nullptr, {},
            {{{at.x, at.y}, {at.right(), at.y}, {at.right(), at.top()}, {at.x, at.top()}}}, color);
  });
}

void Gui::text(Vec2 at, const std::string& line, Color ink) {
  if (!seen({at.x, at.y, 0, lineHeight})) return;
  drawing.emplace_back([=](Canvas& to) {
    const Ref<Font> font = Font::standard();
    Vec2 pen{at.x, at.y + font->ascent() * letterSize};
    for (const char32_t letter : text::characters(line)) {
      font->draw(to, letter, pen, letterSize, ink);
      pen.x += font->advance(letter) * letterSize;
    }
  });
}

Vec2 sizeOf(const std::vector<std::string>& lines) {
  const Ref<Font> font = Font::standard();
  float widest = 0;
  for (const std::string& line : lines) {
    float width = 0;
    for (const char32_t letter : text::characters(line)) width += font->advance(letter);
    widest = std::max(widest, width);
  }
  return {widest * letterSize + padding * 2,
          lineHeight * static_cast<float>(lines.size()) + padding};
}

// A box with text in it, as large as the text where no size is given.
Rect textBox(const std::string& text, Vec2 size, Color color, Color ink = Color::white()) {
  const std::vector<std::string> lines = text::split(text, '\n');
  const Vec2 own = sizeOf(lines);
  const Rect at = gui_->add({size.x > 0 ? size.x : own.x, size.y > 0 ? size.y : own.y});
  if (color.a > 0) gui_->box(at, color);
  Vec2 start{at.x + padding, at.y + padding};
  for (const std::string& line : lines) {
    gui_->text(start, line, ink);
    start.y += lineHeight;
  }
  return at;
}

Control nextControl() {
  ++gui_->last.number;
  return gui_->last;
}

std::string edited(std::string text, Vec2 size, bool oneLine) {
  const Control control = nextControl();
  // Read before the press is handled. As beginFrame() has already cleared the writer on a press, a
  // field is lit and takes letters from the next frame on.
  const bool writing = gui_->writing == control;
  const Rect at = textBox(text + (writing ? "|" : ""), size, writing ? lit : field);
  if (gui_->pressed(control, at)) gui_->write(control);
  if (!writing) return text;
  for (const char32_t letter : text::characters(Input::typedText())) {
    if (letter != '\n' || !oneLine) text = TextInput::edited(std::move(text), letter);
  }
  return text;
}

}  // namespace

void DebugGui::panel(const Component& owner, const Content& content) {
  gui_->beginFrame();
  gui_->last = {&owner, 0};
  gui_->place.reset();
  gui_->run({}, content);
}

void DebugGui::row(const Content& content) {
  Layout& outer = gui_->layouts.back();
  const Rect taken = gui_->run({outer.next, true}, content);
  // Fetched anew: run() has pushed a layout, which may have moved the vector's elements and left
  // outer dangling.
  gui_->layouts.back().add(taken);
}

void DebugGui::window(int id, Rect& place, const std::string& title, const Content& content) {
  // Titles count below zero, id 0 being -1, while other controls begin at 1. An id must not be
  // negative: -2 would give 1 too.
  const Control bar{gui_->last.panel, -1 - id};
  const float height = lineHeight + padding;
  gui_->pressed(bar, {place.x, place.y, place.width, height});
  // The frame of the press is left out, for its movement was made before the title was held.
  if (gui_->held == bar && Input::held() && !Input::pressed()) {
    place.x += gui_->movement.x;
    place.y += gui_->movement.y;
  }
  if (place.contains(gui_->pointer)) Input::overWidget(true);  // not a press on what lies below
  gui_->box(place, paper);
  gui_->box({place.x, place.y, place.width, height}, raised);
  gui_->text({place.x + padding, place.y + padding}, title);
  gui_->run({{place.x + padding, place.y + height + padding}, false, place}, content);
}

void DebugGui::scrollArea(Vec2& position, Vec2 size, const Content& content) {
  const Rect at = gui_->add(size);
  gui_->box(at, field);
  const Rect taken = gui_->run({Vec2{at.x, at.y} - position, false, at}, content);
  if (at.contains(gui_->pointer)) position.y -= Input::wheel() * wheelStep;
  // taken is measured from the shifted start, so it doesn't depend on the scrolling: content 500
  // high in an area of 200 allows 0 to 300. The content was placed with the old position; a turn
  // of the wheel shows in the next frame.
  position.y = num::clamp(position.y, 0.0f, std::max(taken.height - at.height, 0.0f));
}

void DebugGui::space(float pixels) {
  Layout& layout = gui_->layouts.back();
  (layout.row ? layout.next.x : layout.next.y) += pixels;
}
void DebugGui::at(Rect place) { gui_->place = place; }

void DebugGui::label(const std::string& text, Color ink) { textBox(text, {}, Color::clear(), ink); }

bool DebugGui::button(const std::string& caption, Vec2 size) {
  return gui_->clicked(nextControl(), textBox(caption, size, raised));
}

bool DebugGui::toggle(bool on, const std::string& caption) {
  return on != gui_->clicked(nextControl(), textBox((on ? "[x] " : "[  ] ") + caption, {}, field));
}

std::string DebugGui::textField(const std::string& text, float width) {
  return edited(text, {width, lineHeight + padding}, true);
}
std::string DebugGui::textArea(const std::string& text, Vec2 size) {
  return edited(text, size, false);
}

void DebugGui::draw(Canvas& canvas) {
  // Without a panel in this frame the list is still that of an older one.
  if (gui_->time != Clock::realNow()) return;
  for (const auto& piece : gui_->drawing) piece(canvas);
}
