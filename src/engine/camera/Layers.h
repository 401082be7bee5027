// The layers of nodes, by number and name. Cameras draw by layer, rays hit by layer, and screens of
// one layer close each other.
#pragma once

namespace Layers {

inline constexpr int Default = 0, UI = 5, Ground = 8, Obstacles = 9, PetEffect = 10, QelUI = 11,
                     Pop = 12, Dialog = 13, Prompt = 14, Chat = 15;

int number(std::string_view name);  // -1 when there is no such layer
constexpr unsigned mask(int layer) { return 1u << layer; }
unsigned mask(const std::vector<std::string>& names);

}  // namespace Layers
