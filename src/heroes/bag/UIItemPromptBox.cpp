/*
 * Shows a question with a price in gems and hands the answer to whoever asked: 1 from UseDiamond,
 * 0 from OnCancel. Both close the box before they call back. When the box closes at start or in
 * the Login scene, the asker gets no answer.
 */
#include "heroes/bag/UIItemPromptBox.h"

#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiCamera.h"

DESCRIBE(UIItemPromptBox, Component) {
  PARTS(goRootUI, txtInfo, txtGem);
  HANDLERS(UseDiamond, OnCancel);
}

UIItemPromptBox* UIItemPromptBox::sInstance() { return *live<UIItemPromptBox>; }

void UIItemPromptBox::Open(const Delegate<void(int)>& onResult, const std::string& text, int gems) {
  mDgResult = onResult;
  txtInfo->text(text);
  txtGem->text(std::to_string(gems));
  UiCamera::asks(*goRootUI);
  goRootUI->active(true);
}

void UIItemPromptBox::UseDiamond() {
  // Close empties mDgResult, so the callback is copied first. Called last, it can open the box
  // again without being wiped.
  const Delegate<void(int)> told = mDgResult;
  Close();
  told(1);
}

void UIItemPromptBox::OnCancel() {
  const Delegate<void(int)> told = mDgResult;
  Close();
  told(0);
}

void UIItemPromptBox::onWake() { *live<UIItemPromptBox> = this; }

void UIItemPromptBox::onStart() { Close(); }

void UIItemPromptBox::onFrame() {
  if (goRootUI->active() && Scene::name() == "Login") Close();
}

void UIItemPromptBox::Close() {
  goRootUI->active(false);
  mDgResult = nullptr;
}
