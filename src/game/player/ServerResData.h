// Amounts of resources in a reply of the server. Those below 0 were not told.
#pragma once

struct ServerResData {
  int gem = -1;
  int oil = -1;  // food
  int iron = -1, gold = -1;
  int arena_coin = -1, pet_coin = -1;
  DESCRIBED(ServerResData)
};
