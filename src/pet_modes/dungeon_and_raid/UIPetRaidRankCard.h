// Lines of the raid ranking: an alliance, and a member of one.
#pragma once

#include "ui/lists/ScrollItem.h"

// Two rows for scrolling lists, each filled through Init with a value and its index. The member
// row has another card draw the player, while the ranking row holds its own labels and pictures
// and hands clicks to a delegate.
class EmpireMemberCardUI;
class Image;
class Label;

namespace QelPet {
struct PetRaidUnionRankData;
}  // namespace QelPet

namespace QelPet {

class UIPetRaidEmpireMemberCard : public ZVTools::ScrollItem {
 public:
  void Init(const Value& data, int index) override;

 private:
  Ref<EmpireMemberCardUI> memberCard;
  DESCRIBED(UIPetRaidEmpireMemberCard)
};

class UIPetRaidRankCard : public ZVTools::ScrollItem {
 public:
  using ClickDlg = Delegate<void(const std::shared_ptr<PetRaidUnionRankData>&)>;

  Ref<Node> goMyUnionBack;
  Ref<Image> sprMedal;
  Ref<Label> txtIndex;
  Ref<Image> sprKeep;
  Ref<Label> txtEmpireLevel, txtEmpireName;
  Ref<Image> sprEmpireIcon;
  Ref<Label> txtRaidNum, txtDate;

  void Init(const Value& data, int index) override;
  void RefreshUI();
  // The new handler replaces the old one, so a row that is filled again does not collect handlers.
  void SetClickEvent(const ClickDlg& callback) { mClkDlg = callback; }
  void OnClick();

 private:
  ClickDlg mClkDlg;
  DESCRIBED(UIPetRaidRankCard)
};

}  // namespace QelPet
