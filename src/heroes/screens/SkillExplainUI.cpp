/*
 * Fills the panel that explains a hero's skill with its name, icon, text, strength and range at a
 * given level. Init does all of this and keeps the callback that OnClickClose later calls, so it
 * has to run before the panel can be closed. ValuesOf finds the numbers by trying the
 * configuration types one after another.
 */
#include "heroes/screens/SkillExplainUI.h"

#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "heroes/data/HeroData.h"
#include "l10n/LangMappingKeys.h"
#include "ui/display/CustomUISettings.h"
#include "ui/texts_and_pictures/UILabelEx.h"

using Conf::LangMappingKeys;

DESCRIBE(SkillExplainUI, Component) {
  PARTS(skillName, attackValuePre, attackValuePost, attackRangePre, attackRangePost, skillDesc,
        skillIcon);
  HANDLERS(OnClickClose);
}

void SkillExplainUI::Init(QELSkillID skillID, int level, const OnClose& onClose) {
  OnCloseEvent = onClose;
  const std::string skill = enumText(skillID);
  const std::string name = LangMappingKeys::GetString("HM_" + skill);
  // Level 2 adds "(+2)" to the name; below level 1 the name stands alone.
  skillName->text(level < 1 ? name : fmt::format("{}(+{})", name, level));
  const bool speedsUp = skillID == QELSkillID::Production;
  attackValuePre->text(LangMappingKeys::GetString(speedsUp ? "ITT_Accelerate" : "IBI_DAMAGE"));
  attackRangePre->text(LangMappingKeys::IBI_RANGE());
  const Values values = ValuesOf(skillID, level);
  attackValuePost->text(fmt::format("{}{}", values.attack, speedsUp ? "%" : ""));
  // A negative range means that the skill has none, while 0 is still shown as a number.
  attackRangePost->text(values.range < 0 ? "--" : text::shown(values.range));

  const std::string key = "HM_" + skill + "Desc";
  // A text for the exact level wins, such as "HM_ProductionDesc2"; if it is empty, the general
  // "HM_ProductionDesc" is used.
  const std::string ofLevel = LangMappingKeys::GetString(key + std::to_string(level));
  skillDesc->text(ofLevel.empty() ? LangMappingKeys::GetString(key) : ofLevel);
  const auto row = Conf::HeroSkillConfManager::Instance()->GetData(skillID);
  skillIcon->picture(row && !row->name.empty() ? row->name : "Skill-" + skill);
  skillIcon->naturalSize();
}

void SkillExplainUI::SetHero(const std::shared_ptr<HeroData>& hero) {
  if (!hero) return;
  if (!mUiSettings) mUiSettings = get<QuvUI::CustomUISettings>();
  if (mUiSettings) mUiSettings->SetUIIndex(hero->extra_slot > 0 ? 1 : 0);
}

void SkillExplainUI::OnClickClose() { OnCloseEvent(); }

SkillExplainUI::Values SkillExplainUI::ValuesOf(QELSkillID skillID, int level) {
  const auto skill = Conf::HeroSkillConfManager::Instance()->GetData(skillID);
  Values values;
  // Writes the values only if the skill is of type Row and has data for the level, so the calls
  // below can follow each other without undoing a match. The level is the index itself: five
  // entries serve levels 0 to 4, and any other level leaves the defaults.
  const auto read = [&]<class Row>(std::type_identity<Row>, const auto& rangeOf) {
    const auto row = std::dynamic_pointer_cast<Row>(skill);
    if (!row || level < 0 || level >= std::ssize(row->upgradeData)) return;
    values = {row->upgradeData[level]->attackValue, rangeOf(*row->upgradeData[level])};
  };
  const auto itsRange = [](const Conf::SkillUpgradeConf& row) { return row.attackRange; };
  const auto noRange = [](const Conf::SkillUpgradeConf&) { return 0.0f; };
  // Init turns this -1 into "--", unlike the 0 of noRange.
  const auto hasNone = [](const Conf::SkillUpgradeConf&) { return -1.0f; };
  read(std::type_identity<Conf::WhirlwindConf>(), itsRange);
  read(std::type_identity<Conf::AuroraConf>(), itsRange);
  read(std::type_identity<Conf::FlashStormConf>(), itsRange);
  read(std::type_identity<Conf::ProductionConf>(), noRange);
  read(std::type_identity<Conf::ThunderstrikeConf>(), noRange);
  // This skill's range is the radius in its own kind of upgrade row, so it needs its own reader.
  read(std::type_identity<Conf::StonebowlerConf>(),
       [](const Conf::StonebowlerUpgradeConf& row) { return row.rndRadius; });
  read(std::type_identity<Conf::RockFallConf>(), hasNone);
  read(std::type_identity<Conf::FollowSupportConf>(), hasNone);
  return values;
}
