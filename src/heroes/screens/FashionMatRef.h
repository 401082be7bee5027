#pragma once

namespace QuvData {

struct FashionMatRef {
  DESCRIBED(FashionMatRef)
};

struct RenderMatRef {
  DESCRIBED(RenderMatRef)
};

}  // namespace QuvData
