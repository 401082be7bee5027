/*
 * Declares EWarBattleMember as a standalone struct in namespace EWarData.
 */
#pragma once

namespace EWarData {

struct EWarBattleMember {
  DESCRIBED(EWarBattleMember)
};

}  // namespace EWarData
