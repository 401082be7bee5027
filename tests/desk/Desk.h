// What a player sits at: a screen with a window manager, a mouse, keys, and a terminal in which he
// starts the game. Nobody sees the screen, and no other program uses it. Places are pixels of the
// game's window from the bottom left.
#pragma once

class Desk {
 public:
  explicit Desk(const std::string& folder);  // for files of the screen and of the game
  ~Desk();                                   // ends what still runs

  void run(const std::vector<std::string>& command);  // in the terminal
  void press(char key) const;                         // in the terminal
  void closeTerminal();
  int exitCode();  // once the command has ended
  std::string log() const;

  void click(Vec2 place) const;
  void type(const std::string& line) const;  // and Enter
  void resize(int width, int height) const;

  // A part of the window, as textures have their pixels; empty where there is none.
  std::vector<std::uint8_t> look(Rect part) const;
  void savePicture(const std::string& file) const;  // of the whole screen

 private:
  struct Program;
  Rect window() const;  // on the screen, from its top left

  const std::string folder_;
  std::vector<std::unique_ptr<Program>> programs_;
  int terminal_ = -1, command_ = 0;
};
