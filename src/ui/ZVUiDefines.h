#pragma once

namespace QuvUI {

struct ZVUiDefines {
  DESCRIBED(ZVUiDefines)
};

}  // namespace QuvUI
