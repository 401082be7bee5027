#include "config/assets/ZVControlCenterAssets.h"

namespace QuvData {

DESCRIBE(ZVControlCenterAssets, DataAsset) {
  FIELDS(fnHasPersuse, fnHasFollow, fnHeroSoul, fnHeroStar, fnPetRaidUiNew, fnCheckTutName,
         fnCosplayItem);
}

Ref<ZVControlCenterAssets> ZVControlCenterAssets::Instance() { NOT_BUILT(); }

void ZVControlCenterAssets::UpdateConf() { NOT_BUILT(); }

}  // namespace QuvData
