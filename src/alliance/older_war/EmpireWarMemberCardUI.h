// A member in the window of the older alliance war, with the button that buys him another attack.
#pragma once

#include "engine/object/Component.h"
#include "ui/dialogs/GemPromptBox.h"

class EmpireWarUI;
class Label;
class Node;
namespace EWarEvent {
struct MemberInfo;
}

class EmpireWarMemberCardUI : public Component {
 public:
  // What the player is asked to pay for.
  struct BuyAttackChance : GemPromptBox_IConfirmUseDiamond {
    std::string mUid;  // who gets the attack
    int mDiamond;

    BuyAttackChance(std::string uid, int diamond) : mUid(std::move(uid)), mDiamond(diamond) {}
    void Confirm() override;
    int payDiamondCount() const override { return mDiamond; }
    DESCRIBED(BuyAttackChance)
  };

  Ref<Label> m_Rank, m_PlayerName;
  Array<Ref<Label>> m_Days;
  Ref<Label> m_Star;
  Ref<Node> m_BtnBuyAttackChance;

  void Init(EmpireWarUI* root, const std::shared_ptr<EWarEvent::MemberInfo>& memberInfo);
  void OnBuyAttackChanceClick();

 private:
  Ref<EmpireWarUI> mMessageReceiver;
  std::shared_ptr<EWarEvent::MemberInfo> mMemberInfo;
  DESCRIBED(EmpireWarMemberCardUI)
};
