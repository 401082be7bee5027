// Pictures, effects, sounds and bundles that code and tables name are there.
#include "engine/store/Files.h"
#include "game/stand_ins/StandIn.h"
#include "tests/assets/Findings.h"
#include "tests/assets/Sources.h"

namespace files_test {

using Names = std::set<std::string>;

// What comes with the game, as "templates/effects/Heal" and as "Heal".
Names files() {
  Names names;
  for (const std::string& file : Files::list("assets")) {
    // Cut at the last dot; without a dot rfind gives npos and the whole name stays.
    const std::string plain = file.substr(0, file.rfind('.'));
    names.insert(plain);
    // Without a slash, npos + 1 wraps to 0, so the plain name goes in again and the set drops the
    // duplicate.
    names.insert(plain.substr(plain.rfind('/') + 1));
  }
  return names;
}

// All texts that the tables give under such a key, alone or in a list.
void eachIn(const std::string& folder, const char* key,
            const std::function<void(const std::string& file, const std::string& name)>& visit) {
  // The key may be an alternation such as "a|b", so it stands in a group that does not capture,
  // and the value remains group 1. A value is a list up to its first closing bracket or one text;
  // numbers and records do not match.
  const std::regex entry(fmt::format("\"(?:{})\": (\\[[^\\]]*\\]|\"[^\"]*\")", key)),
      text("\"([^\"]+)\"");
  for (const std::string& file : Files::list(folder)) {
    if (!file.ends_with(".json")) continue;
    const std::string content = Files::read(folder + "/" + file).value();
    // The iterators point into content, and those below into value, so both texts must outlive
    // their loops. One default iterator marks the end of both.
    for (std::sregex_iterator at(content.begin(), content.end(), entry), end; at != end; ++at) {
      const std::string value = (*at)[1];
      for (std::sregex_iterator one(value.begin(), value.end(), text); one != end; ++one)
        visit(file, (*one)[1]);
    }
  }
}

constexpr const char* tables = "backend/data/tables";

TEST(NamedFiles, SoundsAreThere) {
  const Names known = files();
  Findings found;
  const auto look = [&](const std::string& file, const std::string& name) {
    if (!known.contains("sounds/Music/SE/" + name)) found.add(name, file);
  };
  const std::string sound = "(?:Buildings|Buttons|Pets|Shots|Units)/\\w+";
  Sources::each(std::regex("\"(" + sound + ")\""),
                [&](const SourceFile& file, const std::string& name) { look(file.path, name); });
  const std::regex kind(sound);
  // Here any key may name a sound, so the form of the text decides: "Shots/x" is looked up as
  // "sounds/Music/SE/Shots/x", others are passed over.
  for (const char* folder : {tables, "assets"}) {
    eachIn(folder, "\\w+", [&](const std::string& file, const std::string& name) {
      if (std::regex_match(name, kind)) look(file, name);
    });
  }
  found.expectOnly({});
}

TEST(NamedFiles, BundlesAreThere) {
  const Names known = files();
  Findings found;
  const auto look = [&](const std::string& file, const std::string& name) {
    // A bundle is a folder here. The set is sorted, so if anything lies in
    // "packaged/qelbuilds.corvu3d/", the first name not below that start begins with it, and one
    // search is enough.
    const std::string start = "packaged/" + text::lower(name) + ".corvu3d/";
    const auto first = known.lower_bound(start);
    if (first == known.end() || !first->starts_with(start)) found.add(name, file);
  };
  Sources::each(std::regex("(?:LoadAssetBundle(?:Immediate)?\\(|AbName = )\"([^\"]+)\""),
                [&](const SourceFile& file, const std::string& name) { look(file.path, name); });
  eachIn(tables, "atlasName", look);
  found.expectOnly(
      {{"avatar/armies", "only for reviewers of stores"},
       {"qelbuilds", "unless the settings ask for it, walls show the rune they have"}});
}

TEST(NamedFiles, EffectsAreThere) {
  const Names known = files();
  Findings found;
  eachIn(tables, "effect_name|ui_effect_name|ename",
         [&](const std::string& file, const std::string& name) {
           if (!known.contains(name)) found.add(name, file);
         });
  found.expectOnly({});
}

// It unloads them with its scene. What else shows the ground does so by its material.
TEST(NamedFiles, PicturesOfTheGroundAreShownByItAlone) {
  Names ofGround;
  eachIn("assets/scenes", "textures",
         [&](const std::string&, const std::string& name) { ofGround.insert(name); });
  // Without this, a renamed key would leave nothing to compare and the test would pass.
  EXPECT_FALSE(ofGround.empty());
  Findings found;
  // The pattern includes the quotes around the key, so the ground's own "textures" do not match
  // here.
  eachIn("assets", "texture", [&](const std::string& file, const std::string& name) {
    if (ofGround.contains(name)) found.add(name, file);
  });
  found.expectOnly({});
}

// The program draws what has no file, but only what it knows by the name.
TEST(NamedFiles, PicturesTellWhatTheyStandFor) {
  const Names known = files();
  Findings found;
  eachIn(tables, "\\w*[Ss]prite|\\w*[Ii]con",
         [&](const std::string& file, const std::string& name) {
           const standIn::Words words(name);
           // A name needs a file only if all three fail: it is no symbol and yields no letters as
           // a building or as a figure.
           const bool drawn = standIn::isSymbol(words) || standIn::buildingLetters(words) > 0 ||
                              standIn::figureLetters(words) > 0;
           if (!drawn && !known.contains(name)) found.add(name, file);
         });
  found.expectOnly({});
}

}  // namespace files_test
