// A small panel with a text and one or two buttons. A click tells its owner, who closes it.
#pragma once

#include "ui/windows/NewBaseUI.h"

class Label;
class Node;

class PopTipPanel : public NewBaseUI {
 public:
  Ref<Node> Btn_Left, Btn_Right;  // each with a label "Text"
  Ref<Label> Txt_Info;

  // Empty captions keep those of the template.
  void SetInfo(const std::string& info, const std::string& left, const std::string& right,
               const Action& leftCallBack, const Action& rightCallBack);
  void SetInfo(const std::string& info, const std::string& one, const Action& callBack);
  void Clear();
  void OnClickLeft();
  void OnClickRight();

  void onDestroy() override;

 private:
  Action leftCallBack, rightCallBack;
  DESCRIBED(PopTipPanel)
};
