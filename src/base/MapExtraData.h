#pragma once

namespace QuvData {

struct MapExtraData {
  DESCRIBED(MapExtraData)
};

}  // namespace QuvData
