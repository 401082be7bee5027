/*
 * Describes four diamond-spending prompts that share the base GemPromptBox_IConfirmUseDiamond and
 * each define their own Confirm. All four carry the PayByServerInterfaceAttribute mark. They
 * differ in the data they list: creation details, a donation count, a resource with its price, or
 * no fields at all.
 */
#include "alliance/CConfirmCreateEmpire.h"

#include "core/PayByServerInterfaceAttribute.h"

DESCRIBE(EmpireAndRankUI_CConfirmCreateEmpire, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(mCost, mCreateEmpireName, mCreateEmpireDescription, mCreateEmpireSelectedBanner,
         mCurrRequirement);
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void EmpireAndRankUI_CConfirmCreateEmpire::Confirm() { NOT_BUILT(); }

DESCRIBE(EmpireAndRankUI_CConfirmDonate, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(mOutgoCount);
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

EmpireAndRankUI_CConfirmDonate::EmpireAndRankUI_CConfirmDonate() { NOT_BUILT(); }

void EmpireAndRankUI_CConfirmDonate::Confirm() { NOT_BUILT(); }

// There is no FIELDS list because this prompt describes no data of its own; it is also the one
// prompt here with its own payDiamondCount.
DESCRIBE(EmpireAndRankUI_CConfirmLevelUp, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void EmpireAndRankUI_CConfirmLevelUp::Confirm() { NOT_BUILT(); }

int EmpireAndRankUI_CConfirmLevelUp::payDiamondCount() const { NOT_BUILT(); }

DESCRIBE(EmpireAndRankUI_CConfirmLevelUpByRes, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(m_res, m_price);
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void EmpireAndRankUI_CConfirmLevelUpByRes::Confirm() { NOT_BUILT(); }
