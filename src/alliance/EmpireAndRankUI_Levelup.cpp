/*
 * Holds the EmpireAndRankUI members for levelling up; OnLevelupClick is the listed handler.
 */
#include "alliance/EmpireAndRankUI.h"

void EmpireAndRankUI::RefrushEmpireDetail() { NOT_BUILT(); }

void EmpireAndRankUI::OnLevelupClick() { NOT_BUILT(); }

void EmpireAndRankUI::ShowBuyEmpireStar() { NOT_BUILT(); }
