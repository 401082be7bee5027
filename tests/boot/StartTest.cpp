// The way from the start of the program to the home base, played against the server program. It
// leaves a picture of each screen in the build's folder tests/pictures/.
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/device/App.h"
#include "engine/draw/Display.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/widgets/Driver.h"
#include "tests/backend/RunningBackend.h"

namespace {

namespace fs = std::filesystem;

struct Start : testing::Test {
  void SetUp() override {
    Files::application("assets");
    Log::printing(std::getenv("SHOW_LOG"));
  }
  void TearDown() override {
    App::end();
    Display::close();
  }

  // The sample data with some files of its own.
  void serve(const std::map<std::string, std::string>& files = {}) {
    const std::string game = Files::data() + "/game";
    fs::copy("backend/data", game, fs::copy_options::recursive);
    for (const auto& [name, text] : files) Files::write(game + "/" + name, text);
    server = std::make_unique<RunningBackend>(0, "--game " + game);
  }
  void start() {
    Display::open(1280, 720, false);
    App::info().productName = "Seven Hills";
    App::info().gateway = server->address();
    TemplateFile::offerScenes();
    Scene::load(0);
    FrameLoop::frame(0.03);
  }
  static bool reaches(const std::string& scene, double longest = 60) {
    return FrameLoop::runUntil([&] { return Scene::name() == scene; }, longest);
  }
  // On a wide and on a nearly square screen.
  static void picture(const std::string& name) {
    const fs::path folder = fs::read_symlink("/proc/self/exe").parent_path() / "pictures";
    fs::create_directories(folder);
    for (const int width : {960, 1280}) {
      Display::resize(width, 720);
      FrameLoop::frame(0.03);
      Driver::savePicture(folder / fmt::format("{} {}.png", name, width));
    }
  }

  std::unique_ptr<RunningBackend> server;
};

// Pairs of a title and a text.
std::string notices(const std::vector<std::pair<std::string, std::string>>& listed) {
  std::string xml = "<announce>";
  for (const auto& [title, text] : listed) {
    xml += fmt::format(
        "<notices><title_s>{}</title_s><text_s>{}</text_s><site_id_i>-1</site_id_i></notices>",
        title, text);
  }
  return xml + "</announce>";
}

std::string servers(int count) {
  std::string list;
  for (int i = 1; i <= count; ++i) {
    list += fmt::format(R"({}{{"name": "{}#{}", "server_id": {}, "wb_town_limit": 0}})",
                        i > 1 ? "," : "", i % 2 ? "Rome" : "Constantinople", i, i);
  }
  return "[" + list + "]";
}

TEST_F(Start, LeadsToTheHomeBaseByItself) {
  serve();
  start();
  picture("1 start");
  ASSERT_TRUE(reaches("Login"));
  FrameLoop::run(0.3);
  picture("5 login");
  ASSERT_TRUE(reaches("2dtest"));
}

TEST_F(Start, LetsThePlayerReadAndChoose) {
  const std::string pets =
      "Wolves, eagles and a very old tortoise defend your city from today on. Build a kennel at "
      "town center 5, feed them well, and they will remember it when the barbarians come.";
  serve({{"gateway.json", R"({"languages": "2", "HasAgreement": 1})"},
         {"notices.xml", notices({{"Welcome", "The gates of the seven hills are open."},
                                  {"New: pets", pets},
                                  {"Repairs", "On Monday from 3:00 to 3:30."},
                                  {"Thanks", "To all who have sent us what they found."},
                                  {"Last of all", "Good luck!"}})},
         {"servers.json", servers(14)}});
  start();
  Driver::waitFor("Continue");
  picture("2 news");
  Driver::drag(Vec2{600, 200}, Vec2{600, 500});
  FrameLoop::run(1);
  picture("2 news below");
  Driver::click("Continue");

  Driver::waitFor("Accept");
  picture("3 agreement");
  Driver::click("Accept");

  ASSERT_TRUE(reaches("Login"));
  Driver::waitFor("Rome");
  picture("4 servers");
  EXPECT_FALSE(Driver::sees("14. server"));
  Driver::drag(Vec2{600, 150}, Vec2{600, 500});
  FrameLoop::run(1);
  picture("4 servers below");
  Driver::click("14. server");
  ASSERT_TRUE(reaches("2dtest"));
}

}  // namespace
