// Controls for developers, written down anew in each frame and drawn over everything else. A
// component that has some calls, in its frame step:
//
//   DebugGui::panel(*this, [this] {
//     DebugGui::row([this] {
//       DebugGui::label("Name");
//       name_ = DebugGui::textField(name_, 200);
//     });
//     if (DebugGui::button("Go")) go();
//   });
//
// Points are pixels from the top left of the screen. Controls stand below one another, in a row
// beside one another; a size of 0 is their own.
#pragma once

class Canvas;
class Component;

class DebugGui {
 public:
  using Content = std::function<void()>;

  static void panel(const Component& owner, const Content& content);
  static void row(const Content& content);
  // Moves when its title is dragged.
  static void window(int id, Rect& place, const std::string& title, const Content& content);
  static void scrollArea(Vec2& position, Vec2 size, const Content& content);

  static void space(float pixels);
  static void at(Rect place);  // where the next control stands

  static void label(const std::string& text, Color ink = Color::white());
  static bool button(const std::string& caption, Vec2 size = {});  // true when it was clicked
  static bool toggle(bool on, const std::string& caption);         // give the new state
  static std::string textField(const std::string& text, float width = 0);  // give the edited text
  static std::string textArea(const std::string& text, Vec2 size = {});

  // What was written down in this frame; the display calls it last.
  static void draw(Canvas& canvas);
};
