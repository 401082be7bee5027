// Whether a unit walks or flies, which decides who can hit it.
#pragma once

enum ArmyType : int { AT_Ground = 0, AT_Air = 1 };
