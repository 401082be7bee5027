#include "social/profile/AnnounceLog.h"

#include "engine/time/Routine.h"

DESCRIBE(AnnounceCardUI, Component) { PARTS(txtTitle, txtMessage, backGround, Height); }

void AnnounceCardUI::InitAnnounce(const Announcement& /*announce*/) { NOT_BUILT(); }

void AnnounceCardUI::InitAnnounce(const std::string& /*title*/, const std::string& /*message*/) {
  NOT_BUILT();
}

DESCRIBE(AnnounceLog, QuvUIBase) {
  PARTS(LogNum, pfbCard, cardRoot);
  HANDLERS(OnClickClose);
}

void AnnounceLog::Display() { NOT_BUILT(); }

void AnnounceLog::SendGetNews() { NOT_BUILT(); }

bool AnnounceLog::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void AnnounceLog::DisplayAnnounce() { NOT_BUILT(); }

Routine AnnounceLog::AynscDisplayAnnounce(float /*delay*/) { NOT_BUILT(); }

void AnnounceLog::OnClickClose() { NOT_BUILT(); }
