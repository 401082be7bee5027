/*
 * Describes CloudFadeUI as a Component without parts or handlers. The tutorial steps include
 * ui/dialogs/CloudFadeUI.h, which is a different header from the one used here.
 */
#include "ui/CloudFadeUI.h"

DESCRIBE(CloudFadeUI, Component) {}

CloudFadeUI* CloudFadeUI::instance() { NOT_BUILT(); }

void CloudFadeUI::FadeIn() { NOT_BUILT(); }

// The delegate takes a Value by const reference, the same type as the second argument.
void CloudFadeUI::FadeInWithArgs(const Delegate<void(const Value& args)>& /*evt*/,
                                 const Value& /*args*/) {
  NOT_BUILT();
}

void CloudFadeUI::FadeOut() { NOT_BUILT(); }

bool CloudFadeUI::IsFadeIn() const { NOT_BUILT(); }

bool CloudFadeUI::IsPlaying() const { NOT_BUILT(); }

void CloudFadeUI::onWake() { NOT_BUILT(); }

void CloudFadeUI::onFrame() { NOT_BUILT(); }
