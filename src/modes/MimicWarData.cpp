/*
 * Describes the log of one mimic war. MimicWarData pairs the starting state in init with the
 * commands in cmds, and MimicInit in turn groups the buffers, towns and roads.
 */
#include "modes/MimicWarData.h"

namespace MimicWar {

DESCRIBE(MimicRoad) { FIELDS(id, distance, avatars); }

DESCRIBE(MimicTown) { FIELDS(side, avatar, name, hp); }

DESCRIBE(MimicInit) { FIELDS(buffers, towns, roads); }

DESCRIBE(MimicCmd) { FIELDS(time, side, avatar, hp, type, value, desc, arg_1, arg_2, arg_3); }

// Takes timePerFrame from the caller, so the command need not store it, and being const it leaves
// the command unchanged.
int MimicCmd::Frame(float /*timePerFrame*/) const { NOT_BUILT(); }

std::string MimicCmd::Report() const { NOT_BUILT(); }

std::string MimicCmd::GetTypeFormat() const { NOT_BUILT(); }

std::string MimicCmd::ToString() const { NOT_BUILT(); }

DESCRIBE(MimicWarData) { FIELDS(code, init, player, oppo, cmds); }

}  // namespace MimicWar
