// Each troop has all that troops need. What is missing says its place; the head of
// battle/units/UnitTemplates.h lists them all.
#include "battle/units/UnitTemplates.h"
#include "config/modes/BlessingData.h"
#include "config/modes/CnfBlessingManager.h"
#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/units/AvatarConf.h"
#include "game/stand_ins/StandIn.h"
#include "l10n/LangConfManager.h"
#include "l10n/LangMappingKeys.h"
#include "tests/assets/Findings.h"
#include "tests/battle/Battlefield.h"
#include "ui/windows/QuvUIUtility.h"

namespace {

struct Troops : BaseWithTables {};

TEST_F(Troops, AreKnownEverywhere) {
  load<Conf::ShopItemConfManager, Conf::CnfBlessingCategoryManager>();
  Conf::LangConfManager::Instance()->LoadBuiltInAssets();
  const std::string sounds = *Files::read("assets/templates/_MusicManager.json");
  const auto& offers = Conf::ShopItemConfManager::Instance()->cnf_avatars;
  const auto blessed = Conf::CnfBlessingCategoryManager::Instance()->GetCategoryDatas("Soldiers");
  Findings missing;
  for (int id = firstTroop; id <= lastTroop; ++id) {
    const std::string name = enumText(QELObjectID(id));
    // A miss is only noted and the checks go on, so a single run tells all that a new troop still
    // lacks.
    const auto needs = [&](bool has, const char* place) {
      if (!has) missing.add(place, name);
    };
    needs(UnitTemplates::of(QELObjectID(id)) != nullptr, "battle/units/UnitTemplates.cpp");
    needs(standIn::figureLetters(standIn::Words(name)) > 0, "game/stand_ins/StandInFigures.cpp");
    // The quotes belong to the search: an entry "AID_Archer2" must not count as one for
    // AID_Archer.
    needs(sounds.find('"' + name + '"') != sounds.npos, "assets/templates/_MusicManager.json");
    needs(!Conf::LangMappingKeys::GetString("INTRO_" + name).empty(), "INTRO_AID_... in the texts");
    needs(std::ranges::count(offers, id, [](const auto& one) { return int(one->m_Id); }) > 0,
          "cnf_client_shopitems");
    needs(
        std::ranges::count(blessed, id, [](const auto& one) { return int(one->QELObjectID); }) > 0,
        "cnf_blessing_category");
    auto* const rows = Conf::AvatarConfManager::Instance();
    needs(rows->GetTrainingTime(id, 1) > 0, "cnf_client_avatar_training_times");
    const auto row = rows->GetConf(QELObjectID(id));
    needs(row != nullptr, "cnf_client_avatars");
    // The row is tested first because it may be null; a troop without a row is then noted under
    // both places.
    needs(row && !QuvUIUtility::ConvertSoldierName(row->name).empty(),
          "ui/windows/QuvUIUtility_Names.cpp, and SN_... in the texts");
  }
  missing.expectOnly({});
}

}  // namespace
