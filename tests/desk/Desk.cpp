/*
 * Gives a test a desk of its own: a virtual X screen with a window manager, on which a program is
 * run, driven with keys and clicks, and looked at pixel by pixel. The constructor starts the
 * screen first and sets the environment that the later programs inherit. Input goes through
 * xdotool or the program's terminal, while pictures come from the file in which the screen keeps
 * its contents. The programs write their errors to one log in the folder, which is quoted when
 * something fails.
 */
#include "tests/desk/Desk.h"

#include <pty.h>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <thread>

#include "engine/draw/Texture.h"
#include "engine/store/Files.h"

// Ends with this object, and with the test if that is killed.
struct Desk::Program {
  // exec keeps the process number, so for a single command the number told first by the shell is
  // that of the command itself.
  explicit Program(const std::string& command)
      : output(popen(("echo $$; exec setpriv --pdeathsig TERM " + command).c_str(), "r")),
        process(number()) {}
  ~Program() {
    // Has to come before pclose, which waits for the end of the command.
    if (process > 0) kill(process, SIGTERM);
    pclose(output);
  }
  int number() const {  // the next that it tells, or -1
    int told = -1;
    // Waits until a number is printed or the output ends, and skips blanks and line ends before
    // it.
    return std::fscanf(output, "%d", &told) == 1 ? told : -1;
  }
  // Must be declared before process, whose first value is already read from it.
  FILE* const output;
  const int process;
};

namespace {

// The screen keeps what it shows in a file: a header of big-endian numbers, a table of colours,
// then rows from the top with four bytes for each pixel.
class Shown {
 public:
  // Without the file bytes_ is empty, and reading the header throws std::out_of_range.
  explicit Shown(const std::string& file) : bytes_(Files::read(file).value_or("")) {}

  void copy(int x, int y, std::vector<std::uint8_t>& to) const {
    // A pixel outside the screen adds nothing, so the result is then shorter than the area asked
    // for.
    if (x < 0 || y < 0 || x >= width || y >= height) return;
    const std::size_t place = start_ + row_ * std::size_t(y) + 4 * std::size_t(x);
    // The file holds blue, green and red in this order; they are turned round and made opaque.
    for (const std::size_t color : {2, 1, 0}) to.push_back(std::uint8_t(bytes_.at(place + color)));
    to.push_back(255);
  }

 private:
  // Counts in numbers of four bytes: the bytes 0, 0, 5, 160 give 5 * 256 + 160 = 1440.
  std::size_t header(std::size_t place) const {
    std::size_t number = 0;
    for (std::size_t i = 4 * place; i < 4 * place + 4; ++i)
      number = number << 8 | std::uint8_t(bytes_.at(i));
    return number;
  }
  const std::string bytes_;
  // The pixels follow the header, whose length is its first number, and the table with 12 bytes
  // for each colour. Both members read bytes_, which therefore has to be declared before them.
  const std::size_t start_ = header(0) + 12 * header(19), row_ = header(12);

 public:
  const int width = int(header(4)), height = int(header(5));
};

void run(const std::string& command) {
  if (std::system(command.c_str()) != 0) throw std::runtime_error("failed: " + command);
}

constexpr const char* findWindow = "xdotool search --name '^Seven Hills$' ";

}  // namespace

Desk::Desk(const std::string& folder) : folder_(folder) {
  Files::makeFolder(folder);
  const auto start = [this](const std::string& command) {
    // The pointer stays good when the vector grows, since the vector moves just the owners.
    return programs_.emplace_back(std::make_unique<Program>(command)).get();
  };
  // The screen picks a free display itself and prints its number when it is ready, so reading the
  // number also waits for the start.
  const int screen =
      start(
          fmt::format("Xvfb -displayfd 1 -nocursor -screen 0 1440x900x24 -fbdir '{0}' 2>'{0}/log'",
                      folder))
          ->number();
  if (screen < 0) throw std::runtime_error("there is no screen:\n" + log());
  // Whoever works at this computer sees and hears nothing of it, and his own game is another one.
  const std::map<std::string, std::string> surroundings = {{"DISPLAY", fmt::format(":{}", screen)},
                                                           {"SDL_VIDEODRIVER", "x11"},
                                                           {"SDL_AUDIODRIVER", "dummy"},
                                                           {"DBUS_SESSION_BUS_ADDRESS", "none:"},
                                                           {"XDG_CONFIG_HOME", folder}};
  for (const auto& [name, value] : surroundings) setenv(name.c_str(), value.c_str(), 1);
  start(fmt::format("evilwm -fn fixed 2>>'{}/log'", folder));
}

Desk::~Desk() {
  if (command_ > 0) {
    // The process must also be waited for, or it would stay behind as a finished entry; exitCode
    // does that.
    kill(command_, SIGKILL);
    exitCode();
  }
  closeTerminal();
  while (!programs_.empty()) programs_.pop_back();  // the screen goes last
}

void Desk::run(const std::vector<std::string>& command) {
  closeTerminal();
  std::vector<char*> words;
  for (const std::string& word : command) words.push_back(const_cast<char*>(word.c_str()));
  // execvp finds the end of the words by this null.
  words.push_back(nullptr);
  const std::string log = folder_ + "/log";
  command_ = forkpty(&terminal_, nullptr, nullptr, nullptr);
  // The test goes on from here; the lines below run in the child.
  if (command_ != 0) return;
  prctl(PR_SET_PDEATHSIG, SIGTERM);
  for (const int end : {SIGINT, SIGHUP}) std::signal(end, SIG_DFL);  // shells ignore them for tests
  // Output and errors go to the log, while input stays with the terminal, where press writes.
  if (std::freopen(log.c_str(), "a", stdout)) dup2(STDOUT_FILENO, STDERR_FILENO);
  execvp(words[0], words.data());
  // Leaves without the exit handlers and buffered output that the child copied from the test; 127
  // is what shells give for a command not found.
  _exit(127);
}

void Desk::press(char key) const {
  if (write(terminal_, &key, 1) != 1) throw std::runtime_error("the terminal is closed");
}

void Desk::closeTerminal() {
  // The member is reset first, so a second call does nothing. Closing this end hangs up the
  // terminal for the program.
  if (terminal_ >= 0) close(std::exchange(terminal_, -1));
}

int Desk::exitCode() {
  constexpr int longest = 60;  // seconds
  int status = 0;
  for (int tries = 0; waitpid(command_, &status, WNOHANG) == 0; ++tries) {
    // 20 tries of 50 ms make a second, so the wait ends after 1200 tries.
    if (tries == 20 * longest) throw std::runtime_error("the game does not end:\n" + log());
    std::this_thread::sleep_for(std::chrono::milliseconds(50));
  }
  // The number may now be given to another process, so the destructor must not kill it.
  command_ = 0;
  // An end by a signal is told as shells do: SIGTERM, 15, gives 143.
  return WIFEXITED(status) ? WEXITSTATUS(status) : 128 + WTERMSIG(status);
}

std::string Desk::log() const { return Files::read(folder_ + "/log").value_or(""); }

Rect Desk::window() const {
  const Program told(findWindow + std::string("getwindowgeometry --shell 2>>/dev/null | "
                                              "sed -nE 's/^(X|Y|WIDTH|HEIGHT)=//p'"));
  const int x = told.number(), y = told.number(), width = told.number(), height = told.number();
  // The height is read last, so -1 there means that not all four numbers came, as when no window
  // is found.
  return height < 0 ? Rect() : Rect{float(x), float(y), float(width), float(height)};
}

void Desk::click(Vec2 place) const {
  // place counts upwards from the window's lower edge, the screen downwards: with on.top() at 700,
  // a y of 0 is row 699.
  const Rect on = window();
  ::run(fmt::format("xdotool mousemove {} {} click 1", int(on.x + place.x),
                    int(on.top() - 1 - place.y)));
}

void Desk::type(const std::string& line) const {
  ::run(fmt::format("xdotool type --delay 30 '{}'", line));
  ::run("xdotool key Return");
}

void Desk::resize(int width, int height) const {
  ::run(fmt::format("{} windowsize {} {}", findWindow, width, height));
}

std::vector<std::uint8_t> Desk::look(Rect part) const {
  const Rect on = window();
  const Shown shown(folder_ + "/Xvfb_screen0");
  std::vector<std::uint8_t> pixels;
  // Turns the part over in the same way: with on.top() at 700, a part from 0 to 50 covers rows 650
  // to 699, the upper one first.
  for (int y = int(on.top() - part.top()); y < int(on.top() - part.y); ++y)
    for (int x = int(on.x + part.x); x < int(on.x + part.right()); ++x) shown.copy(x, y, pixels);
  return pixels;
}

void Desk::savePicture(const std::string& file) const {
  const Shown shown(folder_ + "/Xvfb_screen0");
  const Ref<Texture> picture = Texture::create("screen", shown.width, shown.height);
  // copy appends, so what the new texture holds has to go first.
  picture->pixels.clear();
  for (int y = 0; y < shown.height; ++y)
    for (int x = 0; x < shown.width; ++x) shown.copy(x, y, picture->pixels);
  Files::write(file, picture->png());
}
