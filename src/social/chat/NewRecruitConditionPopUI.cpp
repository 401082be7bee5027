#include "social/chat/NewRecruitConditionPopUI.h"

DESCRIBE_ENUM(NewRecruitConditionPopUI_ConditionType) {
  MEMBERS(None, Achievement, Level, Job, PlayerState, GuildState);
}

DESCRIBE(HornGiftRef) { FIELDS(data, btn); }

DESCRIBE(NewRecruitConditionPopUI, Component) {
  PARTS(ConditionPanel, GridConditonPanel, BtnSend, BtnClose, mRootHornGifts, hornGiftBtns);
  HANDLERS(OnClickSend, OnClickClose, OnHornGiftItemClick);
}

void NewRecruitConditionPopUI::init(bool /*hasGuild*/, ButtonEnableCD* /*cooldown*/) {
  NOT_BUILT();
}

void NewRecruitConditionPopUI::InitHornGifts() { NOT_BUILT(); }

void NewRecruitConditionPopUI::OnClickSend() { NOT_BUILT(); }

void NewRecruitConditionPopUI::OnClickClose() { NOT_BUILT(); }

void NewRecruitConditionPopUI::OnHornGiftItemClick(Node* /*button*/) { NOT_BUILT(); }
