#include "engine/lang/Static.h"

#include <vector>

namespace {
std::vector<std::function<void()>>& ends() {
  static std::vector<std::function<void()>> all;
  return all;
}
}  // namespace

void Statics::onReset(std::function<void()> end) { ends().push_back(std::move(end)); }

void Statics::reset() {
  while (!ends().empty()) {
    const std::function<void()> end = std::move(ends().back());
    ends().pop_back();
    end();
  }
}
