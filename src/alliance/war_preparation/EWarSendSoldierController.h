// The pop-up on the map through which the player sends troops of his home base, one by one, into
// the war house of another member.
#pragma once

#include "alliance/war/EWarMemberData.h"
#include "config/modes/EWarConfManager.h"
#include "engine/object/Component.h"

class Grid;
class ZVSnsEvent;

namespace EWar {

class EWarSoldierCard;

class EWarSendSoldierController : public Component {
 public:
  Ref<EWarSoldierCard> pfbSoldierCard;
  Ref<Grid> gridSoldiers;

  void Init(const std::shared_ptr<EWarData::EWarMemberData>& memDt);  // opens it
  bool IsOpen() const { return mIsOpen; }
  void OnCloseClick();
  bool OnCardClick(int aid, int lv, int num);  // true when they are on their way
  void RestoreSoldier(int aid);

  void onStart() override;

 private:
  void InitSoldierCards();
  void OnSendSoldierReceived(EWarData::EWarMemberData& receiver,
                             const std::shared_ptr<ZVSnsEvent>& evt);

  std::shared_ptr<EWarData::EWarMemberData> mData;  // who gets them
  std::shared_ptr<Conf::EWarConfManager::WarConf> mCfg;
  bool mIsOpen = false;
  std::vector<Ref<EWarSoldierCard>> mSoldierCards;
  DESCRIBED(EWarSendSoldierController)
};

}  // namespace EWar
