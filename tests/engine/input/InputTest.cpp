// What game code reads in each frame after pointers and keys were fed.
#include "engine/input/Input.h"

#include <gtest/gtest.h>

namespace {

// Starts a frame first, so calls in a row read frames in a row. The blank before x stands even
// when nothing was lost, hence the two blanks in "down held  1".
std::string mouse() {
  Input::beginFrame();
  return fmt::format("{}{}{}{} {}", Input::pressed() ? "down " : "", Input::held() ? "held " : "",
                     Input::released() ? "up " : "", Input::lost() ? "lost" : "",
                     Input::pointer().x);
}

std::string touches() {
  Input::beginFrame();
  std::string all;
  for (const Touch& touch : Input::touches()) {
    all += fmt::format("{} {} {} by {}; ", touch.finger, enumText(touch.phase), touch.position.x,
                       touch.movement.x);
  }
  return all;
}

std::string keys() {
  Input::beginFrame();
  std::string all;
  for (const Key key : {Key::Delete, Key::Control, Key::V}) {
    if (Input::keyPressed(key)) all += "+" + enumText(key);
    if (Input::keyHeld(key)) all += "=" + enumText(key);
    if (Input::keyReleased(key)) all += "-" + enumText(key);
  }
  return all;
}

}  // namespace

TEST(Input, ShowsEveryPressForAFrame) {
  Input::feedPointer({1, 0}, true);
  Input::feedPointer({2, 0}, true);
  Input::feedPointer({3, 0}, false);
  Input::feedPointer({4, 0}, true);
  // Four events wait for one frame, yet press, release and the next press each get a frame of
  // their own. The first frame stays at 1, where the press happened.
  EXPECT_EQ(mouse(), "down held  1");
  EXPECT_EQ(mouse(), "up  3");
  EXPECT_EQ(mouse(), "down held  4");
  EXPECT_EQ(mouse(), "held  4");
  Input::feedPointer({5, 0}, false);
  Input::feedLost();
  // The loss takes away the release that was waiting at 5: the button goes up where the pointer
  // was last shown, at 4.
  EXPECT_EQ(mouse(), "up lost 4");
  EXPECT_EQ(mouse(), " 4");
}

TEST(Input, FollowsEachFinger) {
  Input::feedTouch(7, TouchPhase::Began, {10, 0});
  Input::feedTouch(7, TouchPhase::Moved, {12, 0});
  Input::feedTouch(8, TouchPhase::Began, {50, 0});
  Input::feedTouch(7, TouchPhase::Moved, {15, 0});
  EXPECT_EQ(touches(), "7 Began 10 by 0; 8 Began 50 by 0; ");
  // Finger 7 began in the last frame, so its moves waited. They arrive as one, from 10 to 15, and
  // the stop at 12 is not seen.
  EXPECT_EQ(touches(), "7 Moved 15 by 5; 8 Stationary 50 by 0; ");
  Input::feedTouch(7, TouchPhase::Ended, {15, 0});
  EXPECT_EQ(touches(), "7 Ended 15 by 0; 8 Stationary 50 by 0; ");
  Input::feedLost();
  // Finger 7 has already ended and isn't told again; 8 was still down and is cancelled.
  EXPECT_EQ(touches(), "8 Canceled 50 by 0; ");
  Input::feedTouch(8, TouchPhase::Moved, {60, 0});
  // A move without a new beginning doesn't bring the finger back.
  EXPECT_EQ(touches(), "");
}

TEST(Input, KeepsKeysFromOthersWhileTyping) {
  const auto feed = [](Key key, bool down) { Input::feedKey(key, down); };
  feed(Key::Delete, true);
  feed(Key::Delete, false);
  // Down and up within one frame show as both, and the key doesn't count as held.
  EXPECT_EQ(keys(), "+Delete-Delete");

  Input::typing(true);
  Input::feedText("é\b");
  feed(Key::Delete, true);
  feed(Key::V, true);
  EXPECT_EQ(keys(), "");
  EXPECT_EQ(Input::typedText(), "é\b");
  EXPECT_TRUE(Input::anyKey());  // the player is there
  feed(Key::Control, true);
  // Control brings the hidden keys back, since shortcuts must work while typing. Delete and V show
  // as held but not as pressed, because their first frame has passed.
  EXPECT_EQ(keys(), "=Delete+Control=Control=V");
  Input::feedLost();
  EXPECT_EQ(keys(), "-Delete-Control-V");
  EXPECT_FALSE(Input::anyKey());
}
