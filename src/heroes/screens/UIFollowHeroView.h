// Who follows whom: hired heroes in one row, those who can follow them in another. A click on a
// follower gives it to the master that is selected.
#pragma once

#include "engine/object/Component.h"
#include "heroes/screens/HeroIcon.h"
#include "ui/texts_and_pictures/ZVSerializableHint.h"

struct HeroData;
namespace QuvData {
struct ServerFollowData;
}

namespace QuvUI {

class UIFollowHeroView : public Component, public HeroIcon_IFollowVerify {
 public:
  ZVSerializableHint uiHint;
  Ref<HeroIcon> pfbMasterIcon, pfbFollowIcon;
  Ref<Node> selCursor;
  Ref<Label> txtFollowNum;
  Ref<Node> goPopupInfo;
  Ref<Node> popupOffset;  // the part of it that moves to the icon
  Ref<Label> txtFollowName, txtAbility, txtFollowAtk, txtFollowHp;

  static Ref<UIFollowHeroView> Open(HeroUI* heroUI);
  void LoadHeros(HeroUI* heroUI);
  bool IsMax() override;
  void OnInfoClick();
  void OnInfoCloseClick();
  void OnCloseClick();
  void OnCloseAllClick();  // with the hero screen

 private:
  using Icons = std::vector<Ref<HeroIcon>>;

  static Icons FillHeroList(const std::vector<std::shared_ptr<HeroData>>& heroes, HeroIcon* pfb,
                            const HeroIcon::IconDlg& onClick);
  void SetCursor(HeroIcon* icon);
  void SetFollowHeroDesc();
  bool DoCommonHeroIcon(const Icons& list, HeroIcon* icon);
  void OnMainHeroIconClick(HeroIcon* icon);
  void OnFollowHeroIconClick(HeroIcon* icon);
  void ShowFollowInfo(HeroIcon* icon);
  void SetFollowInfoDesc(int heroId);
  void OnFollowDataReceived(const std::shared_ptr<QuvData::ServerFollowData>& reply);

  Icons mUiMasterIcons, mUiFollowIcons;
  Ref<HeroUI> mHeroUi;
  int mSelHeroId = -1;  // the master
  DESCRIBED(UIFollowHeroView)
};

}  // namespace QuvUI
