/*
 * Checks that sounds which are asked for exist, and when sound effects and music may be heard. The
 * first three tests work on a music manager made from its template, without a game. One of them
 * gathers sound names from sources, templates and tables and looks up each in the manager and
 * among the clips. The others watch the time of the last play and the clip in the manager's
 * source. The last test starts the game twice on one backend and one folder, since only a second
 * start shows that the switches were kept.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <regex>

#include "engine/object/Node.h"
#include "engine/sound/SoundSource.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/time/FrameLoop.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "tests/api/RunningGame.h"

namespace {

// The application folder has to be set before the template is loaded from it. Each call makes a
// new instance, so a test calls this once and keeps the reference.
QuvMusicManager& music() {
  Files::application("assets");
  return *Node::instantiate(Resources::load<Node>("_MusicManager"))->get<QuvMusicManager>();
}

// The names of sounds in code that plays them, and in templates and tables.
std::set<std::string> namesIn(const std::string& folder) {
  // Finds quoted names such as "21-Win" or "Pets/Howl".
  const std::regex inCode(R"re("([0-9]+-[A-Za-z]+|(?:Buttons|Pets)/\w+)")re");
  // The name is in the first group for plain sound fields and in the second for the effect_1 of a
  // "Sound" row, so one of the two is left unmatched.
  const std::regex inData(
      R"re("(?:m_AudioName|sfxName|s\w+Sound)": "([^"]+)"|"Sound".*"effect_1": "([^"]+)")re");
  std::set<std::string> names;
  for (const auto& file : std::filesystem::recursive_directory_iterator(folder)) {
    if (!file.is_regular_file()) continue;
    const bool data = file.path().extension() == ".json";
    const std::string text = Files::read(file.path()).value_or("");
    // Other strings can look like "21-Win" too, so a source counts only if it mentions the manager
    // or sets a Se name. JSON files are always searched.
    if (!data && text.find("QuvMusicManager") == text.npos && text.find("Se = \"") == text.npos) {
      continue;
    }
    std::istringstream lines(text);
    for (std::string line; std::getline(lines, line);) {
      std::smatch found;
      while (std::regex_search(line, found, data ? inData : inCode)) {
        // found points into line, so the name has to be copied out before line is cut down to what
        // follows the match.
        names.insert(found[1].matched ? found[1] : found[2]);
        line = found.suffix();
      }
    }
  }
  return names;
}

}  // namespace

TEST(Sounds, AreThereForAllWhoAskForThem) {
  QuvMusicManager& manager = music();
  std::set<std::string> asked(manager.SeNamesEx.begin(), manager.SeNamesEx.end());
  for (const char* folder : {"src", "assets/templates", "assets/packaged", "backend/data/tables"}) {
    asked.merge(namesIn(folder));
  }
  for (const QuvMusicManager::MusicConf& conf : manager.confs) asked.insert(conf.sename);
  for (const SELimit& limit : manager.seLimit) asked.insert(limit.SEName);
  asked.erase("");
  // If a pattern or a folder no longer fitted, few names would be asked for and the test would
  // pass for nothing. These known names guard against that.
  EXPECT_TRUE(asked.contains("21-Win") && asked.contains("Pets/pet_magicbox")) << "from code";
  EXPECT_TRUE(asked.contains("Pets/Howl")) << "from a table";

  std::vector<std::string> missing;
  for (const std::string& name : asked) {
    // A name needs both an entry in the manager and a clip under its root folder. Missing ones are
    // collected, so that a failure lists them together.
    if (!manager.GetSfx(name) || !Resources::load<SoundClip>(manager.CSeRoot + name)) {
      missing.push_back(name);
    }
  }
  EXPECT_EQ(missing, std::vector<std::string>());
}

TEST(Sounds, AreNoMoreInAFastReplay) {
  QuvMusicManager& manager = music();
  // Asks for the sound and gives the time noted for it, which stays the same when the request was
  // dropped.
  const auto played = [&] {
    manager.PlaySE("Units/Sword");
    return manager.GetSfx("Units/Sword")->Time;
  };
  FrameLoop::run(1);
  Clock::scale(4);
  const double first = played();
  // The request after this short run comes too soon and leaves the time alone; the one after a
  // further 0.2 is played again.
  FrameLoop::run(0.1);
  EXPECT_EQ(played(), first);
  FrameLoop::run(0.2);
  EXPECT_GT(played(), first);
}

TEST(Sounds, MusicThatWasAskedForInSilenceBeginsWhenItIsSwitchedOn) {
  QuvMusicManager& manager = music();
  SoundSource& source = *manager.node().get<SoundSource>();
  manager.SetMusicValume(0);
  manager.PlayBGM(BGM_WAR);
  EXPECT_FALSE(source.playing());
  // The request made at volume 0 was remembered, so raising the volume is enough to start the war
  // music.
  manager.SetMusicValume(0.8f);
  ASSERT_TRUE(source.playing());
  EXPECT_EQ(source.clip->name, "WarBGM");
  manager.PlayBGM(BGM_BUILD);
  EXPECT_EQ(source.clip->name, "BuildBGM");
  EXPECT_GT(source.clip->length, 120) << "a whole piece, not an intro";
}

TEST(Sounds, StayOffUntilThePlayerWantsThemAgain) {
  const RunningBackend backend;
  const std::string folder = Files::data() + "/game";
  // Asks the instance of the running game anew each time, as the second start has another one.
  const auto music = [] { return QuvMusicManager::instance()->get<SoundSource>()->volume(); };
  {
    const RunningGame game(backend, folder);
    game.name("Cato");
    EXPECT_GT(SoundSource::effectVolume(), 0);
    EXPECT_GT(music(), 0);
    Driver::click("Options");
    Driver::wait(1);
    Driver::click("chkMusic");
    EXPECT_EQ(music(), 0);
    Driver::click("chkSE");
    EXPECT_EQ(SoundSource::effectVolume(), 0);
    App::end();
  }
  const RunningGame again(backend, folder);
  EXPECT_EQ(SoundSource::effectVolume(), 0);
  EXPECT_EQ(music(), 0);
}
