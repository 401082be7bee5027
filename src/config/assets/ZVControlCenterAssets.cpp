#include "config/assets/ZVControlCenterAssets.h"

namespace QuvData {

DESCRIBE(ZVControlCenterAssets, DataAsset) {}

}  // namespace QuvData
