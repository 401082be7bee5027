/*
 * Tells ground from air as 0 and 1, which convert to int without a cast.
 */
#pragma once

enum ArmyType : int { AT_Ground = 0, AT_Air = 1 };
