// A gift of the game among the mails: resources, items, a message. Accepting it needs room in the
// bag.
#pragma once

#include "alliance/inbox/InboxCardUI.h"

class EmpireAndRankUI;
class Image;
class Label;
class Node;
class SystemGiftBlockUI;
class UICenterGrid;
struct QELMailData_SystemGift;

class InboxSysGiftCardUI : public InboxCardUI {
 public:
  Ref<UICenterGrid> m_ItemGrid;
  Ref<Label> m_Message, m_Time;
  Ref<SystemGiftBlockUI> m_GiftPrefab;
  Ref<Node> TopPart;     // with all that stands above the button
  Ref<Node> BottomPart;  // with the button
  Ref<Image> bgSP;

  using InboxCardUI::Init;
  void Init(EmpireAndRankUI* hub, const std::shared_ptr<QELMailData_SystemGift>& gift);
  void OnAcceptClick();
  void PassOn(InboxSysGiftCardUI* next);  // it is taken: who clicks on means that one, if any
  void OnDrag();
  void ConfirmAcceptGifts(bool yes);
  static int GetGiftNumber(const QELMailData_SystemGift* gift, int id);  // 0 when it has none

 private:
  Ref<EmpireAndRankUI> mMessageReceiver;
  bool mIsTaken = false;  // and fades
  Ref<InboxSysGiftCardUI> mNext;
  double mClickTime = 0;  // of the click that took it, in real time
  DESCRIBED(InboxSysGiftCardUI)
};
