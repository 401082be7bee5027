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

const char* const news = R"(<announce>
  <notices><title_s>Welcome</title_s><text_s>The gates of the seven hills are open.</text_s>
    <site_id_i>-1</site_id_i></notices>
  <notices><title_s>New: pets</title_s><text_s>Wolves, eagles and a very old tortoise defend your
    city from today on. Build a kennel at town center 5, feed them well, and they will remember
    it when the barbarians come. What is lost in battle comes back after a night's rest.</text_s>
    <site_id_i>-1</site_id_i></notices>
  <notices><title_s>Repairs</title_s><text_s>On Monday from 3:00 to 3:30.</text_s>
    <site_id_i>-1</site_id_i></notices>
  <notices><title_s>Tournament</title_s><text_s>The best hundred cities meet on the Field of
    Mars. Enter your name in the arch until Friday.</text_s><site_id_i>-1</site_id_i></notices>
  <notices><title_s>Thanks</title_s><text_s>To all who sent us their bug reports.</text_s>
    <site_id_i>-1</site_id_i></notices>
</announce>)";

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
  serve({{"notices.xml", news}, {"servers.json", servers(14)}});
  start();
  Driver::waitFor("Continue");
  picture("2 news");
  Driver::click("Continue");
  ASSERT_TRUE(reaches("Login"));
  FrameLoop::run(2);
  picture("4 servers");
}

}  // namespace
