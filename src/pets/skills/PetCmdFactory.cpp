/*
 * Makes a new command for a skill id and binds it to a pet and a target. The constructor fills the
 * table from ids to types; NewSkillCmd looks the id up, makes an object of that type and calls Exe
 * on it before handing it out. An unknown id is logged and gives null, so callers have to test the
 * result.
 */
#include "pets/skills/PetCmdFactory.h"

#include "pets/fighting/PetData.h"
#include "pets/skills/APetSkillCmd.h"
#include "pets/skills/RageOfRockConf.h"

namespace QelPet {

DESCRIBE(PetCmdFactory) {}

PetCmdFactory::PetCmdFactory() {
  const auto add = [this](const std::string& number, const std::string& ending, const Type& type) {
    // One call fills three keys: "06" with "Sec" gives 5006Sec, 5206Sec and 5306Sec. The table
    // keeps the address of the type, which must therefore outlive the factory.
    for (const char* kind : {"50", "52", "53"}) sCmdDict[kind + number + ending] = &type;
  };
  add("01", "", typeOf<CleavedSkySkill>());
  add("02", "", typeOf<TwinCureSkill>());
  add("03", "", typeOf<ForgetFogSkill>());
  add("04", "", typeOf<WorrySkill>());
  add("05", "", typeOf<BlazeSkill>());
  add("06", "", typeOf<TrampleSkill>());
  add("06", "Sec", typeOf<TrampleSecSkill>());
  add("07", "", typeOf<CharmSingSkill>());
  add("08", "", typeOf<GhostStormSkill>());
  add("08", "Sec", typeOf<GhostStormSecSkill>());
  add("09", "", typeOf<RageOfRockSkill>());
  add("10", "", typeOf<MirrorOfDummySkill>());
  add("11", "", typeOf<KissOfBlessSkill>());
  add("12", "", typeOf<CureOfRainSkill>());
}

std::shared_ptr<APetSkillCmd> PetCmdFactory::NewSkillCmd(const std::string& skillId,
                                                         const std::shared_ptr<PetData>& data,
                                                         QELObject* target) {
  const auto* const type = sCmdDict.find(skillId);
  if (!type) {
    Log::error("Can not find skill cmd {}", skillId);
    return nullptr;
  }
  // The cast is not checked, so a type added to the table must derive from APetSkillCmd.
  const auto command = std::static_pointer_cast<APetSkillCmd>((*type)->make());
  command->Exe(data, target);
  return command;
}

}  // namespace QelPet
