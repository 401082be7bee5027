// What a line of a pet battle's record tells: a blow, a skill, or an effect that begins or ends.
#pragma once

namespace QelPet {

enum class RAtkSk : int {
  None = -1,
  Normal = 0,
  Skill = 10,
  Debuff = 20,
  StartBuff = 30,
  EndBuff = 40
};

}  // namespace QelPet
