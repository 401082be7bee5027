#include "social/chat/RecruitConditionPanel.h"

DESCRIBE(RecruitConditionPanel, Component) {
  PARTS(normalLvReq, normalAchievementReq, giftLvReq, giftAchievementReq, LabelCondition, TxtValue);
  HANDLERS(OnClickUp, OnClickDown);
}

void RecruitConditionPanel::init(NewRecruitConditionPopUI_ConditionType /*kind*/) { NOT_BUILT(); }

void RecruitConditionPanel::SetGiftReq() { NOT_BUILT(); }

void RecruitConditionPanel::OnClickUp() { NOT_BUILT(); }

void RecruitConditionPanel::OnClickDown() { NOT_BUILT(); }

std::string RecruitConditionPanel::GetValue() const { NOT_BUILT(); }

int RecruitConditionPanel::IntValue() const { NOT_BUILT(); }
