// Plays as a player does: sees what is on the screen, clicks, drags, types and waits. For tests and
// tools. Time goes on by frames of 1/30 s while it acts.
//
// Things are called by the text on them ("Attack"), by their name or by their path in the scene
// ("BuildUI/TR/btnShop"). Each is awaited: a server may have to answer first, or a window to open.
// What cannot be reached for 10 s, because it is missing, hidden, cut off or covered, raises an
// error that says why. A click also waits until it counts.
#pragma once

class Node;

class Driver {
 public:
  static void click(const std::string& what);
  static void click(Vec2 screen);
  static void hold(const std::string& what, float seconds);
  static void hold(Vec2 screen, float seconds);
  static void drag(const std::string& what, const std::string& onto);
  static void drag(Vec2 from, Vec2 to);  // pixels from the bottom left
  // Letters for the input that was clicked; "\n" submits.
  static void type(const std::string& letters);
  static void wait(float seconds);
  static void waitFor(const std::string& what, float longest = 10);  // until it can be clicked

  static bool sees(const std::string& what);
  static Node* find(const std::string& what);    // none when it cannot be clicked
  static Vec2 placeOf(const std::string& what);  // where a click reaches it
  struct Choice {
    std::string texts;  // on it, with commas between them
    std::string path;
    Vec2 place;  // where a click reaches it
  };
  static std::vector<Choice> choices();  // everything that can be clicked
  static std::string screen();           // the same for people, a line each
  static void savePicture(const std::string& file);
};
