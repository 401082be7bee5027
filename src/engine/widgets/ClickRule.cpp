#include "engine/widgets/ClickRule.h"

#include "engine/input/Input.h"

namespace {

constexpr double sightTime = 0.25;    // nobody means sooner what has come up under his pointer
constexpr double readingTime = 0.6;   // nor answers a question while he still clicks on there
constexpr double longestFrame = 0.1;  // seconds: nobody sees more in a longer one
constexpr float samePlace = 0.03f;    // of the screen's height
constexpr float sameSpot = 0.01f;     // the hand has not aimed anew

// Rows of a list have the same buttons, and windows the same X: who clicks on means the next one.
std::string nameOf(const Node* hit) { return hit ? hit->name : ""; }

bool isWithin(float share, Vec2 way) { return way.length() < share * Input::screenSize().y; }

}  // namespace

bool ClickRule::isNear(Vec2 way) { return isWithin(samePlace, way); }

const char* ClickRule::objection(Vec2 place, const Node* hit) const {
  if (questionAge < sightTime && hit && question && hit->isBelow(question))
    return "this question has only just come up";
  const Vec2 way = last ? place - last->place : Vec2();
  if (!last || !isNear(way)) return nullptr;
  if (last->isAsked) return "he has clicked on there since a question came up";
  const bool isNew = question && hit && hit->isBelow(question) && questionAge <= last->age;
  const bool isDouble = last->age < (isWithin(sameSpot, way) ? doubleClickTime : sightTime) &&
                        (isNew || last->hit != nameOf(hit));
  return isDouble ? "it has come up under a double click" : nullptr;
}

const char* ClickRule::press(Vec2 place, const Node* hit) {
  const char* const why = objection(place, hit);
  if (last && !isNear(place - last->place)) last.reset();
  const bool goesOn = last && last->hit == nameOf(hit);
  const bool isAsked = last && last->isAsked;
  last = Click{nameOf(hit), place, goesOn, isAsked};
  if (why && !isAsked) last.reset();  // who clicks once more means what he sees
  return why;
}

void ClickRule::asks(Node& next, const Node* clicked) {
  question = &next;
  questionAge = 0;
  // Who trains soldiers by clicking on and on does not answer it. Who answers one question after
  // the other does.
  if (last) last->isAsked = last->goesOn && !(clicked && clicked->isBelow(&next));
}

void ClickRule::pass(double frame) {
  const double seen = std::min(frame, longestFrame);
  questionAge += seen;
  if (last && (last->age += seen) >= readingTime) last.reset();
}
