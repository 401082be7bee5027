// Writes to the support, and shows what it answered.
#pragma once

#include "engine/object/Component.h"

class Label;
class PopupList;
class TextInput;
class ZVSnsEvent;

// One row of the history. It keeps its report's index rather than the report, so it is valid only
// until the list is rebuilt.
class FeedBackInfo : public Component {
 public:
  Ref<Label> titleLabel, newLabel;

  void InitTitle(int index, const std::string& title, bool isRead, bool isDealed, Node* parent);
  void ChangeTextColor(bool isSelect);
  void OnSelectClick();

 private:
  // Position in the shared report list, given back to the window on a click.
  int titleIndex = 0;
  Ref<Node> parentObject;
  std::string mTitle;
  DESCRIBED(FeedBackInfo)
};

class FeedBackUI : public Component {
 public:
  Ref<Node> CommitFeedBack, HistoryFeedBack;
  Ref<TextInput> inputName, inputContext;
  Ref<PopupList> popupList;
  Ref<Label> displayContext, displayDealResult, displayTime;
  Ref<Label> unReadNum;
  Ref<Node> newLogo;
  Ref<FeedBackInfo> pfbInfo;
  Ref<Node> HistoryParent;
  // Shown with a command's result and hidden again by OnClearInput().
  Ref<Node> goGdbRoot;

  void onStart() override;
  void onEnable() override;
  void onDestroy() override;
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& request);
  void FeedbackInfoClick(int titleIndex);
  void SetColliderBoxSize();
  void OnClickClose();
  void OnClickBack();
  void OnClickHistory();
  void OnClickSubmit();
  bool IsInvaildString(const std::string& str) const;
  void OnSelectionChange(const std::string& item);
  void OnClearInput();
  void OnUpArrow();
  void OnDownArrow();
  void OnLogClick();

 private:
  void ShowUnread();
  void ShowReports();
  void Scroll(float up);

  // Built anew on each call, so it follows a change of language or of the list's items.
  std::vector<std::string> ReportType() const;  // the kinds, in the player's language

  // Sent as the report's type; 0 is the first kind, matching the selection made in onStart().
  int selectIndex = 0;
  // Same length and order as the reports at the last rebuild.
  std::vector<Ref<FeedBackInfo>> listInfo;
  std::string inputString, nameString;
  // The input label's place before a command's result was shown.
  Vec3 svPos;
  DESCRIBED(FeedBackUI)
};
