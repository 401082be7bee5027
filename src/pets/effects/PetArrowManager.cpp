#include "pets/effects/PetArrowManager.h"

#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pets/effects/QelPetArrow.h"
#include "pets/fighting/UIQelPet.h"

namespace QelPet {

DESCRIBE(PetArrowManager, Component) {
  // Before whoever shoots: an arrow first flies on the next step, whether this was made for it or
  // for an earlier one.
  CLASS_MARK(StepOrder{-1});
}

Ref<PetArrowManager> PetArrowManager::Instance() {
  if (*live<PetArrowManager>) return *live<PetArrowManager>;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  Node* const node = Node::create("_PetArrowManager", scene ? scene->root.get() : nullptr);
  *live<PetArrowManager> = node->add<PetArrowManager>();
  return *live<PetArrowManager>;
}

void PetArrowManager::Close() {
  if (*live<PetArrowManager>) (*live<PetArrowManager>)->node().destroy();
  *live<PetArrowManager> = nullptr;
}

void PetArrowManager::AddArrow(const std::shared_ptr<QuvData::QelPetArrow>& arrow) {
  arrow->Enter();
  mArrows.push_back(arrow);
}

void PetArrowManager::onStep() {
  std::erase_if(mArrows, [](const auto& arrow) { return arrow->IsFinished(); });
  for (std::size_t i = 0; i < mArrows.size(); ++i) {
    const auto arrow = mArrows[i];
    arrow->FixedUpdate();
  }
}

// What still flies goes with it: nothing else would move it or take it away.
void PetArrowManager::onDestroy() {
  for (const auto& arrow : mArrows) arrow->Exit();
}

}  // namespace QelPet
