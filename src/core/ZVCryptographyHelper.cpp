#include "core/ZVCryptographyHelper.h"

namespace ZVTools {

DESCRIBE(ZVCryptographyHelper) {}

DESCRIBE(ZVCryptographyHelper_AesDataCnf) {}

}  // namespace ZVTools
