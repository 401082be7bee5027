/*
 * Finds layers by name in a small table and joins several of them into one bit mask.
 */
#include "engine/camera/Layers.h"

namespace Layers {

namespace {
constexpr std::pair<int, std::string_view> names[] = {
    {Default, "Default"},     {UI, "UI"},       {Ground, "Ground"}, {Obstacles, "Obstacles"},
    {PetEffect, "PetEffect"}, {QelUI, "QelUI"}, {Pop, "Pop"},       {Dialog, "Dialog"},
    {Prompt, "Prompt"},       {Chat, "Chat"}};
}  // namespace

int number(std::string_view name) {
  for (const auto& [layer, known] : names) {
    if (known == name) return layer;
  }
  return -1;
}

unsigned mask(const std::vector<std::string>& names) {
  unsigned all = 0;
  for (const std::string& one : names) {
    // Unknown names are left out, as a shift by -1 is undefined. UI and Ground give 32 + 256 =
    // 288.
    if (const int layer = number(one); layer >= 0) all |= mask(layer);
  }
  return all;
}

}  // namespace Layers
