/*
 * Queues what the window or a test feeds, and at the start of each frame moves as much of it into
 * the frame's state as can be shown without hiding a change. beginFrame pulls in window events
 * first, resets the one-frame flags, then reads mouse, touches and keys; the getters report that
 * state until the next call. Mouse and touch events that would cover up a press wait in their
 * queue, while keys, wheel and text are taken whole.
 */
#include "engine/input/Input.h"

#include <SDL.h>

#include "engine/draw/Display.h"
#include "engine/input/WindowEvents.h"

DESCRIBE_ENUM(TouchPhase) { MEMBERS(Began, Moved, Stationary, Ended, Canceled); }
DESCRIBE_ENUM(Key) { MEMBERS(Back, Delete, Enter, Control, C, V, A, B, E, Other); }

namespace {

struct Mouse {
  Vec2 position{-1, -1};
  bool down = false;
};
// Other has to stay the last enumerator, since it sizes the array that stateOf indexes.
constexpr int keyCount = static_cast<int>(Key::Other) + 1;
struct KeyState {
  bool held = false, pressed = false, released = false, withControl = false;
};

struct Device {
  // Fed and not read yet.
  std::vector<Mouse> fedMouse;
  std::vector<Touch> fedTouches;
  std::vector<std::pair<Key, bool>> fedKeys;
  float fedWheel = 0;
  std::string fedText;
  bool fedLost = false;

  // Of this frame.
  Mouse mouse;
  bool pressed = false, released = false, lost = false, overWidget = false, typing = false;
  float wheel = 0;
  Rect typingPlace;
  std::vector<Touch> touches;
  std::array<KeyState, keyCount> keys;
  std::string text;

  std::string clipboard;  // while no window is open
};
Static<Device> device_;

KeyState& stateOf(Key key) { return device_->keys[static_cast<std::size_t>(key)]; }

bool told(Key key) {
  // Control coming up in this frame still counts, so a key lifted together with it is told.
  const KeyState& control = stateOf(Key::Control);
  return !device_->typing || key == Key::Control || control.held || control.released;
}

void readMouse(Device& device) {
  std::size_t read = 0;
  // Stops after the first change of the button: of a move, a press and a release fed together,
  // this frame takes the move and the press, the next one the release.
  while (read < device.fedMouse.size() && !device.pressed && !device.released) {
    const Mouse& next = device.fedMouse[read++];
    device.pressed = next.down && !device.mouse.down;
    device.released = !next.down && device.mouse.down;
    device.mouse = next;
  }
  device.fedMouse.erase(device.fedMouse.begin(),
                        device.fedMouse.begin() + static_cast<std::ptrdiff_t>(read));
}

// Takes over one event; false when it must wait, since its finger went down in this very frame.
bool readTouch(std::vector<Touch>& touches, const Touch& next) {
  const auto known = std::ranges::find(touches, next.finger, &Touch::finger);
  if (known == touches.end()) {
    // An unknown finger can enter only by Began; its other events are used up without effect, such
    // as moves that follow a cancel.
    if (next.phase == TouchPhase::Began) touches.push_back(next);
    return true;
  }
  // An end, too, has to be seen for one frame before the same finger can begin again.
  if (known->phase == TouchPhase::Began || known->ends()) return false;
  if (next.phase == TouchPhase::Began) return true;  // it is down already
  // Several moves in one frame add up: from x 10 to 12 to 15 is a movement of 5.
  known->movement += next.position - known->position;
  known->position = next.position;
  known->phase = next.ends()                     ? next.phase
                 : known->movement == Vec2{0, 0} ? TouchPhase::Stationary
                                                 : TouchPhase::Moved;
  return true;
}

void readTouches(Device& device) {
  std::erase_if(device.touches, &Touch::ends);
  for (Touch& touch : device.touches) {
    touch.phase = TouchPhase::Stationary;
    touch.movement = {};
  }
  std::vector<Touch> waiting;
  for (const Touch& next : device.fedTouches) {
    // Once one event of a finger waits, its later ones wait behind it to keep their order. Began,
    // Moved and Ended fed together show as Began, then as Ended with the whole movement.
    const bool behind = std::ranges::count(waiting, next.finger, &Touch::finger) > 0;
    if (behind || !readTouch(device.touches, next)) waiting.push_back(next);
  }
  device.fedTouches = std::move(waiting);
}

void readKeys(Device& device) {
  for (KeyState& key : device.keys) key.pressed = key.released = false;
  for (const auto& [key, down] : device.fedKeys) {
    KeyState& state = stateOf(key);
    // A key that goes down and up between two frames has both flags set and is not held.
    state.pressed |= down && !state.held;
    state.released |= !down && state.held;
    state.held = down;
    if (!down) continue;
    // Remembered past the release, and marked from either side: here when Control went down first,
    // below when the other key did. So releasedWithControl works whichever comes up first.
    state.withControl = stateOf(Key::Control).held;
    if (key == Key::Control) {
      for (KeyState& other : device.keys) other.withControl |= other.held;
    }
  }
  device.fedKeys.clear();
}

// Whatever is held comes up.
void endAll(Device& device) {
  device.lost = device.released = device.mouse.down;
  device.mouse.down = false;
  for (Touch& touch : device.touches) touch.phase = TouchPhase::Canceled;
  // Held keys are told as released, but withControl falls to false, so a loss of focus does not
  // set off a shortcut.
  for (KeyState& key : device.keys) key = {false, false, key.held};
}

}  // namespace

void Input::beginFrame() {
  if (Display::inWindow()) WindowEvents::read();
  Device& device = *device_;
  device.pressed = device.released = device.lost = false;
  device.wheel = std::exchange(device.fedWheel, 0.0f);
  device.text = std::exchange(device.fedText, "");
  if (std::exchange(device.fedLost, false)) {
    // Touches that ended in the last frame leave first, or they would be told as Canceled as well.
    std::erase_if(device.touches, &Touch::ends);
    endAll(device);
    return;  // what was fed after the loss belongs to the next frame
  }
  readMouse(device);
  readTouches(device);
  readKeys(device);
}

Vec2 Input::pointer() { return device_->mouse.position; }
bool Input::pressed() { return device_->pressed; }
bool Input::held() { return device_->mouse.down; }
bool Input::released() { return device_->released; }
bool Input::lost() { return device_->lost; }
float Input::wheel() { return device_->wheel; }
void Input::takeWheel() { device_->wheel = 0; }
void Input::takePress(int finger) {
  // Just the press is hidden; the button stays down, so held and the later release still work.
  if (finger < 0) device_->pressed = false;
  for (Touch& touch : device_->touches)
    if (touch.finger == finger) touch.phase = TouchPhase::Stationary;
}
const std::vector<Touch>& Input::touches() { return device_->touches; }
Vec2 Input::screenSize() { return Display::size(); }

bool Input::overWidget() { return device_->overWidget; }
void Input::overWidget(bool over) { device_->overWidget = over; }

bool Input::anyKey() { return held() || std::ranges::any_of(device_->keys, &KeyState::held); }
bool Input::anyKeyPressed() {
  return pressed() || std::ranges::any_of(device_->keys, &KeyState::pressed);
}
bool Input::keyPressed(Key key) { return told(key) && stateOf(key).pressed; }
bool Input::keyHeld(Key key) { return told(key) && stateOf(key).held; }
bool Input::keyReleased(Key key) { return told(key) && stateOf(key).released; }
bool Input::releasedWithControl(Key key) {
  // Does not ask told, so typing has no influence here.
  return stateOf(key).released && stateOf(key).withControl;
}

bool Input::typing() { return device_->typing; }
void Input::typing(bool on) { device_->typing = on; }
Rect Input::typingPlace() { return device_->typingPlace; }
void Input::typingPlace(Rect place) { device_->typingPlace = place; }
const std::string& Input::typedText() { return device_->text; }

std::string Input::clipboard() {
  if (!Display::inWindow()) return device_->clipboard;
  char* const text = SDL_GetClipboardText();
  const std::string copy = text ? text : "";
  SDL_free(text);
  return copy;
}
void Input::clipboard(const std::string& text) {
  device_->clipboard = text;
  if (Display::inWindow()) SDL_SetClipboardText(text.c_str());
}

void Input::feedPointer(Vec2 position, bool down) { device_->fedMouse.push_back({position, down}); }
void Input::feedWheel(float amount) { device_->fedWheel += amount; }
void Input::feedTouch(int finger, TouchPhase phase, Vec2 position) {
  device_->fedTouches.push_back({finger, phase, position, {}});
}
void Input::feedKey(Key key, bool down) { device_->fedKeys.emplace_back(key, down); }
void Input::feedText(std::string_view utf8) { device_->fedText += utf8; }
void Input::feedLost() {
  // What was fed before the loss is dropped, so the frame that tells it starts from the state last
  // shown.
  device_->fedMouse.clear();
  device_->fedTouches.clear();
  device_->fedKeys.clear();
  device_->fedLost = true;
}
