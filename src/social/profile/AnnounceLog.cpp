#include "social/profile/AnnounceLog.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Widgets.h"

DESCRIBE(AnnounceCardUI, Component) { PARTS(txtTitle, txtMessage, backGround, Height); }

void AnnounceCardUI::InitAnnounce(const Announcement& /*announce*/) { NOT_BUILT(); }

// The card hangs from its top edge and is as high as its text.
void AnnounceCardUI::InitAnnounce(const std::string& title, const std::string& message) {
  constexpr float margin = 80;
  txtTitle->text(title);
  txtMessage->text(message);
  Height = std::abs(txtMessage->node().localScale().y) * txtMessage->relativeSize().y + margin;
  backGround->size({backGround->size().x, Height});
  if (auto* touch = node().get<BoxCollider>()) {
    touch->size.y = Height;
    touch->center = {0, -Height / 2, 0};
  }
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
