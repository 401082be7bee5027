// Whether a click counts when something has come up under the pointer, for all buttons.
//
// The second half of a double click is meant for what the first half has hit. What has come up
// there since doesn't hear it: for a quarter of a second anywhere near, then up to half a second
// only at the very same spot, since people can aim anew by then. The next click counts again.
//
// A question hears nothing in its first quarter of a second, nor while somebody goes on clicking at
// what it has covered, such as a card that trains soldiers.
#pragma once

#include "engine/object/Node.h"

struct ClickRule {
  struct Click {
    std::string hit;  // its name; none for the scene
    Vec2 place;
    bool goesOn = false;   // he had just clicked the same before
    bool isAsked = false;  // a question has come up over it since
    double age = 0;        // seconds since it began
  };
  std::optional<Click> last;  // none when the next one stands alone
  Ref<Node> question;         // that has come last
  double questionAge = 0;

  static constexpr double doubleClickTime = 0.5;  // seconds
  static bool isNear(Vec2 way);                   // so near together people click on

  // Why a press there doesn't count; none when it does. Of the scene, hit is none.
  const char* objection(Vec2 place, const Node* hit) const;
  const char* press(Vec2 place, const Node* hit);  // the same, for the press that comes now
  void asks(Node& next, const Node* clicked);      // this question comes up, after that click
  void pass(double frame);                         // seconds
};
