/*
 * Splits one table of formulas by category into prices for time, resources and iron, and reads the
 * town centre coefficients from a second table. The two lookups fall back to a neutral 1 when no
 * row applies.
 */
#include "config/modes/FormulaConfManager.h"

#include "config/core/TableFile.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"

namespace Conf {

DESCRIBE(FormulaConfManager, Conf::AConf) {
  FIELDS(cnf_times, cnf_reses, cnf_irons, cnf_towncenter_formulas);
}

void FormulaConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  // If the formulas are absent, none of the three lists is assigned, so each keeps what it held.
  if (const TableRows* const rows = FindRows(tables, "cnf_client_formulas")) {
    Dictionary<FormulaSk, TableRows> kinds = SplitRows<FormulaSk>(*rows, "category");
    cnf_times = ReadRows<SlopeConf>(kinds[FormulaSk::Time]);
    cnf_reses = ReadRows<PowerConf>(kinds[FormulaSk::Res]);
    CopyCombatDataToConfList<IronToDiamondConf>(cnf_irons, kinds[FormulaSk::Iron],
                                                {"maxDiamondValueT"},
                                                &FormulaConfManager::CheckStringIntKey);
  }
  ReadRowsIfThere(tables, "cnf_towncenter_formulas", cnf_towncenter_formulas);
}

float FormulaConfManager::TownCenterResCoefficient() {
  const PlayerManager* players =
      cnf_towncenter_formulas.empty() ? nullptr : PlayerManager::instance();
  // An empty table also lands here, because the player manager is then not asked for at all.
  if (!players) return 1;
  const int level = players->Player->GetTownCenterLevel();
  const auto row = Find<&TownCenterResConf::town_level>(cnf_towncenter_formulas, level);
  return row ? row->coefficient : 1;
}

float FormulaConfManager::GemFactor() const {
  return cnf_reses.empty() ? 1 : cnf_reses.front()->main_coefficient;
}

}  // namespace Conf
