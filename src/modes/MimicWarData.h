/*
 * Declares the structs that make up a mimic war log, from the whole record down to single
 * commands, roads and towns.
 */
#pragma once

namespace MimicWar {

struct MimicCmd {
  DESCRIBED(MimicCmd)
};

struct MimicInit {
  DESCRIBED(MimicInit)
};

struct MimicRoad {
  DESCRIBED(MimicRoad)
};

struct MimicTown {
  DESCRIBED(MimicTown)
};

struct MimicWarData {
  DESCRIBED(MimicWarData)
};

}  // namespace MimicWar
