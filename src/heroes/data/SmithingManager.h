#pragma once

namespace QuvData {

enum class SmithDataSk : int {};

struct ISmithAdapter {
  virtual ~ISmithAdapter() = default;
  DESCRIBED(ISmithAdapter)
};

struct SmithingManager {
  DESCRIBED(SmithingManager)
};

}  // namespace QuvData
