/*
 * Turns SDL's events into feed calls on Input and notices to App. read first switches SDL's text
 * input to match Input::typing, then empties the queue through take, which hands on to point,
 * press and change. The order of events matters, since pressed_ and shortcut_ carry what one event
 * found over to later ones.
 */
#include "engine/input/WindowEvents.h"

#include <SDL.h>

#include "engine/device/App.h"
#include "engine/draw/Display.h"
#include "engine/input/Input.h"

namespace {

constexpr float wheelNotch = 0.1f;  // how far one notch of the wheel counts

Static<bool> pressed_;   // until the button comes up or the window is left for another
Static<bool> shortcut_;  // the last key that went down is a letter, with Control

void point(int x, int y, bool down) {
  // SDL counts y from the top, Input from the bottom: at height 600, y 0 becomes 599 and y 599
  // becomes 0.
  const float height = Display::size().y;
  Input::feedPointer({static_cast<float>(x), height - 1 - static_cast<float>(y)}, down);
}

// Where letters are Greek or Cyrillic, shortcuts lie on the keys of the Latin ones.
SDL_Keycode latinOf(const SDL_Keysym& key) {
  constexpr SDL_Keycode firstGreek = 0x370;
  // The place of the key decides only for letters from Greek upwards: Cyrillic 0x441 on the C key
  // gives SDLK_a + 2 = SDLK_c, while Latin layouts keep their own letter.
  const bool isLetter = key.scancode >= SDL_SCANCODE_A && key.scancode <= SDL_SCANCODE_Z;
  return isLetter && key.sym >= firstGreek ? SDLK_a + (key.scancode - SDL_SCANCODE_A) : key.sym;
}

Key keyOf(SDL_Keycode code) {
  static const std::unordered_map<SDL_Keycode, Key> keys{{SDLK_ESCAPE, Key::Back},
                                                         {SDLK_AC_BACK, Key::Back},
                                                         {SDLK_DELETE, Key::Delete},
                                                         {SDLK_RETURN, Key::Enter},
                                                         {SDLK_KP_ENTER, Key::Enter},
                                                         {SDLK_LCTRL, Key::Control},
                                                         {SDLK_RCTRL, Key::Control},
                                                         {SDLK_c, Key::C},
                                                         {SDLK_v, Key::V},
                                                         {SDLK_a, Key::A},
                                                         {SDLK_b, Key::B},
                                                         {SDLK_e, Key::E}};
  const auto known = keys.find(code);
  // Unlisted keys share Key::Other and so a single state; anyKey still notices them.
  return known == keys.end() ? Key::Other : known->second;
}

void press(const SDL_KeyboardEvent& event) {
  const bool down = event.state == SDL_PRESSED;
  *shortcut_ = down && event.keysym.mod & KMOD_CTRL && event.keysym.sym < SDLK_SCANCODE_MASK;
  if (event.repeat == 0) Input::feedKey(keyOf(latinOf(event.keysym)), down);
  if (!down) return;
  // Held keys repeat only in what they write.
  static const std::unordered_map<SDL_Keycode, char> written{
      {SDLK_BACKSPACE, '\b'},   {SDLK_RETURN, '\n'},       {SDLK_KP_ENTER, '\n'},
      {SDLK_HOME, TypedHome},   {SDLK_END, TypedEnd},      {SDLK_LEFT, TypedLeft},
      {SDLK_RIGHT, TypedRight}, {SDLK_DELETE, TypedDelete}};
  const auto letter = written.find(event.keysym.sym);
  if (letter != written.end()) Input::feedText({&letter->second, 1});
}

void change(const SDL_WindowEvent& event) {
  switch (event.event) {
    case SDL_WINDOWEVENT_LEAVE:
      // While the mouse button is held the pointer keeps its last place, so that a drag does not
      // jump to (-1, -1).
      if (!Input::held()) Input::feedPointer({-1, -1}, false);
      break;
    case SDL_WINDOWEVENT_FOCUS_LOST:
      *pressed_ = false;
      Input::feedLost();
      App::focus(false);
      break;
    case SDL_WINDOWEVENT_FOCUS_GAINED:
      App::focus(true);
      break;
    case SDL_WINDOWEVENT_MINIMIZED:
      App::pause(true);
      break;
    case SDL_WINDOWEVENT_RESTORED:
      App::pause(false);
      break;
    default:
      break;
  }
}

void take(const SDL_Event& event) {
  switch (event.type) {
    // Motion can clear a press but not start one: after a loss of focus, a button still down
    // counts again only when pushed anew.
    case SDL_MOUSEMOTION:
      *pressed_ &= (event.motion.state & SDL_BUTTON_LMASK) != 0;
      point(event.motion.x, event.motion.y, *pressed_);
      break;
    case SDL_MOUSEBUTTONDOWN:
    case SDL_MOUSEBUTTONUP:
      if (event.button.button != SDL_BUTTON_LEFT) break;
      *pressed_ = event.button.state == SDL_PRESSED;
      point(event.button.x, event.button.y, *pressed_);
      break;
    case SDL_MOUSEWHEEL:
      Input::feedWheel(event.wheel.preciseY * wheelNotch);
      break;
    case SDL_KEYDOWN:
    case SDL_KEYUP:
      press(event.key);
      break;
    case SDL_TEXTINPUT:
      // A letter pressed with Control is a command and must not land in the text.
      if (!*shortcut_) Input::feedText(event.text.text);  // Cyrillic letters come with it, too
      break;
    case SDL_WINDOWEVENT:
      change(event.window);
      break;
    case SDL_QUIT:
      App::quit();
      break;
    default:
      break;
  }
}

Static<Rect> typingPlace_;  // as the system knows it

void tellTypingPlace() {
  const Rect place = Input::typingPlace();
  // Stores the new place and compares it with the old in one step, so SDL hears of changes only.
  if (std::exchange(*typingPlace_, place) == place) return;
  // SDL's rectangle starts at its upper edge: at height 600 a top of 120 becomes y 480.
  const float y = Display::size().y - place.top();
  const SDL_Rect line{int(place.x), int(y), int(place.width), int(place.height)};
  SDL_SetTextInputRect(&line);
}

}  // namespace

void WindowEvents::read() {
  // Compares with SDL's own state, so start and stop are called only when the two differ.
  if (Input::typing() != (SDL_IsTextInputActive() == SDL_TRUE))
    Input::typing() ? SDL_StartTextInput() : SDL_StopTextInput();
  if (Input::typing()) tellTypingPlace();
  SDL_Event event;
  while (SDL_PollEvent(&event)) take(event);
}
