// The members of one alliance in the war.
#pragma once

#include "alliance/war/EWarStateData.h"

namespace EWarData {

struct EWarBattleMember {
  int code = 0;
  std::vector<std::shared_ptr<EWarMemberData>> join_members;
  std::shared_ptr<EWarStateData> state_data;

  const std::vector<std::shared_ptr<EWarMemberData>>& AllMembers() const { return join_members; }
  // Brings the members that are known up to date, and tells who watches them.
  void CloneProperties(const EWarBattleMember& newDt, bool isMe);
  DESCRIBED(EWarBattleMember)
};

}  // namespace EWarData
