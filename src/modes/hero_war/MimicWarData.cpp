/*
 * Turns entries of the battle log into frame numbers and lines of text. Report() asks the script
 * module first and otherwise fills a format that GetTypeFormat() picks by side and type. The names
 * in it come from the hero, the town or the kind of command.
 */
#include "modes/hero_war/MimicWarData.h"

#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/hero_war/MimicWarManager.h"
#include "ui/windows/QuvUIUtility.h"

namespace MimicWar {

DESCRIBE(MimicRoad) { FIELDS(id, distance, avatars); }

DESCRIBE(MimicTown) { FIELDS(side, avatar, name, hp); }

DESCRIBE(MimicInit) { FIELDS(buffers, towns, roads); }

DESCRIBE(MimicCmd) { FIELDS(time, side, avatar, hp, type, value, desc, arg_1, arg_2, arg_3); }

int MimicCmd::Frame(float timePerFrame) const {
  // At 0.5 seconds per frame, a command at 1.5 seconds plays in frame 3; a frame time of 0 puts
  // them all in frame 0.
  return timePerFrame == 0 ? 0 : num::toInt(time / timePerFrame);
}

// The Mercenary bears the name of his player, whom the opponent's isn't.
static std::string nameOf(int avatar, bool own) {
  if (avatar == HID_Mercenary && !own) return Conf::LangMappingKeys::GetString("HM_Mercenary");
  // Avatar 0 stands for the town, named after the town center's config row, or left empty if there
  // is none.
  if (avatar != 0) return QuvUIUtility::GetHeroName(avatar);
  const auto town = Conf::BuildingConfManager::Instance()->GetData(BID_TownCenter);
  return town ? Conf::LangMappingKeys::GetString(town->name) : "";
}

std::string MimicCmd::Name() const {
  const std::string name = Conf::LangMappingKeys::GetString("MimicCmd_" + type);
  // A kind without a translation shows its raw type.
  return name.empty() ? type : name;
}

std::string MimicCmd::Report() const {
  const std::string name = nameOf(avatar, side == "player");
  const std::string own = MimicWarManager::Instance()->GetCmdReport(*this);
  if (!own.empty()) return own;
  if (type == "damage") return text::format(GetTypeFormat(), {name, Value(value).text()});
  // These formats speak of the unit, so {0} is its name. For other kinds, such as "skill", {0} is
  // the name of the kind.
  const bool named = type == "attack" || type == "dead" || type == "move";
  return text::format(GetTypeFormat(), {named ? name : Name()});
}

std::string MimicCmd::GetTypeFormat() const {
  // Green marks the player's own side, red the other. Side and event are joined before the lookup,
  // so the language table is asked for the whole sentence with its placeholders; {1} occurs in the
  // damage text alone.
  const std::string who = side == "player" ? "[00ff00][我][-]{0}" : "[ff0000][敌][-]{0}";
  const std::string what = type == "attack"   ? "发起攻击！"
                           : type == "damage" ? "受到{1}伤害！"
                           : type == "dead"   ? "死亡！"
                           : type == "move"   ? "移动！"
                                              : "！";
  return Conf::LangMappingKeys::GetStringEx(who + what);
}

std::string MimicCmd::ToString() const {
  return type == "result" ? MimicWarManager::Instance()->GetCmdString(*this) : "MimicWar.MimicCmd";
}

DESCRIBE(MimicWarData) { FIELDS(code, init, player, oppo, cmds); }

}  // namespace MimicWar
