// Makes the command of a skill by the id of the skill.
#pragma once

#include "core/patterns/Singleton.h"

class QELObject;

namespace QelPet {

struct APetSkillCmd;
struct PetData;

struct PetCmdFactory : Gof::Singleton<PetCmdFactory> {
  PetCmdFactory();

  std::shared_ptr<APetSkillCmd> NewSkillCmd(const std::string& skillId,
                                            const std::shared_ptr<PetData>& data,
                                            QELObject* target);

 private:
  Dictionary<std::string, const Type*> sCmdDict;
  DESCRIBED(PetCmdFactory)
};

}  // namespace QelPet
