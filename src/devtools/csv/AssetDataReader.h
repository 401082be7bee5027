#pragma once

namespace ZVTools {

struct AssetDataReader {
  DESCRIBED(AssetDataReader)
};

}  // namespace ZVTools
