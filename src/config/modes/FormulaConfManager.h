// The table of what diamonds are worth.
#pragma once

#include "config/core/BaseConf.h"
#include "config/modes/FormulaConf.h"

namespace Conf {

class FormulaConfManager : public BaseConf<FormulaConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_formulas-cnf_towncenter_formulas";

  Rows<SlopeConf> cnf_times;
  Rows<PowerConf> cnf_reses;  // the first counts
  Rows<IronConf> cnf_irons;   // the first counts
  Rows<TownCenterResConf> cnf_towncenter_formulas;

  void ParseServerConf(const std::string& bts) override;

  float TownCenterResCoefficient();  // for the player's town centre
  float GemFactor() const;           // of most prices in gems

  DESCRIBED(FormulaConfManager)
};

}  // namespace Conf
