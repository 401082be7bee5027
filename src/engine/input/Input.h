// Pointer and keys of the present frame, from the device or fed by a test. Screen points are pixels
// from the bottom left.
#pragma once

enum class TouchPhase { Began, Moved, Stationary, Ended, Canceled };

struct Touch {
  int finger = 0;
  TouchPhase phase = TouchPhase::Began;
  Vec2 position, movement;  // movement since the last frame
  bool ends() const { return phase == TouchPhase::Ended || phase == TouchPhase::Canceled; }
};

enum class Key { Back, Delete, Enter, Control, C, V, A, B, E, Other };

// What they write among the typed letters.
enum TypedKey : char32_t {
  TypedHome = 1,
  TypedLeft = 2,
  TypedEnd = 5,
  TypedRight = 6,
  TypedDelete = 127
};

class Input {
 public:
  // Mouse.
  static Vec2 pointer();  // outside the screen when there is none
  static bool pressed();  // went down in this frame
  static bool held();
  static bool released();   // came up in this frame
  static bool lost();       // came up because it was taken away, not because the player let go
  static float wheel();     // 0.1 for each notch away from the player
  static void takeWheel();  // a list moves by it: the scene behind does not
  // Whoever asks later in this frame does not hear that this finger, or the mouse (-1), went down.
  static void takePress(int finger);
  static const std::vector<Touch>& touches();
  static Vec2 screenSize();

  // The pointer is over a widget, also while a press that began on one is held.
  static bool overWidget();
  static void overWidget(bool over);

  // Any key or the mouse button.
  static bool anyKey();
  static bool anyKeyPressed();
  // While a text is typed only Control and the keys held with it are told: all others write.
  static bool keyPressed(Key key);
  static bool keyHeld(Key key);
  static bool keyReleased(Key key);
  // Came up, and Control was held with it: a hand lifts both in any order.
  static bool releasedWithControl(Key key);
  // An input takes the typed letters; the host then shows the screen keyboard.
  static bool typing();
  static void typing(bool on);
  // Where the next letter comes, as high as its line: an input method shows beside it what it
  // offers.
  static Rect typingPlace();
  static void typingPlace(Rect place);
  // In this frame; "\b" rubs out, "\n" submits, and the keys below move within the text.
  static const std::string& typedText();
  static std::string clipboard();
  static void clipboard(const std::string& text);

  // The host's side: a window, or a test in place of a device. What is fed shows in the next frame;
  // of a press and its release between two frames each gets a frame of its own.
  static void feedPointer(Vec2 position, bool down);
  static void feedWheel(float amount);
  static void feedTouch(int finger, TouchPhase phase, Vec2 position);
  static void feedKey(Key key, bool down);
  static void feedText(std::string_view utf8);
  static void feedLost();  // pause, focus, a system gesture: every press ends

  static void beginFrame();
};
