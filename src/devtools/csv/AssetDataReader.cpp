#include "devtools/csv/AssetDataReader.h"

namespace ZVTools {

DESCRIBE(AssetDataReader) {}

}  // namespace ZVTools
