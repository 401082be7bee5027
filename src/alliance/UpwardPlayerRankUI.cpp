/*
 * Describes a scroll item for one ranked player, with parts for the medal, the rank and its
 * change, the name, the empire and the battle counts. The player's data enters through Init as a
 * shared LadderRankData.
 */
#include "alliance/UpwardPlayerRankUI.h"

DESCRIBE(UpwardPlayerRankUI, ZVTools::ScrollItem) {
  PARTS(selfBackColor, spriteBg, spriteMedal, txtRank, spriteFloatings, txtFloating, txtPlayerLv,
        txtNickName, empireflag, txtEmpireName, txtAttackWins, txtDefenseWins, txtPoint);
  // These two methods are listed by name, so renaming either one has to be matched here.
  HANDLERS(OnClick, OnDrag);
}

void UpwardPlayerRankUI::Init(const std::shared_ptr<LadderRankData>& /*data*/) { NOT_BUILT(); }

void UpwardPlayerRankUI::RefreshUI() { NOT_BUILT(); }

void UpwardPlayerRankUI::SetMedal() { NOT_BUILT(); }

void UpwardPlayerRankUI::SetRanks() { NOT_BUILT(); }

void UpwardPlayerRankUI::SetFloatingRank() { NOT_BUILT(); }

void UpwardPlayerRankUI::SetEmpires() { NOT_BUILT(); }

void UpwardPlayerRankUI::AttackAndDefense() { NOT_BUILT(); }

void UpwardPlayerRankUI::HideFloatingSprites() { NOT_BUILT(); }

void UpwardPlayerRankUI::OnClick() { NOT_BUILT(); }

void UpwardPlayerRankUI::OnDrag() { NOT_BUILT(); }
