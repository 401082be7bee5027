#include "heroes/data/HeroSkinAssets.h"

namespace QuvUI {

DESCRIBE(HeroSkinAssets, DataAsset) {}

}  // namespace QuvUI
