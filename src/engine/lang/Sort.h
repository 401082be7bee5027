// The one sort for everything that a battle orders. Equal items keep their order, and a comparison
// that contradicts itself (many of the game's do) still gives the same order on every machine.
#pragma once

#include <algorithm>
#include <functional>
#include <vector>

template <class T, class Less = std::less<>>
void stableSort(std::vector<T>& items, Less before = {}) {
  std::vector<T> merged;
  merged.reserve(items.size());
  for (std::size_t width = 1; width < items.size(); width *= 2) {
    merged.clear();
    for (std::size_t start = 0; start < items.size(); start += 2 * width) {
      std::size_t left = start, right = std::min(start + width, items.size());
      const std::size_t middle = right, end = std::min(start + 2 * width, items.size());
      while (left < middle || right < end) {
        const bool takeRight = left == middle || (right < end && before(items[right], items[left]));
        merged.push_back(std::move(items[takeRight ? right++ : left++]));
      }
    }
    items.swap(merged);
  }
}
