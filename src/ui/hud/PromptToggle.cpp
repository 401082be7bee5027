/*
 * Registers a badge's data with PromptManager on start, with OnInitToggle as its action, and
 * queues the same data there on a click. FeedbackPrompt sets its type in onWake, because the
 * manager files entries by type when they register.
 */
#include "ui/hud/PromptToggle.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "net/session/SnsGlobal.h"
#include "ui/hud/PromptManager.h"

namespace QuvUI {

DESCRIBE(PromptToggle, Component) {
  PARTS(data);
  HANDLERS(OnClick);
}

void PromptToggle::onStart() {
  if (!data) data = std::make_shared<PromptData>();
  data->evtRun = {this, &PromptToggle::OnInitToggle};
  PromptManager::Instance()->RegisterPromptData(data);
}

void PromptToggle::OnClick() { PromptManager::Instance()->SetNextPromptData(data); }

void FeedbackPrompt::onWake() {
  if (!data) data = std::make_shared<PromptData>();
  data->type = PromptType;
}

void FeedbackPrompt::OnInitToggle() {
  data->number = SnsGlobal::instance()->GetUnreadReportNum();
  // At zero the whole badge is hidden and its text left alone.
  txtNum->node().parent()->active(data->number > 0);
  if (data->number > 0) txtNum->text(std::to_string(data->number));
}

DESCRIBE(FeedbackPrompt, PromptToggle) {
  PARTS(txtNum);
  HANDLERS(OnInitToggle);
}

}  // namespace QuvUI
