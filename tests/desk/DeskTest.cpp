// The game as players start it: in a window, with a real mouse and real keys. The same game also
// runs in memory beside it. That one tells where things are and what they look like there, and the
// player does nothing before he sees just that.
#include <thread>

#include "engine/camera/Camera.h"
#include "engine/widgets/UiCamera.h"
#include "tests/boot/PlayedGame.h"
#include "tests/desk/Desk.h"

namespace {

// A part of the game's picture.
struct Sight {
  std::string name;
  Vec2 place;
  Rect part;
  std::vector<std::uint8_t> pixels;
};

struct OnADesk : PlayedGame {
  const std::filesystem::path build =
      std::filesystem::read_symlink("/proc/self/exe").parent_path().parent_path();
  const std::string folder = Files::data() + "/desk";
  Desk desk{folder};

  void open() { desk.run({"tools/start", build, folder, "--game", data.folder}); }
  // The server goes after the game. Nobody else could use its files before.
  bool isAllGone() const {
    return std::system(fmt::format("flock -w 20 '{}/backend/lock' true", folder).c_str()) == 0;
  }

  static Sight sight(const std::string& name, Vec2 place) {
    const Rect part{std::round(place.x) - 50, std::round(place.y) - 15, 100, 30};
    const Ref<Texture> picture = Display::picture();
    Sight sight{name, place, part, {}};
    for (int y = picture->height - int(part.top()); y < picture->height - int(part.y); ++y) {
      const auto row = picture->pixels.begin() + 4 * (y * picture->width + int(part.x));
      sight.pixels.insert(sight.pixels.end(), row, row + 4 * int(part.width));
    }
    picture->unload();
    return sight;
  }
  void startAgain() const {
    const std::string files = Files::data();
    App::end();
    Statics::reset();
    Unexpected::listen();
    Files::data(files);
    start();
  }
  static void waitFor(const std::string& name) {
    Driver::waitFor(name, 300);
    Driver::wait(1);  // it may still fly in
  }
  // What can be clicked, by its text, name or path.
  static Sight button(const std::string& name) {
    waitFor(name);
    return sight(name, Driver::placeOf(name));
  }
  static Sight text(const std::string& text) {  // not those that walk about on the map
    for (const Label* label : Scene::all<Label>()) {
      const Camera* const camera = Camera::drawing(label->node().layer);
      if (label->text() == text && camera && camera->node().get<UiCamera>())
        return sight(text, camera->toScreen(label->node().position()).xy());
    }
    throw std::runtime_error("there is no text \"" + text + "\"");
  }

  // The pointer may have lit it up, and somebody may walk by.
  static bool isLike(const std::vector<std::uint8_t>& seen,
                     const std::vector<std::uint8_t>& sight) {
    if (seen.size() != sight.size()) return false;
    std::size_t others = 0;
    for (std::size_t i = 0; i < seen.size(); ++i) others += std::abs(seen[i] - sight[i]) > 16;
    return others < seen.size() / 10;
  }
  void see(const Sight& sight) const {
    constexpr std::chrono::seconds longest(300);  // a busy machine takes its time
    const auto end = std::chrono::steady_clock::now() + longest;
    while (!isLike(desk.look(sight.part), sight.pixels)) {
      if (std::chrono::steady_clock::now() > end) fail(sight);
      std::this_thread::sleep_for(std::chrono::milliseconds(50));
    }
  }
  void fail(const Sight& sight) const {
    const std::filesystem::path pictures = build / "tests/pictures";
    std::filesystem::create_directories(pictures);
    desk.savePicture(pictures / "desk seen.png");
    Driver::savePicture(pictures / "desk expected.png");
    throw std::runtime_error(fmt::format(
        "\"{}\" does not appear {:.0f} pixels from the left and {:.0f} from the bottom of the "
        "window. "
        "Compare \"desk seen.png\" with \"desk expected.png\" in {}. What the game says:\n{}",
        sight.name, sight.place.x, sight.place.y, pictures.string(), desk.log()));
  }

  void click(const Sight& sight) const {
    see(sight);
    // Nobody answers a question sooner.
    std::this_thread::sleep_for(std::chrono::milliseconds(500));
    desk.click(sight.place);
    Driver::click(sight.place);
  }
  // By the text: the news look like the middle of the server's wide button.
  void login() const {
    waitFor("Rome");
    click(text("Rome"));
  }
  void type(const std::string& line) const {
    desk.type(line);
    Driver::type(line + "\n");
  }
  void resize(int width, int height) const {
    desk.resize(width, height);
    Display::resize(width, height);
    see(button("Attack"));
    see(button("Shop"));
  }
};

TEST_F(OnADesk, APlayerFindsAllOfItAgain) {
  data.change("new_player.txt", ".........u.u......................",
              ".........u.u............f::.......");
  // An alliance that invites him would come in between.
  data.change("tables/cnf_gameplay.json", R"("NewbieUnionDelayTime", "data": "10")",
              R"("NewbieUnionDelayTime", "data": "86400")");
  serve();
  open();
  start();
  login();
  click(button("InvitationCodeUi/No"));
  click(button("Buttons/m_CancelButton"));
  click(button("m_InputBox"));
  type("Julia");
  click(button("UIHeroGainView(Clone)/OK"));
  click(button("CollectResource(Clone)"));  // from the field
  resize(900, 560);
  resize(1340, 780);

  constexpr char controlC = 3;
  desk.press(controlC);
  EXPECT_EQ(desk.exitCode(), 0);
  EXPECT_TRUE(isAllGone());

  open();
  startAgain();  // a player whom the server knows sees another button
  login();
  waitFor("Attack");
  see(text("Julia"));
  see(text("2000"));  // food
  desk.closeTerminal();
  EXPECT_EQ(desk.exitCode(), 0);
  EXPECT_TRUE(isAllGone());
}

}  // namespace
