/*
 * Describes WonderFactory with its callable functions: loading and freeing the asset bundle,
 * creating wonders, and upgrading them by uid. A wonder can be made from a JSON string or from a
 * WonderData record, each with or without an atlas name.
 */
#include "base/WonderFactory.h"

#include "base/WonderBuilding.h"

namespace QuvLua {

DESCRIBE(WonderFactory, Object) {
  FUNCTIONS(Instance, LoadAssetbundle, FreeAssetbundle, Upgrade, CompleteUpgrade);
  // CreateWonder has four overloads, so its name alone would be ambiguous. Each is listed with its
  // full signature, and a new overload needs a line of its own here.
  FUNCTION(CreateWonder, Ref<WonderBuilding>(const std::string&));
  FUNCTION(CreateWonder, Ref<WonderBuilding>(const std::string&, const std::string&));
  FUNCTION(CreateWonder, Ref<WonderBuilding>(const std::shared_ptr<WonderData>&));
  FUNCTION(CreateWonder,
           Ref<WonderBuilding>(const std::shared_ptr<WonderData>&, const std::string&));
}

void WonderFactory::LoadAssetbundle(const Action& /*onDone*/) { NOT_BUILT(); }

void WonderFactory::FreeAssetbundle() { NOT_BUILT(); }

Ref<WonderBuilding> WonderFactory::CreateWonder(const std::string& /*json*/) { NOT_BUILT(); }

Ref<WonderBuilding> WonderFactory::CreateWonder(const std::shared_ptr<WonderData>& /*record*/) {
  NOT_BUILT();
}

Ref<WonderBuilding> WonderFactory::CreateWonder(const std::string& /*json*/,
                                                const std::string& /*atlas*/) {
  NOT_BUILT();
}

Ref<WonderBuilding> WonderFactory::CreateWonder(const std::shared_ptr<WonderData>& /*record*/,
                                                const std::string& /*atlas*/) {
  NOT_BUILT();
}

void WonderFactory::Upgrade(int /*uid*/) { NOT_BUILT(); }

void WonderFactory::CompleteUpgrade(int /*uid*/) { NOT_BUILT(); }

}  // namespace QuvLua
