/*
 * Gathers the nodes of scenes, program templates and bundles into one list of plain pointers, for
 * which the scenes and bundles are kept in members beside it.
 */
#include "tests/assets/AllTemplates.h"

#include <filesystem>

#include "engine/object/TemplateFile.h"
#include "engine/store/AssetStore.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"

AllTemplates::AllTemplates() {
  const AssetFiles& files = Resources::store().files();
  for (const char* const name : {"Gateway", "VersionCheck", "Start", "Login", "2dtest"}) {
    scenes_.push_back(TemplateFile::loadScene(name));
    // The pointer is to the node, not to its slot in scenes_, so it stays good when that vector
    // grows.
    all_.push_back({fmt::format("scene {}", name), scenes_.back().get(), true});
    for (const Component* one : scenes_.back()->allBelow<Component>(true))
      inScenes_.insert(&one->type());
  }
  for (const std::string& name : TemplateFile::names(files))
    all_.push_back({name, Resources::load<Node>(name)});
  const std::string folder = Files::application() + "/packaged";
  for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
    if (entry.path().extension() == ".corvu3d") addBundle(entry.path());
  }
}

void AllTemplates::addBundle(const std::string& file) {
  const Ref<Bundle>& bundle = bundles_.emplace_back(Bundle::load(file));
  const std::string name = std::filesystem::path(file).stem();
  for (Object* asset : bundle->loadAll()) {
    // A bundle may hold other assets too; the cast gives null for them and they are passed over.
    if (const auto* node = dynamic_cast<const Node*>(asset))
      all_.push_back({name + ": " + node->name, node});
  }
}
