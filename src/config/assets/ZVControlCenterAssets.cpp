#include "config/assets/ZVControlCenterAssets.h"

#include "config/core/GameplayConfManager.h"
#include "engine/store/Resources.h"

namespace QuvData {

DESCRIBE(ZVControlCenterAssets, DataAsset) {
  FIELDS(fnHasPersuse, fnHasFollow, fnHeroSoul, fnHeroStar, fnPetRaidUiNew, fnCheckTutName,
         fnCosplayItem);
}

Ref<ZVControlCenterAssets> ZVControlCenterAssets::Instance() {
  // Kept: what the login wrote into it must outlive the clearing away of assets after battles.
  static Static<Ref<ZVControlCenterAssets>> kept;
  if (!*kept) *kept = Resources::load<ZVControlCenterAssets>("ZVControlCenterAssets");
  return *kept;
}

void ZVControlCenterAssets::UpdateConf() {
  for (const Field& field : typeOf<ZVControlCenterAssets>().fields) {
    if (field.owner == &typeOf<ZVControlCenterAssets>())
      field.set(this, Conf::GameplayConfManager::Instance()->GetConfField(field.name));
  }
}

}  // namespace QuvData
