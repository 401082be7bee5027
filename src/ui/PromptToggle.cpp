/*
 * Describes PromptToggle and FeedbackPrompt, which derives from it. Each names one handler of its
 * own: OnClick in the base, OnInitToggle in the derived class.
 */
#include "ui/PromptToggle.h"

namespace QuvUI {

DESCRIBE(PromptToggle, Component) {
  PARTS(data);
  HANDLERS(OnClick);
}

void PromptToggle::onStart() { NOT_BUILT(); }

void PromptToggle::OnClick() { NOT_BUILT(); }

DESCRIBE(FeedbackPrompt, PromptToggle) {
  PARTS(txtNum);
  HANDLERS(OnInitToggle);
}

void FeedbackPrompt::onWake() { NOT_BUILT(); }

void FeedbackPrompt::OnInitToggle() { NOT_BUILT(); }

}  // namespace QuvUI
