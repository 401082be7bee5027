#include "tutorial/RecAchPopBubbleUI.h"

DESCRIBE(RecAchPopBubbleUI, Component) { PARTS(m_Text, m_Curve, m_Duration); }

void RecAchPopBubbleUI::Show(const std::string& /*text*/) { NOT_BUILT(); }

void RecAchPopBubbleUI::Show() { NOT_BUILT(); }

void RecAchPopBubbleUI::Hide(bool /*immediately*/) { NOT_BUILT(); }

Ref<RecAchPopBubbleUIBounce> RecAchPopBubbleUI::BounceObject() { NOT_BUILT(); }

void RecAchPopBubbleUI::onFrame() { NOT_BUILT(); }

DESCRIBE_ENUM(RecAchPopBubbleUI::State) { MEMBERS(Closed, Closing, Opening, Opened); }

DESCRIBE(RecAchPopBubbleUIBounce, Component) {
  PARTS(m_AnimationScaleX, m_AnimationScaleY, m_Duration);
  HANDLERS(OnRecAchClaimed);
}

void RecAchPopBubbleUIBounce::OnRecAchClaimed() { NOT_BUILT(); }

void RecAchPopBubbleUIBounce::SetInterval() { NOT_BUILT(); }

void RecAchPopBubbleUIBounce::onStart() { NOT_BUILT(); }

void RecAchPopBubbleUIBounce::onFrame() { NOT_BUILT(); }
