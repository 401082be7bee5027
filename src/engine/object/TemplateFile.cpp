#include "engine/object/TemplateFile.h"

std::unique_ptr<Node> TemplateFile::load(AssetStore& /*store*/, const std::string& /*name*/) {
  NOT_BUILT();
}

std::vector<std::string> TemplateFile::names(const AssetFiles& /*files*/) { NOT_BUILT(); }

void TemplateFile::offerScenes() { NOT_BUILT(); }
