/*
 * Holds the EmpireAndRankUI members for the player's own empire and for the details of another
 * one. The first five are listed as handlers; OnLeaveConfirm is the one among them that takes an
 * argument.
 */
#include "alliance/EmpireAndRankUI.h"

void EmpireAndRankUI::OnJoinClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnProvokeClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnLeaveClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnEditClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnLeaveConfirm(bool /*result*/) { NOT_BUILT(); }

void EmpireAndRankUI::showProvokeBtn(bool /*isShow*/) { NOT_BUILT(); }

void EmpireAndRankUI::InitPageMyEmpire() { NOT_BUILT(); }

void EmpireAndRankUI::InitPageEmpireDetail() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageEmpireDetail(bool /*cacheData*/) { NOT_BUILT(); }
