/*
 * Keeps lists of templates on one component and lets other code fetch them through static methods.
 * The component enters itself in live when it wakes, and the getters search the lists of whichever
 * instance is entered there. They return null before one has woken, after it has been destroyed,
 * and when nothing matches.
 */
#include "unmade/pet_modes/cards/LocalPetPrefabs.h"

#include "engine/anim/Clip.h"
#include "engine/draw/Material.h"
#include "engine/object/Node.h"
#include "pets/fighting/UIQelPet.h"

namespace QelPet {

DESCRIBE(LocalPetPrefabs, Component) { PARTS(pets, mats, uis, effects, clips); }

// List and key come in as pointers to members, so one loop serves materials, nodes and clips.
// Empty entries are skipped, and of several with the same name the first wins.
template <class T, class Key>
static Ref<T> find(std::vector<Ref<T>> LocalPetPrefabs::*kind, Key T::*key, const Key& wanted) {
  if (!*live<LocalPetPrefabs>) return nullptr;
  for (const Ref<T>& one : (**live<LocalPetPrefabs>) .*kind) {
    if (one && (*one).*key == wanted) return one;
  }
  return nullptr;
}

void LocalPetPrefabs::onWake() {
  *live<LocalPetPrefabs> = this;
  // The getters depend on the instance in live, so its node has to outlast a change of scene.
  node().survivesScenes = true;
}

void LocalPetPrefabs::onDestroy() {
  // If a second instance has woken since, live points to that one, and the end of the first must
  // not clear it.
  if (*live<LocalPetPrefabs> == this) *live<LocalPetPrefabs> = nullptr;
}

Ref<UIQelPet> LocalPetPrefabs::GetPrefabs(int pid) {
  if (!*live<LocalPetPrefabs>) return nullptr;
  for (const Ref<UIQelPet>& pet : (*live<LocalPetPrefabs>)->pets) {
    if (pet && pet->objectID == pid) return pet;
  }
  return nullptr;
}

Ref<Material> LocalPetPrefabs::GetMatPrefab(const std::string& mtName) {
  return find<Material, std::string>(&LocalPetPrefabs::mats, &Material::name, mtName);
}

Ref<Node> LocalPetPrefabs::GetUIPrefab(const std::string& uiName) {
  return find(&LocalPetPrefabs::uis, &Node::name, uiName);
}

Ref<Node> LocalPetPrefabs::GetEffectPrefab(const std::string& ename) {
  return find(&LocalPetPrefabs::effects, &Node::name, ename);
}

Ref<Clip> LocalPetPrefabs::GetAnimClip(const std::string& aname) {
  return find<Clip, std::string>(&LocalPetPrefabs::clips, &Clip::name, aname);
}

}  // namespace QelPet
