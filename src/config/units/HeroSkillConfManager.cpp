/*
 * Holds a fixed set of hero skills, their values by hero level and the ratios that limit blessings
 * by difficulty. Init creates a SkillConf for the marked fields and files it in mDict under the
 * mark's id. ParseServerConf only fills skills that it finds there, so Init has to come first. The
 * other two tables are kept as lists and searched in order.
 */
#include "config/units/HeroSkillConfManager.h"

#include "config/core/QuvIDAttribute.h"
#include "config/core/TableFile.h"
#include "config/units/SkillConf.h"

namespace Conf {

DESCRIBE(SkillValUpgradeConf) { FIELDS(army_level, probability, objectID, count); }

DESCRIBE(SkillValConf) { FIELDS(hero_level, skill_type, upgradeData); }

DESCRIBE(ArtifactRestricionConf) { FIELDS(dif_level, effect_blesss_ratio); }

DESCRIBE(HeroSkillConfManager, Conf::AConf) {
  FIELDS(whirlwind, aurora, supportCall, footCall, summon_01, shockwave_01, whirlwind_01,
         whirlwind_02, flashStorm, production, thump, stonebowler, rockFall, followSupport);
  // These marks tell Init which id belongs to which field; a new skill needs its field listed
  // above and a mark here.
  MARK(whirlwind, QuvSkillIDAttribute{QELSkillID::Whirlwind});
  MARK(aurora, QuvSkillIDAttribute{QELSkillID::Aurora});
  MARK(supportCall, QuvSkillIDAttribute{QELSkillID::SupportCall});
  MARK(footCall, QuvSkillIDAttribute{QELSkillID::FootCall});
  MARK(summon_01, QuvSkillIDAttribute{QELSkillID::Summon_01});
  MARK(shockwave_01, QuvSkillIDAttribute{QELSkillID::Shockwave_01});
  MARK(whirlwind_01, QuvSkillIDAttribute{QELSkillID::Whirlwind_01});
  MARK(whirlwind_02, QuvSkillIDAttribute{QELSkillID::Whirlwind_02});
  MARK(flashStorm, QuvSkillIDAttribute{QELSkillID::FlashStorm});
  MARK(production, QuvSkillIDAttribute{QELSkillID::Production});
  // Field and id have different names here, and the mark is what counts.
  MARK(thump, QuvSkillIDAttribute{QELSkillID::Thunderstrike});
  MARK(stonebowler, QuvSkillIDAttribute{QELSkillID::Stonebowler});
  MARK(rockFall, QuvSkillIDAttribute{QELSkillID::RockFall});
  MARK(followSupport, QuvSkillIDAttribute{QELSkillID::FollowSupport});
}

void HeroSkillConfManager::Init() {
  BaseConf::Init();
  mDict.clear();
  MakeMarkedRows<SkillConf, QuvSkillIDAttribute>(
      [this](const QuvSkillIDAttribute& mark, const std::shared_ptr<SkillConf>& skill) {
        // The type comes from the mark, so a skill has it even before the server sends a row.
        skill->type = mark.SKID;
        mDict[mark.SKID] = skill;
      });
  mSkillValCnfs.clear();
}

void HeroSkillConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  FillSkillDataToDict(RowsOf(tables, "cnf_client_hero_skills"));
  // Rows that agree in both hero level and skill type form one SkillValConf, with their details in
  // its upgradeData.
  CopyCombatDataToConfList<SkillValUpgradeConf>(
      mSkillValCnfs, RowsOf(tables, "cnf_client_hero_skill_vals"), {"hero_level", "skill_type"},
      &HeroSkillConfManager::CheckEnumKeyVal);
  ParseArtifactRestrictions(tables);
}

std::shared_ptr<SkillConf> HeroSkillConfManager::GetData(QELSkillID sId) { return mDict.get(sId); }

// Both keys must match exactly; a hero level that is not listed gives null, not the row of a lower
// level.
std::shared_ptr<SkillValConf> HeroSkillConfManager::GetSkillValConf(int hero_level,
                                                                    QELSkillID sId) {
  for (const std::shared_ptr<SkillValConf>& row : mSkillValCnfs) {
    if (row->hero_level == hero_level && row->skill_type == sId) return row;
  }
  return nullptr;
}

// Relies on the list running from the highest dif_level down, so that the first row not above
// difLv is the closest one. With rows for 30, 20 and 10, a difLv of 25 passes over 30 and takes
// 20.
int HeroSkillConfManager::GetSkillRConf(int difLv) {
  for (const ArtifactRestricionConf& row : cnf_army_bless_restriction) {
    if (row.dif_level <= difLv) return row.effect_blesss_ratio;
  }
  // Reached when difLv lies below every row, or when there are no rows.
  return 100;
}

void HeroSkillConfManager::FillSkillDataToDict(const TableRows& rows) {
  for (const TableRow& row : rows) {
    QELSkillID type{};
    if (!ReadKey(row, "type", type)) continue;
    // A type that Init did not file is skipped; the table cannot add skills.
    if (const std::shared_ptr<SkillConf> skill = GetData(type))
      CopyCombatDataToObject(row, skill, typeOf<SkillUpgradeConf>());
  }
}

void HeroSkillConfManager::ParseArtifactRestrictions(const TableFile& tables) {
  const TableRows* const rows = FindRows(tables, "cnf_army_bless_restriction");
  // Without the table the list from an earlier message stays in force.
  if (!rows) return;
  cnf_army_bless_restriction = ReadList<std::vector<ArtifactRestricionConf>>(*rows);
  // GetSkillRConf needs this order: with the lowest level first, it would stop at that row for any
  // higher difficulty too. Being stable, the sort lets the first listed of two equal levels win.
  std::ranges::stable_sort(cnf_army_bless_restriction, std::greater(),
                           &ArtifactRestricionConf::dif_level);
}

}  // namespace Conf
