// Code, guides and tutorials look for nodes by paths: each must lead to one.
#include "engine/store/Files.h"
#include "engine/store/Json.h"
#include "tests/assets/AllTemplates.h"
#include "tests/assets/Findings.h"
#include "tests/assets/Sources.h"

namespace paths_test {

// All paths from any node to one below it, and all names.
class Paths {
 public:
  Paths() {
    for (const auto& [place, top, isScene] : templates_.all()) walk(*top, {});
    // What code makes and names itself.
    Sources::each(std::regex("(?:create|sprite|addMarker)\\((?:\\*\\w+, )?\"([^\"]+)\""),
                  [&](const SourceFile&, const std::string& name) { known_.insert(name); });
  }
  bool lead(const std::string& path) const { return known_.contains(path); }
  bool areNames(const std::string& name) const { return tops_.contains(name); }

 private:
  void walk(const Node& node, std::vector<std::string> above) {
    above.emplace_back();
    for (std::string& path : above) {
      path += (path.empty() ? "" : "/") + node.name;
      known_.insert(path);
    }
    tops_.insert(node.name);
    for (const Node* below : node.children()) walk(*below, above);
  }

  AllTemplates templates_;
  std::unordered_set<std::string> known_, tops_;
};

// Code puts copies of templates into the scene: the path goes on in the template.
std::string fromCopy(const std::string& path) {
  const std::size_t copy = path.find("(Clone)");
  if (copy == path.npos) return path;
  return text::replace(path.substr(path.rfind('/', copy) + 1), "(Clone)", "");
}

// Units and buildings are put together by code, each as it needs.
bool isModel(const std::string& file) {
  return std::ranges::any_of(
      std::array{"src/battle/", "src/game/", "src/pets/", "src/unmade/pets/"},
      [&](const char* folder) { return file.starts_with(folder); });
}

TEST(Paths, ThatCodeLooksForLeadSomewhere) {
  const Paths paths;
  Findings found;
  // Maps are asked in the same way, for their own names.
  Sources::each(std::regex("^(?!.*(?:Value|Type::|map\\(\\)|row\\.|npos|info\\.|data\\.)).*?"
                           "(?:find|findBelow)(?:<[\\w:]+>)?\\(\"([A-Za-z0-9][^\"]*)\"\\)",
                           std::regex::ECMAScript | std::regex::multiline),
                [&](const SourceFile& file, const std::string& path) {
                  if (!isModel(file.path) && !paths.lead(path)) found.add(path, file.path);
                });
  Sources::each(std::regex("[^T]\\(?\"(\\w[^\"\\n/:%{]*/[^\"\\n/:%{]*/[^\"\\n:%{]*\\w)\""),
                [&](const SourceFile& file, const std::string& path) {
                  const std::string plain = fromCopy(path);
                  const bool isPath = paths.areNames(plain.substr(0, plain.find('/')));
                  if (isPath && !paths.lead(plain)) found.add(path, file.path);
                });
  found.expectOnly({{"BuildingBase", "of the model of a building"},
                    {"BuildingRoot/AnimEye", "of the model of a beast tower"},
                    {"IconLock", "locked stages are grey"},
                    {"IconShield", "stages have a star in its place"},
                    {"Root/Avatar*", "of the model of a hero"},
                    {"view/Spectators", "arenas have none"}});
}

TEST(Paths, OfGuidesLeadSomewhere) {
  const Paths paths;
  Findings found;
  for (const char* const name : {"achievements", "tutorial_intros", "tutorial_templates"}) {
    const std::string table = text::format("backend/data/tables/cnf_client_{0}.json", {name});
    const Value content = json::read(Files::read(table).value(), table);
    for (const Value& row : *content.map()->find("rows")->list()) {
      for (const auto& [column, argument] : *row.map()) {
        std::string path = fromCopy(argument.text());
        const std::size_t card = path.find("/BID_");  // the shop makes these
        if (card != path.npos) path.resize(card);
        if (path.find('/') != path.npos && !paths.lead(path)) found.add(path, table);
      }
    }
  }
  found.expectOnly({});
}

}  // namespace paths_test
