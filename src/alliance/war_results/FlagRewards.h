// The badges that an alliance has won in wars. Each can be claimed once by every member.
#pragma once

#include "core/patterns/ASubject.h"

namespace Inv {
struct Item;
}

namespace EWarData {

struct FlagRewards : Gof::ASubject {
  int index = 0;  // names it when it is claimed
  std::string union_id, name;
  int flag = 0;        // its picture is "ES" and this number
  int can_reward = 0;  // above 0: can be claimed; below 0: not by this player
  int gold = 0;
  std::vector<std::shared_ptr<Inv::Item>> rewards;  // one of them is won
  DESCRIBED(FlagRewards)
};

struct BadgeData {
  int code = 0;
  std::vector<std::shared_ptr<FlagRewards>> bagde_list;
  std::vector<std::shared_ptr<Inv::Item>> first_reward;
  DESCRIBED(BadgeData)
};

}  // namespace EWarData
