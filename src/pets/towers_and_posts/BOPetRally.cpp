/*
 * Runs a rally marker's button, one class serving both the order and the boss button, told apart
 * by eType. A click changes the marker through QelPetRally, then SetInfo reads the record again
 * for the label.
 */
#include "pets/towers_and_posts/BOPetRally.h"

#include "engine/widgets/Label.h"
#include "net/session/SnsGameManager.h"
#include "pets/towers_and_posts/PetRallyData.h"
#include "pets/towers_and_posts/QelPetRally.h"

namespace QelPet {

DESCRIBE(BOPetRally, BuildingOperate) {
  PART(txtInfo, "Info");
  HANDLERS(OnClick);
}

void BOPetRally::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  SetInfo();
}

void BOPetRally::OnClick() {
  SnsGameManager::instance()->SaveMapDataImmediate(true);
  if (auto* const rally = dynamic_cast<QelPetRally*>(mBuilding.get())) {
    if (eType == OPERATE_SetBoss) rally->SetBoss();
    if (eType == OPERATE_SetOrder) rally->SetOrder();
  }
  SetInfo();
}

// Gives for example "O=3" or "B=1"; whatever is not OPERATE_SetBoss shows the order. Without
// marker, record or label the text stays as it was.
void BOPetRally::SetInfo() {
  const auto* const rally = dynamic_cast<QelPetRally*>(mBuilding.get());
  if (!rally || !rally->Data() || !txtInfo) return;
  txtInfo->text(eType == OPERATE_SetBoss ? fmt::format("B={}", rally->Data()->boss)
                                         : fmt::format("O={}", rally->Data()->order));
}

}  // namespace QelPet
