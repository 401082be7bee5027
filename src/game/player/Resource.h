// What things cost. Servers and saved bases use the numbers; the HUD shows the first ones.
#pragma once

enum Resource : int {
  RESOURCE_Gold = 0,
  RESOURCE_Food = 1,
  RESOURCE_Diamond = 2,
  RESOURCE_WarPoints = 3,
  RESOURCE_Honor = 4,
  RESOURCE_Iron = 5,
  RESOURCE_Cash = 6,
  RESOURCE_Wonder_Gold = 7,
  RESOURCE_Wonder_Silver = 8,
  RESOURCE_Arena_Coin = 9
};
