#pragma once

namespace SkrelFramework {

struct AA {
  virtual ~AA() = default;
  DESCRIBED(AA)
};

struct BB : AA {
  DESCRIBED(BB)
};

struct CC : BB {
  DESCRIBED(CC)
};

struct ClsDlg {
  DESCRIBED(ClsDlg)
};

}  // namespace SkrelFramework
