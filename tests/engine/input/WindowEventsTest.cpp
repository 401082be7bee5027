// What reaches the input from a window's events.
#include "engine/input/WindowEvents.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include "engine/device/App.h"
#include "engine/draw/Display.h"
#include "engine/input/Input.h"

class WindowEventsTest : public testing::Test {
 protected:
  void SetUp() override {
    // Gives SDL its event queue, which needs no window. SDL counts the starts of a subsystem, so
    // TearDown() ends it once for each.
    SDL_InitSubSystem(SDL_INIT_EVENTS);
    Display::resize(200, 100);
  }
  void TearDown() override { SDL_QuitSubSystem(SDL_INIT_EVENTS); }

  static void button(bool down, int x, int y) {
    SDL_Event event{};
    event.type = down ? SDL_MOUSEBUTTONDOWN : SDL_MOUSEBUTTONUP;
    event.button.button = SDL_BUTTON_LEFT;
    event.button.state = down ? SDL_PRESSED : SDL_RELEASED;
    event.button.x = x;
    event.button.y = y;
    SDL_PushEvent(&event);
  }
  static void move(int x, int y) {  // with the button held
    SDL_Event event{};
    event.type = SDL_MOUSEMOTION;
    event.motion.state = SDL_BUTTON_LMASK;
    event.motion.x = x;
    event.motion.y = y;
    SDL_PushEvent(&event);
  }
  static void key(SDL_Keycode code, int repeat = 0, SDL_Scancode place = SDL_SCANCODE_UNKNOWN,
                  SDL_Keymod held = KMOD_NONE) {
    SDL_Event event{};
    event.type = SDL_KEYDOWN;
    event.key.state = SDL_PRESSED;
    event.key.repeat = static_cast<Uint8>(repeat);
    event.key.keysym.sym = code;
    event.key.keysym.scancode = place;
    event.key.keysym.mod = held;
    SDL_PushEvent(&event);
  }
  static void letter(char written) {
    SDL_Event event{};
    event.type = SDL_TEXTINPUT;
    // The rest of the array is zero from the braces above, which ends the text after this letter.
    event.text.text[0] = written;
    SDL_PushEvent(&event);
  }
  static void window(SDL_WindowEventID id) {
    SDL_Event event{};
    event.type = SDL_WINDOWEVENT;
    event.window.event = static_cast<Uint8>(id);
    SDL_PushEvent(&event);
  }
  // read() hands SDL's waiting events to the input, and beginFrame() makes them visible. The other
  // way round, they would show one frame late.
  static void frame() {
    WindowEvents::read();
    Input::beginFrame();
  }
};

TEST_F(WindowEventsTest, ReachTheInput) {
  button(true, 20, 10);
  key(SDLK_ESCAPE);
  key(SDLK_BACKSPACE);
  key(SDLK_BACKSPACE, 1);
  key(SDLK_RETURN);
  frame();
  // SDL counts rows from the top and the input from the bottom: 100 - 1 - 10 is 89.
  EXPECT_EQ(Input::pointer(), (Vec2{20, 89}));  // the lowest row is 0
  EXPECT_TRUE(Input::pressed());
  EXPECT_TRUE(Input::keyPressed(Key::Back));
  EXPECT_TRUE(Input::keyPressed(Key::Enter));
  // Text comes from the keys themselves here: the repeated Backspace counts a second time, Return
  // gives a line end and Escape gives nothing.
  EXPECT_EQ(Input::typedText(), "\b\b\n");

  window(SDL_WINDOWEVENT_LEAVE);  // the button is still held
  frame();
  EXPECT_TRUE(Input::held());
  window(SDL_WINDOWEVENT_FOCUS_LOST);
  // Losing the focus lets go of the button and the keys, although SDL was given no event for their
  // release.
  frame();
  EXPECT_TRUE(Input::lost());
  EXPECT_FALSE(Input::keyHeld(Key::Back));
  // The motion still says that the left button is down. Taking its word would start a press that
  // nobody made; a new button event is needed, as below.
  move(21, 11);
  frame();
  EXPECT_FALSE(Input::held()) << "the rest of a press that was taken away is none";
  button(true, 20, 10);
  move(30, 10);
  frame();
  EXPECT_TRUE(Input::held());

  SDL_Event quit{};
  quit.type = SDL_QUIT;
  SDL_PushEvent(&quit);
  frame();
  EXPECT_TRUE(App::ending());
}

TEST_F(WindowEventsTest, KnowShortcutsOnARussianKeyboard) {
  constexpr SDL_Keycode cyrillic = 0x43C;  // where others have V
  for (const SDL_Keymod held : {KMOD_LCTRL, KMOD_NONE}) {
    // SDL's sym is the written letter and the scancode the key's place, so V can be known here by
    // its place alone.
    key(cyrillic, 0, SDL_SCANCODE_V, held);
    letter('m');
    frame();
    EXPECT_TRUE(Input::keyHeld(Key::V));
    // With Control held the letter belongs to the shortcut and must not be typed. KMOD_NONE is 0
    // and so picks "m".
    EXPECT_EQ(Input::typedText(), held ? "" : "m");
  }
}

// A laptop that nobody plays on may sleep.
TEST_F(WindowEventsTest, LetTheScreenSleepWhileTheGameIsMinimized) {
  // This driver opens no real screen, so the test also runs on machines without one.
  SDL_SetHint(SDL_HINT_VIDEODRIVER, "dummy");
  ASSERT_EQ(SDL_InitSubSystem(SDL_INIT_VIDEO), 0) << SDL_GetError();
  for (const bool minimized : {true, false}) {
    window(minimized ? SDL_WINDOWEVENT_MINIMIZED : SDL_WINDOWEVENT_RESTORED);
    frame();
    // Minimized allows the screen saver, restored forbids it again, so both ways are walked.
    EXPECT_EQ(SDL_IsScreenSaverEnabled(), minimized ? SDL_TRUE : SDL_FALSE);
  }
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}
