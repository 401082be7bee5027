#pragma once

namespace QUVLocalization {

struct CN {
  DESCRIBED(CN)
};

struct KR {
  DESCRIBED(KR)
};

struct L {
  DESCRIBED(L)
};

struct RU {
  DESCRIBED(RU)
};

struct TR {
  DESCRIBED(TR)
};

}  // namespace QUVLocalization
