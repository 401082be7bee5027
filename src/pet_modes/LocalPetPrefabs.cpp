/*
 * Describes a component with five parts and defines its lookups, one for each kind of asset. The
 * getters hold NOT_BUILT() and no return statement, so that macro must not come back to them.
 */
#include "pet_modes/LocalPetPrefabs.h"

namespace QelPet {

DESCRIBE(LocalPetPrefabs, Component) { PARTS(pets, mats, uis, effects, clips); }

void LocalPetPrefabs::onWake() { NOT_BUILT(); }

void LocalPetPrefabs::onDestroy() { NOT_BUILT(); }

Ref<UIQelPet> LocalPetPrefabs::GetPrefabs(int /*pid*/) { NOT_BUILT(); }

Ref<Material> LocalPetPrefabs::GetMatPrefab(const std::string& /*mtName*/) { NOT_BUILT(); }

Ref<Node> LocalPetPrefabs::GetUIPrefab(const std::string& /*uiName*/) { NOT_BUILT(); }

Ref<Node> LocalPetPrefabs::GetEffectPrefab(const std::string& /*ename*/) { NOT_BUILT(); }

Ref<Clip> LocalPetPrefabs::GetAnimClip(const std::string& /*aname*/) { NOT_BUILT(); }

}  // namespace QelPet
