#include "engine/store/Bundle.h"

#include "engine/store/AssetStore.h"

DESCRIBE(Bundle, Asset) {}

Bundle::~Bundle() { NOT_BUILT(); }

std::string Bundle::file(const std::string& /*folder*/, const std::string& /*name*/) {
  NOT_BUILT();
}

bool Bundle::exists(const std::string& /*file*/) { NOT_BUILT(); }

Ref<Bundle> Bundle::load(const std::string& /*file*/) { NOT_BUILT(); }

Ref<Bundle> Bundle::fromBytes(std::string /*name*/, std::string /*bytes*/) { NOT_BUILT(); }

void Bundle::loadLater(const std::string& /*file*/, Delegate<void(Ref<Bundle>)> /*loaded*/) {
  NOT_BUILT();
}

void* Bundle::load(const std::string& /*name*/, const Type& /*type*/) { NOT_BUILT(); }

std::vector<Object*> Bundle::loadAll() { NOT_BUILT(); }

std::vector<std::string> Bundle::names() const { NOT_BUILT(); }

void Bundle::unloadWithAssets() { NOT_BUILT(); }

std::string Bundle::pack(const std::string& /*folder*/) { NOT_BUILT(); }
