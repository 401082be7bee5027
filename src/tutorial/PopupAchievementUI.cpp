#include "tutorial/PopupAchievementUI.h"

DESCRIBE(PopupAchievementUI, Component) {
  PARTS(m_Stars, m_Shine, m_Shine2, m_Title, m_PS, m_ShineRandomSize, m_ShineMaxAlpha,
        m_ShineInterval, m_FlyinPositionX, m_FlyDuration, m_StarEnlargeFactor, m_StarFadeDuration,
        m_WaitingDuration, m_WakeupDuration);
}

void PopupAchievementUI::Play(const std::shared_ptr<QELAchievementData>& /*achievement*/) {
  NOT_BUILT();
}

void PopupAchievementUI::Init() { NOT_BUILT(); }

void PopupAchievementUI::onStart() { NOT_BUILT(); }

void PopupAchievementUI::onFrame() { NOT_BUILT(); }

void PopupAchievementUI::BeginFadeStar(int /*star*/) { NOT_BUILT(); }

bool PopupAchievementUI::FadingStar(int /*star*/) { NOT_BUILT(); }

DESCRIBE_ENUM(PopupAchievementUI::Step) {
  MEMBERS(Sleep, Wakeup, Flyin, FadeinStar0, FadeinStar1, FadeinStar2, Waiting, Flyout);
}
