// Plays all music and effects of the game into files. They are kept with the game; run this again
// after a change here:
//
//   c++ -std=c++20 -O2 tools/sounds/*.cpp -lvorbisenc -lvorbis -logg -o /tmp/sounds
//   /tmp/sounds assets/sounds/Music [NAME...]
//
// The encoder comes with libsdl2-mixer-dev. Without names all are made, within two minutes.
#include <algorithm>
#include <cstdio>
#include <filesystem>

#include "Effects.h"
#include "Music.h"

int main(int count, char** words) {
  if (count < 2) return std::puts("sounds FOLDER [NAME...]"), 1;
  const std::string folder = words[1];
  const auto wanted = [&](const std::string& name) {
    return count == 2 || std::find(words + 2, words + count, name) != words + count;
  };
  const auto keep = [&](const std::string& name, const Sound& sound, float quality) {
    const std::filesystem::path file = folder + "/" + name + ".ogg";
    std::filesystem::create_directories(file.parent_path());
    writeOgg(file, sound, quality);
    std::printf("%-28s %6.2f s  loudest sample %.2f\n", name.c_str(), sound.left.size() / rate,
                sound.loudest());
  };
  for (Effect& effect : allEffects()) {
    if (!wanted(effect.name.text)) continue;
    effect.sound.level(effect.loudness, 0.2f);
    keep("SE/" + effect.name.text, effect.sound, 0.1f);
  }
  const std::pair<const char*, Sound (*)()> tracks[]{{"BuildBGM", homeMusic}, {"WarBGM", warMusic}};
  for (const auto& [name, play] : tracks) {
    if (!wanted(name)) continue;
    beginChance(name);
    Sound sound = play();
    sound.level(-21, 10);
    keep(std::string("BGM/") + name, sound, 0.1f);
  }
}
